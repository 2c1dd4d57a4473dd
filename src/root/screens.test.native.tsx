/*
 * Opens each entry of `screens` in one running app, against simulated servers and with a member
 * logged in. Before moving on, it waits until the screen's code is loaded and its requests have
 * ceased. Errors and warnings on the console are noted with the name of the current screen, and a
 * single one fails the test.
 */
import { CommonActions } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { demoMembers } from '../../stand-in/members';
import { logIn, world } from '../../tools/jest/standIn';
import { navigationRef, type ScreenParams } from '../core/navigation/navigate';
import { ScreenNames } from '../core/navigation/ScreenNames';
import { fetchData } from '../core/server/fetchData';
import { renewMember } from '../core/session/memberRecord';
import { wait } from '../core/wait';
import { App } from './App';
import { screens } from './screens';

const member = world.members.get('1001')!;
/**
 * The `!` expects the demo member to have a folder of each kind asked for. Without one, this file
 * fails while it loads, before its test begins.
 */
const numberOf = (kind: string) =>
  world.folders.of(member).find((folder) => folder.kind === kind)!.number;
const claim = { numeroDeclaration: numberOf('FACTURE') };
const approval = { numeroDeclaration: world.priorApprovals.of(member)[0]!.number };

/** For those that would have nothing to show. */
const inputs: Record<string, ScreenParams> = {
  [ScreenNames.detailDossier]: { data: claim },
  [ScreenNames.repaymentMissingDocs]: { data: claim },
  [ScreenNames.amcDetails]: { data: claim.numeroDeclaration },
  [ScreenNames.devisDetails]: { data: numberOf('DEVIS') },
  [ScreenNames.detailPEC]: { data: approval },
  [ScreenNames.pecMissingDocs]: { data: approval },
  [ScreenNames.createAppointment]: { data: 302, otherData: true },
};

/** Until the screen asks the servers for nothing more. */
async function untilQuiet(): Promise<void> {
  // The list is taken once and grows in place, so its length tells of new requests. If it goes
  // from 3 to 5 within 50 ms, another round follows; if it then stays at 5, the screen is quiet.
  const { seen } = world.disturbances;
  const before = seen.length;
  await act(() => wait(50));
  if (seen.length > before) await untilQuiet();
}

test('every screen opens on a phone without a complaint', async () => {
  const complaints: string[] = [];
  for (const kind of ['error', 'warn'] as const) {
    jest.spyOn(console, kind).mockImplementation((...what) => {
      // The name is read when the complaint arrives. One that came late would be blamed on the
      // next screen, which is why each has to be quiet before the next opens.
      complaints.push(`${navigationRef.getCurrentRoute()?.name}: ${what}`);
    });
  }
  // Both steps come before the rendering, so that the app finds a member logged in from its first
  // screen on.
  await logIn(demoMembers[0]!.login);
  await renewMember(fetchData.getUserInfo);
  await render(<App />);

  for (const [name, { load }] of Object.entries(screens)) {
    await act(async () => {
      // A reset replaces the whole stack: each screen opens as the only one, and the one before it
      // is gone.
      navigationRef.dispatch(CommonActions.reset({ routes: [{ name, params: inputs[name] }] }));
      // Awaited inside `act`, so that the drawing that follows the loaded code belongs to it. A
      // screen that is imported outright has no `load`.
      await load?.();
    });
    await untilQuiet();
  }
  expect(complaints).toEqual([]);
}, 90_000);
