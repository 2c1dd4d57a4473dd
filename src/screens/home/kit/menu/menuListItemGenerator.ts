/*
 * Turns the bound callbacks into the five sections of the menu, in the same order for every
 * contract. An entry that does not apply is passed to `section` as `false`, so each condition
 * stands beside the entry it governs. Three things decide: the contract type, the `modifyRib` flag
 * and the biometric sensor. With the last two in favour, a health contract has 17 entries and any
 * other has 14.
 */
import { BiometricsHelper } from '../../../../core/services/BiometricsHelper';
import { contractType as contractTypes } from '../../../../core/tables/contractType';
import { entry, type SideMenuSection, section } from '../../../../shared/menus/SideMenu';
import type { HomeData, SideDrawerCallBacks } from './sideDrawerCallBacks';

/** The member's menu: the one of health contracts, or for any other type a shorter one. */
export function menuListItemGenerator(
  callbacks: SideDrawerCallBacks,
  homeData: HomeData | null | undefined,
  contractType: string,
): SideMenuSection[] {
  // An exact comparison: a type that is unknown or written differently gets the shorter menu. That
  // one lacks the quote deposit, the quotes and the care approvals, and has another title for the
  // first request.
  const isHealth = contractType === contractTypes.firstDirham;
  // Read on each call, so a change of the sensor shows the next time the menu is built.
  const { sensorIsAvailable } = BiometricsHelper.getInstance();
  // One action serves both variants of the first request. Only title and icon differ here; what
  // opens is up to the dashboard's `goToNewPecScreen`.
  const { navigateToCreatePec } = callbacks;
  return [
    section(
      'side_drawer_my_account_title',
      entry('side_drawer_change_password', 'lock-reset', callbacks.navigateToResetPassword),
      entry('side_drawer_change_id', 'cellphone-cog', callbacks.navigateToChangeId),
      sensorIsAvailable &&
        entry('side_drawer_biometric_data', 'fingerprint', callbacks.navigateToBiometrics),
    ),
    section(
      'side_drawer_online_requests_title',
      isHealth
        ? entry('side_drawer_pec_request', 'file-plus-outline', navigateToCreatePec)
        : entry('side_drawer_amc_request', 'folder-plus-outline', navigateToCreatePec),
      homeData?.modifyRib === true &&
        entry('side_drawer_change_rib', 'bank-outline', callbacks.navigateToChangeRib),
      isHealth && entry('side_drawer_devis_deposit', 'file-sign', callbacks.navigateToDevisDeposit),
    ),
    section(
      'side_drawer_files_monitoring_title',
      entry('side_drawer_repayments', 'cash-refund', callbacks.gotoRepaymentScreen),
      isHealth && entry('side_drawer_devis', 'file-check-outline', callbacks.gotoDevisScreen),
      isHealth && entry('side_drawer_pec', 'clipboard-pulse-outline', callbacks.gotoPecScreen),
    ),
    section(
      'side_drawer_need_title',
      entry(
        'side_drawer_approved_establishment',
        'hospital-building',
        callbacks.navigateToApprovedEstablishments,
      ),
      entry('side_drawer_pharmacy', 'mortar-pestle-plus', callbacks.navigateToPharmacy),
      entry('side_drawer_sos', 'ambulance', callbacks.navigateToLumoSos),
      entry(
        'side_drawer_medical_appointment',
        'calendar-clock-outline',
        callbacks.navigateToMedicalAppointments,
      ),
    ),
    section(
      'side_drawer_contacts_title',
      entry('side_drawer_contact_us', 'headset', callbacks.navigateToContactUs),
      entry('side_drawer_help', 'help-circle-outline', callbacks.navigateToHelpSection),
      entry('side_drawer_legal_notice', 'scale-balance', callbacks.navigateToLegalMention),
      entry('side_drawer_faq', 'comment-question-outline', callbacks.navigateToFaq),
    ),
  ];
}
