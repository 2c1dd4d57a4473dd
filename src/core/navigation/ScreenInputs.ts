import type { Appointment, DoctorProfile } from '../server/records/appointments';
import type { FolderSummary } from '../server/records/folders';
import type { Adherent, PdhDashboard, UserInfo } from '../server/records/member';
import type { PecDetail, PecSummary } from '../server/records/pec';
import type { RibDemande, RibSummary } from '../server/records/rib';
import type { FaqMode } from '../tables/faq';
import type { folderType } from '../tables/folders';
import type { ScreenNames } from './ScreenNames';

/** A folder, as other screens name it: from a notification, its number is all they know. */
export type FolderElement = Pick<FolderSummary, 'numeroDeclaration'>;

/** A prior approval, named likewise. The amount shown is the one that its list shows. */
export type PecElement = Pick<PecSummary, 'numeroDeclaration' | 'montantAccorde'>;

/** A tab of a folder's page. 1: where the folder stands, 2: its documents. */
export type FolderView = 1 | 2;

/** The member as his home shows him. The profile asks no server. */
export type ProfilData = Pick<UserInfo, 'beneficiaries' | 'avatar'> & {
  homeData: Pick<PdhDashboard, 'modifyRib' | 'rib'> | null;
  userInfo: Adherent;
};

/**
 * What screens take as `data` and `otherData`. One without a line takes neither. Whoever opens a
 * screen may leave them out.
 */
export type ScreenInputs = {
  /** Whether it opens on the form, and the phone number to log in with. */
  [ScreenNames.login]: { data: boolean; otherData: string };
  /** The phone number, where it was typed already, and whether the member may go on at once. */
  [ScreenNames.forgotPassword]: { data: string; otherData: boolean };
  /** The login and the temporary password, both as the member has just typed them. */
  [ScreenNames.changeTemporaryPasswordScreen]: { data: string; otherData: string };
  /** The password that the member has just logged in with. */
  [ScreenNames.updateAccountScreen]: { otherData: string };

  /** With `otherData` it opens on the choice of another picture. */
  [ScreenNames.profile]: { data: ProfilData; otherData: boolean };
  /** The account as the dashboard knows it; null when there is none. */
  [ScreenNames.ribScreen]: { data: RibSummary | null; otherData: Adherent };
  /** The number of the account that the member changes. */
  [ScreenNames.updateRibPage]: { data: string | null; otherData: Adherent };
  [ScreenNames.historiqueRibDetails]: { data: RibDemande; otherData: Adherent };

  /** The type is given by the list of claims only. */
  [ScreenNames.detailDossier]: { data: FolderElement; otherData: typeof folderType.refund };
  /** With `cancelPec` it goes on to the cancellation. */
  [ScreenNames.detailPEC]: {
    data: PecElement;
    otherData: { cancelPec?: boolean; selectedView?: FolderView };
  };
  /** The quote's number. */
  [ScreenNames.devisDetails]: { data: string; otherData: FolderView };
  /** The claim's number. */
  [ScreenNames.amcDetails]: { data: string };
  [ScreenNames.repaymentMissingDocs]: { data: FolderElement };
  [ScreenNames.pecMissingDocs]: { data: FolderElement };
  /** The prior approval as its page shows it. */
  [ScreenNames.cancelPecScreen]: { data: PecDetail };

  /** The doctor, and whether it opens on the agenda. */
  [ScreenNames.createAppointment]: { data: DoctorProfile['doctorId']; otherData: boolean };
  /** From the member's list, or as a notification carries it. */
  [ScreenNames.appointmentDetail]: { data: Appointment };

  /** Who reads. */
  [ScreenNames.faqScreen]: { data: FaqMode };
  /** The folder that the help is about, or what to do once the request has arrived. */
  [ScreenNames.helpSection]: { data: { folderNumber: string | number } | (() => void) };
  [ScreenNames.legalNotice]: { data: { isProspecting: boolean } };
  /** The label of the product that the visitor is interested in. */
  [ScreenNames.prospectingScreen]: { data: string };
};
