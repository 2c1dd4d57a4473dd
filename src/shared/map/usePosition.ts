import { useState } from 'react';
import { Platform } from 'react-native';
import { type Requests, useRequests } from '../../core/requests/useRequests';
import type { Position } from '../../core/server/records/finders';
import { platforms } from '../../core/settings/platforms';
import { wait } from '../../core/wait';
import { askAccess, findPosition } from '../../platform/position';
import type { NoPosition } from '../../platform/position/types';
import type { PermissionAlertProps } from './PermissionAlert';

/** The spinner ends a second after a failure, with the pop-up that explains it. */
async function locateOrWait(): Promise<Position> {
  try {
    return await findPosition();
  } catch (reason) {
    await wait(1000);
    throw reason;
  }
}

type PhonePosition = {
  /**
   * Looks for the phone as a request for "search", so that any newer search takes its place.
   * `onRefused` runs when access to the position is refused, not when location services are off.
   */
  locate: (onFound: (position: Position) => void, onRefused?: () => void) => void;
  /** The last search found the position refused or location services off. */
  isRefused: boolean;
  /** Explains it once more. */
  showAlert: () => void;
  /** For a search that needs no position. */
  forget: () => void;
  /** For the `PermissionAlert`. */
  alert: Omit<PermissionAlertProps, 'fromPharmacy'>;
};

/**
 * The phone's position, and what the member is told without it. With `onGranted`, an iPhone asks for
 * access when he has read it.
 */
export function usePosition(
  { load }: Pick<Requests, 'load'>,
  onGranted?: () => void,
): PhonePosition {
  const [refusal, setRefusal] = useState<NoPosition | null>(null);
  const [isShown, setShown] = useState(false);
  // The phone's own question shows no spinner.
  const { load: ask } = useRequests();

  function forget() {
    setRefusal(null);
    setShown(false);
  }

  return {
    locate(onFound, onRefused) {
      forget();
      load('search', locateOrWait, onFound, (reason) => {
        if (reason !== 'off' && reason !== 'denied') return;
        setRefusal(reason);
        setShown(true);
        if (reason === 'denied') onRefused?.();
      });
    },
    isRefused: refusal !== null,
    showAlert: () => setShown(true),
    forget,
    alert: {
      show: isShown,
      isGpsActivation: refusal === 'off',
      hidePopUp() {
        setShown(false);
        if (Platform.OS !== platforms.ios || !onGranted) return;
        ask('access', askAccess, (isGiven) => {
          if (isGiven) onGranted();
        });
      },
    },
  };
}
