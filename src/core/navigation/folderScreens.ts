import type { FolderSummary } from '../server/records/folders';
import type { Adherent, PdhDashboard, UserInfo } from '../server/records/member';
import type { PecSummary } from '../server/records/pec';
import type { FolderType } from '../tables/folders';
import { navigate, navigationType } from './navigate';
import { type ScreenId, ScreenNames } from './ScreenNames';

/** A claim, as other screens name it: from a notification, its number is all they know. */
export type DossierElement = Pick<FolderSummary, 'numeroDeclaration'>;

/** A prior approval, named likewise. The amount shown is the one that its list shows. */
export type PecElement = Pick<PecSummary, 'numeroDeclaration' | 'montantAccorde'>;

/** What a prior approval opens on. */
export type PecEntry = {
  /** Goes on to its cancellation. */
  cancelPec?: boolean;
  /** 1: the care, 2: the documents. */
  selectedView?: 1 | 2;
};

/** The member as his home shows him. The profile asks no server. */
export type ProfilData<Benifit> = {
  homeData: Pick<PdhDashboard, 'modifyRib' | 'rib'>;
  userInfo: Adherent;
  mainBenifit: Benifit | null;
  conjoints: Benifit[];
  enfants: Benifit[];
  avatar: UserInfo['avatar'];
};

type Refresh = () => void;

const push = (
  screen: ScreenId,
  componentId: string,
  data?: unknown,
  otherData?: unknown,
  refresh?: Refresh,
) => navigate(navigationType.push, screen, componentId, data, otherData, refresh);

// The screens that open from several areas, over the one whose id is `componentId`.

export const navigateToDossierDetail = (
  componentId: string,
  element: DossierElement,
  folderType?: FolderType,
  refresh?: Refresh,
): void => push(ScreenNames.detailDossier, componentId, element, folderType, refresh);

export function navigateToPECDetail(
  componentId: string,
  element: PecElement,
  refresh?: Refresh,
  cancelPec?: boolean,
  selectedView?: PecEntry['selectedView'],
): void {
  const entry: PecEntry = { cancelPec, selectedView };
  push(ScreenNames.detailPEC, componentId, element, entry, refresh);
}

export const navigateToPecMissingDocs = (
  componentId: string,
  element: PecElement,
  refresh?: Refresh,
): void => push(ScreenNames.pecMissingDocs, componentId, element, undefined, refresh);

export const navigateToCreatePec = (componentId: string, refresh?: Refresh): void =>
  push(ScreenNames.createPec, componentId, undefined, undefined, refresh);

/** With `showEditPhoto` the profile opens on the choice of another picture. */
export const navigateToProfil = <Benifit>(
  componentId: string,
  data: ProfilData<Benifit>,
  backToHome: Refresh,
  showEditPhoto = false,
): void => push(ScreenNames.profile, componentId, data, showEditPhoto, backToHome);
