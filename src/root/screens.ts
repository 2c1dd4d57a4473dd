/*
 * Maps the ids of screens to the components that draw them; the root stack turns each entry into a
 * route and hands it its inputs. Only the splash screen is part of the code loaded at the start.
 * The others go through `onOpening`, whose function imports the module when the screen opens or
 * when `load` is called ahead of that. The paths are written out in each `import` because a
 * bundler has to know them while building. The mapped type demands an entry for each id but
 * "pharmacy", so a new id without its screen doesn't compile.
 */
import type { FunctionComponent } from 'react';
import type { ScreenProps } from '../core/navigation/navigate';
import { type ScreenId, ScreenNames } from '../core/navigation/ScreenNames';
import { SplashScreen } from '../screens/startup/splash/SplashScreen';
import { onOpening } from './onOpening';

/**
 * Ties a component to the inputs of its own id: one that needs other props than `ScreenProps<Id>`
 * offers doesn't compile under that id. `load` is optional because a screen imported outright has
 * nothing to fetch, so callers write `load?.()`. It is typed as returning nothing, which also
 * admits the function from `onOpening` that returns a promise; a caller that awaits it does wait
 * for the code.
 */
type Screen<Id extends ScreenId> = FunctionComponent<ScreenProps<Id>> & { load?: () => void };

/** Every screen that `navigate` can open. "pharmacy" is an id without a screen. */
export const screens: { [Id in Exclude<ScreenId, 'pharmacy'>]: Screen<Id> } = {
  [ScreenNames.splashScreen]: SplashScreen,
  [ScreenNames.createAmc]: onOpening(
    async () =>
      (await import('../screens/requests/deposits/amc/AmcDepositScreen')).AmcDepositScreen,
  ),
  [ScreenNames.repaymentMissingDocs]: onOpening(
    async () =>
      (await import('../screens/follow-up/missingDocs/RepayementMissingDocsScreen'))
        .RepayementMissingDocsScreen,
  ),
  [ScreenNames.createPec]: onOpening(
    async () => (await import('../screens/requests/approval/CreatePecScreen')).CreatePecScreen,
  ),
  [ScreenNames.pecMissingDocs]: onOpening(
    async () =>
      (await import('../screens/follow-up/missingDocs/PecMissingDocsScreen')).PecMissingDocsScreen,
  ),
  [ScreenNames.historiqueRibDetails]: onOpening(
    async () =>
      (await import('../screens/profile/pastRequest/HistoriqueRibDetails')).HistoriqueRibDetails,
  ),
  [ScreenNames.approvedEstablishment]: onOpening(
    async () =>
      (await import('../screens/finders/establishments/ApprovedEsstablishment'))
        .ApprovedEsstablishment,
  ),
  [ScreenNames.cancelPecScreen]: onOpening(
    async () => (await import('../screens/requests/cancellation/CancelPecScreen')).CancelPecScreen,
  ),
  [ScreenNames.changeUserIds]: onOpening(
    async () => (await import('../screens/account/identifier/ChangeUserIds')).ChangeUserIds,
  ),
  [ScreenNames.ribScreen]: onOpening(
    async () => (await import('../screens/profile/rib/RibScreen')).RibScreen,
  ),
  [ScreenNames.introduction]: onOpening(
    async () => (await import('../screens/startup/introduction/Introduction')).Introduction,
  ),
  [ScreenNames.login]: onOpening(
    async () => (await import('../screens/startup/login/Login')).Login,
  ),
  [ScreenNames.registration]: onOpening(
    async () => (await import('../screens/account/registration/SignUp')).SignUp,
  ),
  [ScreenNames.forgotPassword]: onOpening(
    async () =>
      (await import('../screens/account/reset/ForgetedPasswordScreen')).ForgetedPasswordScreen,
  ),
  [ScreenNames.home]: onOpening(async () => (await import('../screens/home/health/Home')).Home),
  [ScreenNames.updateRibPage]: onOpening(
    async () => (await import('../screens/profile/ribRequest/UpdateRibPage')).UpdateRibPage,
  ),
  [ScreenNames.profile]: onOpening(
    async () => (await import('../screens/profile/details/ProfilDetails')).ProfilDetails,
  ),
  [ScreenNames.faqScreen]: onOpening(
    async () => (await import('../screens/assistance/faq/FaqScreen')).FaqScreen,
  ),
  [ScreenNames.updateAccountScreen]: onOpening(
    async () =>
      (await import('../screens/account/migration/UpdateAccountScreen')).UpdateAccountScreen,
  ),
  [ScreenNames.detailDossier]: onOpening(
    async () => (await import('../screens/follow-up/claim/DossierDetail')).DossierDetail,
  ),
  [ScreenNames.detailPEC]: onOpening(
    async () => (await import('../screens/follow-up/priorApproval/DetailPEC')).DetailPEC,
  ),
  [ScreenNames.resetPassword]: onOpening(
    async () =>
      (await import('../screens/account/password/ChangePasswordScreen')).ChangePasswordScreen,
  ),
  [ScreenNames.amcHome]: onOpening(
    async () => (await import('../screens/home/complementary/AmcHome')).AmcHome,
  ),
  [ScreenNames.pecOfflineScreen]: onOpening(
    async () => (await import('../screens/requests/visitor/PecOfflineScreen')).PecOfflineScreen,
  ),
  [ScreenNames.amcDetails]: onOpening(
    async () =>
      (await import('../screens/follow-up/complementaryClaim/AmcDetailsScreen')).AmcDetailsScreen,
  ),
  [ScreenNames.devisDetails]: onOpening(
    async () => (await import('../screens/follow-up/quote/DevisDetails')).DevisDetails,
  ),
  [ScreenNames.pharmaciesScreen]: onOpening(
    async () => (await import('../screens/finders/pharmacies/PharmaciesScreen')).PharmaciesScreen,
  ),
  [ScreenNames.changeTemporaryPasswordScreen]: onOpening(
    async () =>
      (await import('../screens/account/temporaryPassword/ChangeTemporaryPasswordScreen'))
        .ChangeTemporaryPasswordScreen,
  ),
  [ScreenNames.lumoSos]: onOpening(
    async () => (await import('../screens/assistance/sos/LumoSos')).LumoSos,
  ),
  [ScreenNames.about]: onOpening(
    async () => (await import('../screens/assistance/about/About')).About,
  ),
  [ScreenNames.emergencyNumbers]: onOpening(
    async () =>
      (await import('../screens/assistance/emergencyNumbers/EmergencyNumbers')).EmergencyNumbers,
  ),
  [ScreenNames.legalNotice]: onOpening(
    async () => (await import('../screens/assistance/legalNotice/LegalNotice')).LegalNotice,
  ),
  [ScreenNames.biometricScreen]: onOpening(
    async () => (await import('../screens/startup/biometrics/BiometricScreen')).BiometricScreen,
  ),
  [ScreenNames.medicalAppointment]: onOpening(
    async () =>
      (await import('../screens/appointments/search/MedicalAppointment')).MedicalAppointment,
  ),
  [ScreenNames.createAppointment]: onOpening(
    async () =>
      (await import('../screens/appointments/booking/CreateAppointment')).CreateAppointment,
  ),
  [ScreenNames.appointmentDetail]: onOpening(
    async () =>
      (await import('../screens/appointments/detail/AppointmentDetail')).AppointmentDetail,
  ),
  [ScreenNames.helpSection]: onOpening(
    async () => (await import('../screens/assistance/help/HelpSectionScreen')).HelpSectionScreen,
  ),
  [ScreenNames.prospectingScreen]: onOpening(
    async () =>
      (await import('../screens/assistance/prospecting/ProspectingScreen')).ProspectingScreen,
  ),
  [ScreenNames.devisDepositScreen]: onOpening(
    async () =>
      (await import('../screens/requests/deposits/quote/DevisDepositScreen')).DevisDepositScreen,
  ),
  [ScreenNames.languageSetting]: onOpening(
    async () => (await import('../screens/assistance/language/LanguageSetting')).LanguageSetting,
  ),
  [ScreenNames.firstLaunchLanguageSetting]: onOpening(
    async () =>
      (await import('../screens/assistance/language/FirstLaunchLanguageSetting'))
        .FirstLaunchLanguageSetting,
  ),
  [ScreenNames.campaignScreen]: onOpening(
    async () => (await import('../screens/assistance/campaign/CampaignScreen')).CampaignScreen,
  ),
  [ScreenNames.bloodCenters]: onOpening(
    async () => (await import('../screens/finders/bloodCenters/BloodCenters')).BloodCenters,
  ),
};
