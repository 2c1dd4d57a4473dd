/*
 * Checks that callSos opens the dialler whatever happens to the report, and that the report goes
 * out first when it can. The stored member, the position and the link opener are mocked, and fake
 * timers let the limits pass without real waiting. By default everything succeeds; each case then
 * spoils one part before it calls.
 */
import { helpAgentNumbers } from '../../../core/i18n/publisher';
import { fetchData } from '../../../core/server/fetchData';
import type { UserInfo } from '../../../core/server/records/member';
import { storedMember } from '../../../core/session/memberRecord';
import { openUrl } from '../../../platform/links';
import { addressOf } from '../../../platform/links/addressOf';
import { findPosition } from '../../../platform/position';
import { callSos } from './callSos';

jest.mock('../../../core/session/memberRecord');
jest.mock('../../../platform/links');
jest.mock('../../../platform/position');

const stored = jest.mocked(storedMember);
const position = jest.mocked(findPosition);
const sosCall = jest.spyOn(fetchData, 'sosCall');

/**
 * The cast allows for the fields left out. callerOf passes those on as undefined, which
 * toHaveBeenCalledWith treats like absent keys, so the expected report below can leave them out
 * too.
 */
const member = {
  adherent: { name: 'Salma Bennani', phone: '0600000001', email: null },
  beneficiaries: [{ beneficiaryName: 'Lina Bennani' }, { beneficiaryName: 'Adam Bennani' }],
} as UserInfo;
const sent = { status: 200, data: {}, headers: {} };
/**
 * Never settles, like a server or a phone that gives no answer.
 */
const never = new Promise<never>(() => undefined);
const dialled = () => expect(openUrl).toHaveBeenCalledWith({ phone: helpAgentNumbers.sos });

beforeEach(() => {
  jest.useFakeTimers();
  stored.mockResolvedValue(member);
  position.mockResolvedValue({ latitude: 33.5731, longitude: -7.5898 });
  sosCall.mockResolvedValue(sent);
});
afterEach(() => jest.useRealTimers());

// Without one, no release: nobody would notice before an emergency.
test('the publisher has given a number that can be dialled', () => {
  expect(addressOf({ phone: helpAgentNumbers.sos }, '')).toMatch(/^tel:/);
});

test('the assistance learns who calls and from where, then the dialler opens', async () => {
  sosCall.mockImplementation(async () => {
    // Asserted from inside the report, which proves the order: the dialler is still closed while
    // the report is being sent.
    expect(openUrl).not.toHaveBeenCalled();
    return sent;
  });
  await callSos();
  dialled();
  expect(position).toHaveBeenCalledWith(false);
  expect(sosCall).toHaveBeenCalledWith({
    adhesion: { nomAdherent: 'Salma Bennani', email: null, telephone: '0600000001' },
    beneficiaries: [{ nomBeneficiaire: 'Lina Bennani' }, { nomBeneficiaire: 'Adam Bennani' }],
    location: { longitude: '-7.5898', latitude: '33.5731' },
  });
});

// The seconds say how far the clock must move. A failure lets the dialler open at 0, a silence
// only at the ten-second limit. The broken record has no adherent, so callerOf throws on it and
// inTime turns that into null.
test.each<[string, () => void, seconds: number]>([
  ['nobody is logged in', () => stored.mockResolvedValue(null), 0],
  ['the stored record is broken', () => stored.mockResolvedValue({} as UserInfo), 0],
  ['the report fails', () => sosCall.mockRejectedValue(new Error()), 0],
  ['the servers never answer', () => sosCall.mockReturnValue(never), 10],
  ['the phone reads nothing', () => stored.mockReturnValue(never), 10],
])('the dialler opens when %s', async (_, hinder, seconds) => {
  hinder();
  // Not awaited yet: in the silent cases callSos hangs on a fake timer that only the next line
  // moves.
  const call = callSos();
  await jest.advanceTimersByTimeAsync(seconds * 1000);
  dialled();
  await call;
  expect(openUrl).toHaveBeenCalledTimes(1);
});

test.each<[string, () => void]>([
  ['refused', () => position.mockRejectedValue('denied')],
  ['never found', () => position.mockReturnValue(never)],
])('the report leaves before the call when the position is %s', async (_, hinder) => {
  hinder();
  void callSos();
  // Nine seconds lie between the two limits: past the eight for the position, short of the ten for
  // the report. A dialler open by then shows that the report itself has finished.
  await jest.advanceTimersByTimeAsync(9_000);
  dialled();
  expect(sosCall.mock.lastCall?.[0].location).toEqual({ longitude: '', latitude: '' });
});
