/*
 * Runs the member's menu from the contract type and dashboard data, through the real callbacks, up
 * to analytics and navigation, which are mocked. Whatever a tap sets off is written to one shared
 * log, `steps`, so a single comparison checks the content and the order together. Fake timers make
 * the wait between closing the drawer and acting measurable. The tests cover the effect of a tap,
 * the entries of each contract and a bank account given for the first time.
 */
import { fireTag } from '../../../../core/analytics/fireTag';
import { navigate } from '../../../../core/navigation/navigate';
import type { Adherent } from '../../../../core/server/records/member';
import { BiometricsHelper } from '../../../../core/services/BiometricsHelper';
import { menuListItemGenerator } from './menuListItemGenerator';
import { type HomeData, sideDrawerCallBacks } from './sideDrawerCallBacks';

jest.mock('../../../../core/analytics/fireTag');
jest.mock('../../../../core/navigation/navigate');

const userInfo = { phone: '0600000001' } as Adherent;
const rib = { ribValid: '007 780 0001234567890123 45' };

/**
 * Shared by all tests and by the closures of `step`, so it is emptied in place and never replaced.
 */
const steps: unknown[] = [];
/**
 * Calling `step` only prepares a callback; calling that one writes. Several names become several
 * items: `step('a', 'b')()` adds two.
 */
const step =
  (...name: unknown[]) =>
  () =>
    void steps.push(...name);

/**
 * Builds the menu as the drawer does and drops the `false` left by entries that do not apply, so
 * lengths and indexes count real entries.
 */
function menu(contractType: string, homeData?: HomeData) {
  const screen = {
    goToNewPecScreen: step('goToNewPecScreen'),
    gotoRepaymentScreen: step('gotoRepaymentScreen'),
    showOnboardingHelp: step('showOnboardingHelp'),
    gotoPecScreen: step('gotoPecScreen'),
    gotoDevisScreen: step('gotoDevisScreen'),
    gotoDevisDeposit: step('gotoDevisDeposit'),
  };
  const member = { homeData, userInfo, reload: step('reload') };
  const actions = sideDrawerCallBacks(step('close'), 'Home-1', screen, member);
  return menuListItemGenerator(actions, homeData, contractType).map((section) => ({
    heading: section.paragraphHeading,
    entries: section.paragraphElementList.filter((entry) => entry !== false),
  }));
}

const titles = (sections: ReturnType<typeof menu>) =>
  sections.map(({ entries }) => entries.map(({ title }) => title));

// The `navigate` mock ignores its first argument and logs the way as "Home-1 > LumoSos", followed
// by the inputs. It leaves out `undefined` but keeps null, which the last test relies on. The
// sensor is switched on again here because the helper is shared and the contract test switches it
// off.
beforeEach(() => {
  jest.useFakeTimers();
  steps.length = 0;
  jest.mocked(fireTag).mockImplementation((event) => step(event)());
  jest
    .mocked(navigate)
    .mockImplementation((_, screen, from, ...inputs) =>
      step(`${from} > ${screen}`, ...inputs.filter((input) => input !== undefined))(),
    );
  BiometricsHelper.getInstance().sensorIsAvailable = true;
});

// Seventeen rows, one for each entry of the full health menu (3 + 3 + 3 + 4 + 4). A row holds the
// title, the tag or null, a delay in milliseconds if there is one, then the expected steps.
test.each([
  ['Changer mon mot de passe', 'mdp_change_menu', 'Home-1 > ResetPassword'],
  ['Modifier mon identifiant (GSM)', 'id_change_menu', 'Home-1 > changeUserIds'],
  ['Activer ma connexion biométrique', 'donnees_biometriques_menu', 'Home-1 > BiometricScreen'],
  ['Demander une prise en charge', 'ajouter_pec_menu', 400, 'goToNewPecScreen'],
  ['Modifier mon RIB', 'Modifier_RIB', 'Home-1 > ribScreen', rib, userInfo],
  ["Demande d'accord sur devis", null, 'gotoDevisDeposit'],
  ['Mes remboursements', 'consulter_facture_menu', 'gotoRepaymentScreen'],
  ["Mes demandes d'accord", 'consulter_devis_menu', 'gotoDevisScreen'],
  ['Mes prises en charge', 'consulter_pec_menu', 'gotoPecScreen'],
  ['Centre de soins agréé', 'centres_soins_menu', 400, 'Home-1 > approvedEstablishment'],
  ['Pharmacie de garde', 'pharmacies_menu', 400, 'Home-1 > PharmaciesScreen'],
  ['Lumo SOS', 'lumo_sos_menu', 'Home-1 > LumoSos'],
  ['Rendez-vous médical en ligne', 'rdv_medecin_menu', 'Home-1 > MedicalAppointment'],
  ['Contactez-nous', 'contactez_nous_menu', 400, 'showOnboardingHelp'],
  ["Besoin d'aide", 'Acces_demande_aide', 'Home-1 > HelpSection', expect.any(Function)],
  ['Mentions légales', 'mentions_legales_menu', 'Home-1 > LegalNotice'],
  ['FAQ', 'faq_connecte_menu', 'Home-1 > FaqScreen', 'connected'],
])('"%s" counts, closes the drawer, then acts', (title, event, ...rest) => {
  const entries = menu('1VU RORUZO', { modifyRib: true, rib }).flatMap((part) => part.entries);
  // A title that is not in the menu taps nothing; the log then stays empty and the comparison
  // fails.
  entries.find((entry) => entry.title === title)?.onPress();
  // `[400, 'goToNewPecScreen']` splits into a delay of 400 and one step; a row without a number
  // gets 0 in front and splits the same way.
  const [delay, ...later] = typeof rest[0] === 'number' ? rest : [0, ...rest];
  const before = [...(event ? [event] : []), 'close'];
  // Checking at 399 ms and again at 400 ms pins the wait from both sides. Without a delay no time
  // passes, so the action must have run within the tap itself.
  if (delay) {
    jest.advanceTimersByTime(Number(delay) - 1);
    expect(steps).toEqual(before);
    jest.advanceTimersByTime(1);
  }
  expect(steps).toEqual([...before, ...later]);
});

test('each contract has its menu', () => {
  // `rib` is null here and the second section still has three entries: `modifyRib` alone decides.
  const health = menu('1VU RORUZO', { modifyRib: true, rib: null });
  expect(health.map(({ heading }) => heading)).toEqual([
    'Mon compte',
    'Mes demandes en ligne',
    'Suivi des dossiers',
    'Besoin de :',
    'Contacts & infos',
  ]);
  expect(health.map(({ entries }) => entries.length)).toEqual([3, 3, 3, 4, 4]);

  // Without a sensor the account section falls from three entries to two, and without dashboard
  // data the bank account entry goes as well.
  BiometricsHelper.getInstance().sensorIsAvailable = false;
  const [account, requests, files, ...others] = titles(menu('AMC AMO'));
  expect(account).toEqual(['Changer mon mot de passe', 'Modifier mon identifiant (GSM)']);
  expect(requests).toEqual(['Déposer un dossier maladie']);
  expect(files).toEqual(['Mes remboursements']);
  expect(others.map((entries) => entries.length)).toEqual([4, 4]);
});

test('a member without a bank account gives one for the first time', () => {
  // Index 1 is the bank account entry, since this contract has just the request for a sickness
  // file before it.
  const [, requests] = menu('AMC AMO', { modifyRib: true, rib: null });
  requests?.entries[1]?.onPress();
  expect(steps).toEqual(['Modifier_RIB', 'close', 'Home-1 > ribScreen', null, userInfo]);
});
