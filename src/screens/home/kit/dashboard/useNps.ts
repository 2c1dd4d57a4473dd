import { useCallback, useEffect, useRef, useState } from 'react';
import { SatisfactionHelper } from '../../../../core/services/SatisfactionHelper';
import { StorageKeys } from '../../../../core/storage/StorageKeys';
import { saveItem } from '../../../../core/storage/storage';
import type { BottomSheetHandle } from '../../../../ui/bottomSheet/BottomSheet';

/** By then the survey has slid out. */
const thanksDelay = 400;

/**
 * When the member is asked how he likes the app: not on the dashboard that has just learnt that he
 * may be, but on a later one.
 */
export function useNps() {
  const refRBSheet = useRef<BottomSheetHandle>(null);
  const [isSuccess, setSuccess] = useState(false);

  const offerNps = useCallback(() => {
    const helper = SatisfactionHelper.getInstance();
    if (helper.getNpsActivated() === null) helper.getNpsApi();
    const open = (isDue: boolean) => isDue && refRBSheet.current?.open();
    helper.canSeeNps().then(open, () => undefined);
  }, []);

  useEffect(
    () => () => {
      const isOpen = SatisfactionHelper.getInstance().getNpsActivated();
      if (isOpen) void saveItem(StorageKeys.canSeeNps, 'true');
    },
    [],
  );

  const dismissRBSheet = useCallback(() => refRBSheet.current?.close(), []);
  return {
    offerNps,
    refRBSheet,
    isSuccess,
    dismissRBSheet,
    showSuccess() {
      dismissRBSheet();
      setTimeout(() => {
        setSuccess(true);
        refRBSheet.current?.open();
      }, thanksDelay);
    },
  };
}
