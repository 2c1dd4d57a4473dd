import { waitFor } from '@testing-library/react';
import { logIn, seenRequests } from '../../../tools/jest/standIn';
import { fetchData } from '../server/fetchData';
import { endSession } from '../session/session';
import { StorageKeys } from '../storage/StorageKeys';
import { deleteItemFor, saveItem, valueForKey } from '../storage/storage';
import { SatisfactionHelper } from './SatisfactionHelper';

// The helper works out its platform name while it is being loaded, so the device has to be
// replaced at module level, not inside a test.
jest.mock('../../platform/device', () => ({
  device: {
    system: 'ios',
    brand: 'Apple',
    model: 'iPhone 17',
    appVersion: '1.0.0',
    uniqueId: async () => 'phone',
  },
}));

const helper = SatisfactionHelper.getInstance();

async function enter() {
  await logIn('0600000006');
  const { data } = await fetchData.getUserInfo();
  await saveItem(StorageKeys.userInfo, JSON.stringify(data));
}

/**
 * Without a stored member, refusals are counted under the phone's id and ratings carry no member
 * fields.
 */
const leave = () => deleteItemFor(StorageKeys.userInfo);

/**
 * Noon in local time keeps the date clear of midnight, since resting periods are compared by
 * calendar day.
 */
const asOf = (day: string) => jest.setSystemTime(new Date(`${day}T12:00:00`));

describe('surveys on the server', () => {
  const ratings = (survey: 'csat' | 'nps') =>
    seenRequests(`/satisfaction/${survey}/rate`).map(({ body }) => body);

  const phone = {
    deviceId: 'phone',
    platform: 'IOS',
    brand: 'Apple',
    model: 'iPhone 17',
    version: '1.0.0',
  };

  test('a journey that was rated is not asked about again', async () => {
    await leave();
    helper.getSatisfactionApi();
    await waitFor(async () => expect(await helper.isSatisfactionActivated('FAQ')).toBe(true));

    await helper.satisfactionRateApi('FAQ', 4, 12, null);
    // The rating asks the server again without waiting for the answer, so the change arrives a
    // little later.
    await waitFor(async () => expect(await helper.isSatisfactionActivated('FAQ')).toBe(false));
    const answer = { journey: 'FAQ', rating: 4, journeyDuration: 12, message: null };
    expect(ratings('csat')).toEqual([{ ...phone, ...answer }]);
  });

  test('the dashboard survey opens at the second visit, until it is answered', async () => {
    await enter();
    expect(await helper.canSeeNps()).toBe(false);
    helper.getNpsApi();
    await waitFor(() => expect(helper.getNpsActivated()).toBe(true));
    // The server's consent is not enough: the mark of an earlier visit is still missing.
    expect(await helper.canSeeNps()).toBe(false);
    await saveItem(StorageKeys.canSeeNps, 'true');
    expect(await helper.canSeeNps()).toBe(true);

    await helper.npsRateApi(9, 'Très bien');
    await waitFor(() => expect(helper.getNpsActivated()).toBe(false));
    expect(await valueForKey(StorageKeys.canSeeNps)).toBeNull();
    expect(ratings('nps')).toMatchObject([
      { ...phone, rating: 9, message: 'Très bien', adherentNumber: '1006', name: 'Rachid Berrada' },
    ]);
  });

  test('an answer for a member who has left is not taken for the next one', async () => {
    await enter();
    helper.getNpsApi();
    endSession();
    helper.setNpsActivated(null);
    // Asked past the helper, so this answer is not stored; it gives the earlier one time to
    // arrive.
    await fetchData.getNps('IOS');
    expect(helper.getNpsActivated()).toBeNull();
  });

  test('a rating that the server refuses says so', async () => {
    await expect(helper.satisfactionRateApi('FAQ', 6, 12, null)).rejects.toThrow();
  });
});

describe('refusals', () => {
  beforeEach(async () => {
    await enter();
    // The login comes before the clock is faked, because a faked timer stands still until it is
    // advanced. Ticks and microtasks stay real so that awaited storage calls go on.
    jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] });
    asOf('2026-03-01');
  });
  afterEach(() => jest.useRealTimers());

  test('a journey rests for 30 days after its third refusal', async () => {
    for (const day of ['2026-03-01', '2026-03-05', '2026-03-10']) {
      asOf(day);
      // Each refusal takes the journey off this list, so it is put back to let the stored count
      // decide.
      helper.satisfactionData = ['FAQ', 'PHARMACY'];
      expect(await helper.isSatisfactionActivated('FAQ')).toBe(true);
      await helper.cancelSatisfaction('FAQ');
      expect(await helper.isSatisfactionActivated('FAQ')).toBe(false);
    }
    helper.satisfactionData = ['FAQ', 'PHARMACY'];
    const open = () =>
      Promise.all([
        helper.isSatisfactionActivated('FAQ'),
        helper.isSatisfactionActivated('PHARMACY'),
      ]);
    expect(await open()).toEqual([false, true]);
    // On 9 April, 30 days back is 10 March, the day of the third refusal, which still counts. A
    // day later it is too old and is removed, so the next refusal starts again at 1.
    asOf('2026-04-09');
    expect(await open()).toEqual([false, true]);
    asOf('2026-04-10');
    expect(await open()).toEqual([true, true]);

    await helper.cancelSatisfaction('FAQ');
    expect(await valueForKey(`${StorageKeys.canceledSatisfactions}_1006`)).toEqual([
      { satisfaction: 'FAQ', count: 1, date: '10/04/2026' },
    ]);
  });

  test('those of a visitor do not count for the member', async () => {
    await leave();
    // These are stored under the phone's id, so the count of member 1006 stays untouched.
    for (let refusal = 0; refusal < 3; refusal += 1) await helper.cancelSatisfaction('NEED_HELP');
    expect(await helper.satisfactionEligibility('NEED_HELP')).toBe(false);
    jest.useRealTimers();
    await enter();
    expect(await helper.satisfactionEligibility('NEED_HELP')).toBe(true);
  });

  test('the dashboard survey rests for 90 days after its third refusal', async () => {
    // On the fourth round the count is 3: the survey is refused, nothing is cancelled, and the
    // flag therefore stays true.
    for (const open of [true, true, true, false]) {
      expect(await helper.npsEligibility()).toBe(open);
      helper.setNpsActivated(true);
      if (open) await helper.cancelNps();
      expect(helper.getNpsActivated()).toBe(!open);
    }
    // 90 days after 1 March is 30 May, the last day of rest.
    asOf('2026-05-30');
    expect(await helper.npsEligibility()).toBe(false);
    asOf('2026-05-31');
    expect(await helper.npsEligibility()).toBe(true);
    await helper.cancelNps();
    expect(await valueForKey(`${StorageKeys.canceledNps}_1006`)).toEqual({
      count: 1,
      date: '31/05/2026',
    });
  });
});

test('the journey timer counts from its last start', () => {
  jest.useFakeTimers();
  helper.startBrowseDurationCounting();
  jest.advanceTimersByTime(5000);
  helper.startBrowseDurationCounting();
  jest.advanceTimersByTime(3000);
  // The restart sets the count to zero and ends the first interval; if both ran on, this would
  // read 6.
  expect(helper.csatBrowseDuration).toBe(3);
  helper.stopCountDown();
  jest.advanceTimersByTime(3000);
  expect(helper.csatBrowseDuration).toBe(0);
  jest.useRealTimers();
});
