/*
 * Keeps whether the carousel is open and whether the member has refused it, and offers the
 * handlers that change the two.
 */
import { useState } from 'react';
import { navigate, navigationType } from '../../../../core/navigation/navigate';
import { ScreenNames } from '../../../../core/navigation/ScreenNames';
import { StorageKeys } from '../../../../core/storage/StorageKeys';
import { writeText } from '../../../../core/storage/storage';

/** The product carousel of the screen `componentId`. */
export function useProspecting(componentId: string) {
  const [isShown, setShown] = useState(false);
  const [prospecting, setProspecting] = useState(false);
  const hideProspecting = () => setShown(false);

  return {
    showProspecting: () => setShown(true),
    isShown,
    /** The member has said that he is not interested. */
    prospecting,
    onClose: hideProspecting,
    goToProscpectingScreen(label: string) {
      // Closes the layer first, so that it doesn't stay open on the screen being left.
      hideProspecting();
      navigate(navigationType.push, ScreenNames.prospectingScreen, componentId, label);
    },
    onRemove() {
      hideProspecting();
      // The flag turns true only after the write has succeeded. If it fails, the carousel is
      // closed all the same and goes on offering "not interested".
      writeText(StorageKeys.prospecting, 'true').then(
        () => setProspecting(true),
        () => undefined,
      );
    },
  };
}
