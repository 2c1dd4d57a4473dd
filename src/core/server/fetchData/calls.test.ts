import { disturb } from '../../../../tools/jest/standIn';
import { healthUrl } from '../url';
import { asMember } from './calls';

test('an answer that a page can’t be made of is a failure', async () => {
  const ask = async (body: unknown, ...needed: 'name'[]) => {
    await disturb({ path: 'some-record', status: 200, body, times: 1 });
    return asMember.getRecord<{ name?: string }>(healthUrl`some-record`, ...needed);
  };
  const failure = { name: 'ApiError' };
  await expect(ask('')).rejects.toMatchObject(failure);
  await expect(ask('<html>')).rejects.toMatchObject(failure);
  await expect(ask({ name: null }, 'name')).rejects.toMatchObject(failure);
  await expect(ask({ name: '' }, 'name')).resolves.toMatchObject({ data: { name: '' } });
});

test('an answer that is no list is a failure where a list is to show', async () => {
  await disturb({ path: 'some-list', status: 200, body: { content: [] }, times: 1 });
  await expect(asMember.getList(healthUrl`some-list`)).rejects.toMatchObject({ name: 'ApiError' });
});
