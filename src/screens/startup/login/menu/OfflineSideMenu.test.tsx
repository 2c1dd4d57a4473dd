/*
 * Presses each entry of the menu and compares the full sequence of effects with the row of the
 * table. The mocked tag, navigation and link functions and the callbacks all write into one array,
 * so a wrong order fails as well as a lacking step. Fake timers tell the actions that run at once
 * from those that wait for the drawer to close.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { fireTag } from '../../../../core/analytics/fireTag';
import { appFollowLink } from '../../../../core/i18n/publisher';
import { navigate } from '../../../../core/navigation/navigate';
import { openUrl } from '../../../../platform/links';
import { LayerHost } from '../../../../ui/layer/LayerHost';
import { OfflineSideMenu } from './OfflineSideMenu';

jest.mock('../../../../core/analytics/fireTag');
jest.mock('../../../../core/navigation/navigate');
jest.mock('../../../../platform/links');

/**
 * The four networks share this tag; what tells their rows apart is the link at the end.
 */
const network = 'rsx_sociaux_menu_ext';

// The first column is the accessible name of the button, the rest is the expected sequence. 'after
// 400' is no effect of the menu but a mark that the test puts in itself.
test.each([
  ['Fermer', 'close'],
  ['À propos', 'a_propos_menu_ext', 'close', 'Login-1 > About'],
  ['Mentions légales', 'mentions_legales_menu_ext', 'close', 'Login-1 > LegalNotice'],
  ['Numéros de secours', 'num_de_secours_menu_ext', 'close', 'Login-1 > EmergencyNumbers'],
  ['Offres de produits Lumo Assurance', 'close', 'after 400', 'showProspecting'],
  ['Contactez-nous', 'contactez_nous_menu_ext', 'close', 'after 400', 'showOnboardingHelp'],
  ['Vidéothèque', 'video_menu_ext', 'close', 'onPressVideoTheque'],
  ['LinkedIn', network, 'close', appFollowLink.linkedin],
  ['Facebook', network, 'close', appFollowLink.facebook],
  ['YouTube', network, 'close', appFollowLink.youtube],
  ['Instagram', network, 'close', appFollowLink.instagram],
])('"%s"', (button, ...expected) => {
  // Has to come before the press, or the delay would run on the real clock.
  jest.useFakeTimers();
  const steps: unknown[] = [];
  const step = (name: unknown) => () => void steps.push(name);
  jest.mocked(fireTag).mockImplementation((event) => step(event)());
  jest.mocked(navigate).mockImplementation((_, to, from) => step(`${from} > ${to}`)());
  jest
    .mocked(openUrl)
    .mockImplementation(async (link) => 'page' in link && !!steps.push(link.page));
  render(
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <LayerHost>
        <OfflineSideMenu
          showSideDrawer
          componentId="Login-1"
          closeDrawer={step('close')}
          showOnboardingHelp={step('showOnboardingHelp')}
          showProspecting={step('showProspecting')}
          onPressVideoTheque={step('onPressVideoTheque')}
        />
      </LayerHost>
    </SafeAreaProvider>,
  );

  fireEvent.click(screen.getByRole('button', { name: button }));
  // Stops one millisecond short of the delay, so whatever is recorded by now did not wait for its
  // end.
  act(() => jest.advanceTimersByTime(399));
  const before = steps.length;
  act(() => jest.advanceTimersByTime(1));
  // Marks what came in the last millisecond. For 'Contactez-nous' two steps are there at 399 and a
  // third at 400, so the mark goes in at index 2, before showOnboardingHelp. An action that ran
  // too early would get no mark, and one that ran too late would be absent.
  if (steps.length > before) steps.splice(before, 0, 'after 400');
  expect(steps).toEqual(expected);
});
