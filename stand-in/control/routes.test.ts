/*
 * Drives the control calls over HTTP and checks their effect through the app's own `fetchData`.
 * Each change is undone before the next part, because the servers keep their state between calls.
 */
import { fetchData } from '../../src/core/server/fetchData';
import { sendRequest } from '../../src/core/server/http';
import { address } from '../../tools/jest/standIn';

const control = (method: 'get' | 'post' | 'delete', path: string, data?: object) =>
  sendRequest({ method, urlString: `${address}/control/${path}`, data });

test('whoever runs the app can fail its calls, see them and switch maintenance on', async () => {
  await control('post', 'disturb', { path: 'faq-categories', status: 500 });
  await expect(fetchData.getFaq()).rejects.toMatchObject({ response: { status: 500 } });
  await control('delete', 'disturb');
  await fetchData.getFaq();
  // Two calls are listed: a call is recorded before it is disturbed, so the failed one counts, and
  // ending the disturbance leaves the record alone.
  expect((await control('get', 'requests?path=faq-categories')).data).toHaveLength(2);

  const maintenance = async () => (await fetchData.getMaintenanceMode()).data.data;
  const [atFirst] = await maintenance();
  // Copies the published attributes so that one flag alone differs.
  const attributes = { ...atFirst!.attributes, maintenanceGlobale: true };
  await control('post', 'publish', { appMaintenances: [{ ...atFirst, attributes }] });
  expect(await maintenance()).toMatchObject([{ attributes: { maintenanceGlobale: true } }]);
  await control('delete', 'publish');
  expect((await maintenance())[0]).toEqual(atFirst);
});
