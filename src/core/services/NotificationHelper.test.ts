/*
 * Checks how the phone is registered for a member, who gets the message that started the app, and
 * which screen a notification opens. Storage holds the logged-in member and the last accepted
 * registration; the tests change the first and watch the second, along with the calls to the
 * servers. Registrations and launch messages pass through one queue kept by the module, which
 * outlives each test, so calls that overlap here still run one after the other.
 */
import { push } from '../../platform/push';
import { navigate } from '../navigation/navigate';
import { fetchData } from '../server/fetchData';
import type { NotificationRecord } from '../server/records/notifications';
import { StorageKeys } from '../storage/StorageKeys';
import { saveItem, valueForKey } from '../storage/storage';
import { getUnseenNotifications, NotificationHelper } from './NotificationHelper';

// Navigation is replaced for the folder screens' helpers too, so what they open is recorded in the
// same way.
jest.mock('../navigation/navigate', () => ({
  navigate: jest.fn(),
  navigationType: { push: 'push' },
}));

const helper = new NotificationHelper();

describe('registration of the phone', () => {
  const getToken = jest.spyOn(push, 'getToken');
  const requestPermission = jest.spyOn(push, 'requestPermission');
  const send = jest.spyOn(fetchData, 'sendDeviceInfos');

  const stored = () => valueForKey(StorageKeys.fcmToken);
  const logIn = (phone: string) =>
    saveItem(StorageKeys.userInfo, JSON.stringify({ adherent: { adherentNumber: 1, phone } }));

  // Gives work that nobody awaits a moment of real time to reach its next stop.
  const soon = () => new Promise((resolve) => setTimeout(resolve, 20));

  /** The next registration fails, but only when the returned function is called. */
  function failLate() {
    // The promise runs its callback at once, so `refuse` has been replaced by the rejecting
    // function before it is returned.
    let refuse = () => {};
    const answer = new Promise<never>((_, reject) => {
      refuse = () => reject(new Error());
    });
    send.mockReturnValueOnce(answer);
    return refuse;
  }

  beforeEach(async () => {
    // The reset also drops the counted calls and any answer still queued, so the call counts below
    // start at zero in each test.
    send.mockReset().mockResolvedValue({ status: 200, data: null, headers: {} });
    getToken.mockResolvedValue('T1');
    await saveItem(StorageKeys.userInfo, undefined);
    await saveItem(StorageKeys.fcmToken, undefined);
  });

  // Three calls are expected from six attempts: none without a member, one for the two
  // simultaneous attempts, one for the second member, one for T2, and none for the repeat. The
  // second simultaneous attempt finds the record that the first has just kept.
  test('once for each member and each token', async () => {
    await helper.getToken();
    expect(await stored()).toBeNull();

    await logIn('0600000001');
    await Promise.all([helper.getToken(), helper.getToken()]);
    expect(await stored()).toEqual({ username: '0600000001', fcmToken: 'T1' });
    await logIn('0600000002');
    await helper.getToken();
    getToken.mockResolvedValue('T2');
    await helper.getToken();
    await helper.getToken();
    expect(await stored()).toEqual({ username: '0600000002', fcmToken: 'T2' });

    const text = expect.stringMatching(/./);
    const phone = { appVersion: '1.0.0', brand: text, sdk: text, bundleId: text };
    expect(send.mock.calls).toEqual(
      ['T1', 'T1', 'T2'].map((fcmToken) => [
        { ...phone, model: expect.any(String), platform: 'ANDROID', fcmToken },
      ]),
    );
  });

  test.each<[string, () => void, number]>([
    ['granted', () => requestPermission.mockResolvedValue(true), 1],
    ['refused', () => requestPermission.mockResolvedValue(false), 0],
    ['never asked for', () => requestPermission.mockRejectedValue(new Error()), 0],
  ])('permission %s', async (_, answer, registrations) => {
    answer();
    await logIn('0600000001');
    await helper.checkPermission();
    // `checkPermission` does not wait for the registration it starts.
    await soon();
    expect(send).toHaveBeenCalledTimes(registrations);
  });

  // The message is taken while the record still names the first member, so it is kept for him. The
  // second member gets null and is registered in turn; when the first comes back he gets the
  // message, and the next time there is none left.
  test('a message that starts the app is for whom the phone was registered then', async () => {
    const message = { data: { type: 'DIM_APPT' } };
    const take = jest.spyOn(push, 'takeLaunchMessage').mockResolvedValue(null);
    const comeHome = async (phone: string) => {
      await logIn(phone);
      // The message is asked for first: a registration that ran before it would put the new
      // member's name on a message meant for the old one.
      const [taken] = await Promise.all([helper.takeLaunchMessage(), helper.getToken()]);
      return taken;
    };
    await comeHome('0600000001');
    take.mockResolvedValueOnce(message);
    expect(await comeHome('0600000002')).toBeNull();
    expect(await comeHome('0600000001')).toBe(message);
    expect(await comeHome('0600000001')).toBeNull();
  });

  // The old record is deleted before the request goes out, so an app that ends halfway leaves no
  // owner behind. A message taken while there is no record is not kept for anybody.
  test('a phone is nobody’s until the servers have accepted its next member', async () => {
    const take = jest.spyOn(push, 'takeLaunchMessage').mockResolvedValue(null);
    await logIn('0600000001');
    await helper.getToken();
    await logIn('0600000002');
    const refuse = failLate();
    const registering = helper.getToken();
    await soon();
    // The app may end here.
    expect(await stored()).toBeNull();
    // The next question for a message waits in the same queue, so the pending request has to end
    // first.
    refuse();
    await registering;

    // It still comes for the first one.
    take.mockResolvedValueOnce({ data: { type: 'DIM_APPT' } });
    expect(await helper.takeLaunchMessage()).toBeNull();
    await helper.getToken();
    expect(send).toHaveBeenCalledTimes(3);
    expect(await stored()).toEqual({ username: '0600000002', fcmToken: 'T1' });
  });

  // The second registration waits until the first has failed, then finds no record, sends its own
  // and keeps it.
  test('the late failure of a registration leaves the next one alone', async () => {
    const refuse = failLate();
    await logIn('0600000001');
    const late = helper.getToken();
    // The first registration must have read its member before the login changes him.
    await soon();
    await logIn('0600000002');
    const next = helper.getToken();
    await soon();
    refuse();
    await Promise.all([late, next]);
    expect(await stored()).toEqual({ username: '0600000002', fcmToken: 'T1' });
  });

  // Forgetting the token keeps the member's name and empties the token, as in `{ username:
  // '0600000001', fcmToken: '' }`. The token then differs, which forces a new request, but the
  // owner is the same, so his notifications stay. Even after the refused request the record still
  // names him, and the launch message is his.
  test('another language reaches the servers and takes no message from its member', async () => {
    const dismiss = jest.spyOn(push, 'dismissNotifications');
    await logIn('0600000001');
    await helper.getToken();
    expect(dismiss).toHaveBeenCalledTimes(1);
    helper.forgetToken();
    send.mockRejectedValueOnce(new Error());
    await helper.getToken();
    const message = { data: { type: 'DIM_APPT' } };
    jest.spyOn(push, 'takeLaunchMessage').mockResolvedValueOnce(message);
    expect(await helper.takeLaunchMessage()).toBe(message);
    await helper.getToken();
    expect(send).toHaveBeenCalledTimes(3);
    expect(dismiss).toHaveBeenCalledTimes(1);

    await logIn('0600000002');
    // Here the record names the first member while the second is logged in, so it is deleted
    // whole, and the next registration clears the notifications. Nothing needs awaiting in
    // between, because the queue keeps the order.
    helper.forgetToken();
    await helper.getToken();
    expect(dismiss).toHaveBeenCalledTimes(2);
  });

  // A failed token counts as an empty one, and without a token no registration begins.
  test('a push service that fails harms nobody', async () => {
    getToken.mockRejectedValue(new Error());
    await logIn('0600000001');
    await helper.getToken();
    expect(send).not.toHaveBeenCalled();
  });
});

describe('what a notification opens', () => {
  const element = { numeroDeclaration: '5001' };
  // Whatever the member has typed is a text.
  const appointment = { type: 'DIM_APPT', folderType: 'DEVIS', commentary: '{"a":1}' } as const;

  // The order of the checks shows in the rows: the appointment wins over its own folder type
  // DEVIS, and the emergency contact opens without a folder number. An empty number stops the
  // other folders. Claims and prior approvals hand over an object, quotes and complementary claims
  // the bare number.
  test.each<[string, Parameters<NotificationHelper['notificationRedirect']>[0], unknown[]]>([
    ['prior approval', { folderType: 'P.C', folderNumber: '5001' }, ['DetailPEC', element]],
    [
      'claim',
      { folderType: 'FACTURE_REMBOURSEMENT', folderNumber: '5001' },
      ['detailDossier', element],
    ],
    ['quote', { folderType: 'DEVIS', folderNumber: '5001' }, ['devisDetails', '5001']],
    [
      'complementary claim',
      { folderType: 'FACTURE_AMC', folderNumber: '5001' },
      ['amcDetailsScreen', '5001'],
    ],
    ['appointment', appointment, ['AppointmentDetail', appointment]],
    ['emergency contact', { folderType: 'LUMO_SOS' }, ['SOS']],
    ['folder without a number', { type: 'DIM_PEC', folderType: 'P.C', folderNumber: '' }, []],
    ['unknown kind', { folderType: 'AUTRE', folderNumber: '5001' }, []],
    ['nothing', null, []],
  ])('%s', (_, payload, expected) => {
    // Stays empty when nothing opens, which is what the last three rows expect.
    const opened: unknown[] = [];
    jest.mocked(navigate).mockImplementation((_type, screen, componentId, data) => {
      expect(componentId).toBe('home');
      opened.push(screen, data);
    });
    helper.notificationRedirect(payload, 'home', () => opened.push('SOS'));
    expect(opened).toEqual(expected);
  });
});

// A record without a status counts as well, hence 2 of the 3.
test('whatever is not marked as seen is unseen', () => {
  const list = [{ status: 'SEEN' }, { status: 'SENT' }, {}] as NotificationRecord[];
  expect(getUnseenNotifications(list)).toBe(2);
});
