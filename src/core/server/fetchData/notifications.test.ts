/*
 * Checks that opening a notification lasts, that one about a folder leads to it, and that a
 * phone's registration is sent unchanged. The member logs in once for all three tests, so the
 * notification opened in the first remains seen in the others.
 */
import { lastRequest, logIn } from '../../../../tools/jest/standIn';
import { fetchData } from '.';

beforeAll(() => logIn('0600000003'));

test('an opened notification is seen from then on', async () => {
  const unseen = async () =>
    (await fetchData.getNotifications()).data.filter(({ status }) => status !== 'SEEN');
  const [first, ...others] = await unseen();
  await fetchData.updateNotificationStatus(first!.uuid!);
  // Comparing with all the others shows that only the opened one changed and that their order was
  // kept.
  expect(await unseen()).toEqual(others);
  await expect(fetchData.updateNotificationStatus('unknown')).rejects.toMatchObject({
    response: { status: 404 },
  });
});

test('a notification about a folder names one that opens', async () => {
  const { data } = await fetchData.getNotifications();
  // For `FACTURE_AMC` the folder number is that of a complementary claim.
  const claim = data.find((one) => one.data?.folderType === 'FACTURE_AMC');
  const detail = await fetchData.getAmcDetails(claim!.data!.folderNumber!);
  expect(detail.status).toBe(200);
});

test('the phone is registered with what was given', async () => {
  const registration = {
    appVersion: '1.0.0',
    fcmToken: 'token',
    brand: 'Exemple',
    model: 'M1',
    sdk: '16',
    bundleId: 'test.exemple',
    platform: 'ANDROID',
  } as const;
  await fetchData.sendDeviceInfos(registration);
  expect(lastRequest('/devices$')?.body).toEqual(registration);
});
