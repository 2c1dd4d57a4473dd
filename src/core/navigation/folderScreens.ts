/*
 * Opens the folder, prior approval and profile screens by pushing them over the screen that the
 * caller names by its id. The functions only put their arguments into the positions that
 * `navigate` expects; `navigate` drops the push when that screen has gone or the same push has
 * just been made.
 */
import { navigate, navigationType, type ScreenProps } from './navigate';
import type { FolderElement, FolderView, PecElement, ProfilData } from './ScreenInputs';
import { ScreenNames } from './ScreenNames';

type Refresh = () => void;

const { push } = navigationType;

// The screens that open from several areas, over the one whose id is `componentId`.

export const navigateToDossierDetail = (
  componentId: string,
  element: FolderElement,
  folderType?: ScreenProps<'detailDossier'>['otherData'],
  refresh?: Refresh,
): void => navigate(push, ScreenNames.detailDossier, componentId, element, folderType, refresh);

export function navigateToPECDetail(
  componentId: string,
  element: PecElement,
  refresh?: Refresh,
  cancelPec?: boolean,
  selectedView?: FolderView,
): void {
  // Both share the one `otherData` slot, so the page gets an object even when neither is given.
  const entry = { cancelPec, selectedView };
  navigate(push, ScreenNames.detailPEC, componentId, element, entry, refresh);
}

export const navigateToPecMissingDocs = (
  componentId: string,
  element: PecElement,
  refresh?: Refresh,
): void => navigate(push, ScreenNames.pecMissingDocs, componentId, element, undefined, refresh);

/**
 * Takes no inputs; the two undefined values keep `refresh` in its place.
 */
export const navigateToCreatePec = (componentId: string, refresh?: Refresh): void =>
  navigate(push, ScreenNames.createPec, componentId, undefined, undefined, refresh);

/** With `showEditPhoto` the profile opens on the choice of another picture. */
export const navigateToProfil = (
  componentId: string,
  data: ProfilData,
  backToHome: Refresh,
  showEditPhoto = false,
): void => navigate(push, ScreenNames.profile, componentId, data, showEditPhoto, backToHome);
