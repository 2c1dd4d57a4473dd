import { useEffect, useState } from 'react';
import { StorageKeys } from '../../../core/storage/StorageKeys';
import { readText, saveItem } from '../../../core/storage/storage';

export type InfoViewState = {
  isShown: boolean;
  /** The sheets keep the room that it had, so that they don't jump when it is closed. */
  hasRoom: boolean;
  close: () => void;
};

/** Whether the advice to call first is shown: until the member has closed it once. */
export function useInfoView(): InfoViewState {
  const [hasRoom, setHasRoom] = useState(false);
  const [isClosed, setClosed] = useState(false);
  useEffect(() => {
    readText(StorageKeys.pharmacyInfoView).then(
      (closed) => setHasRoom(closed === null),
      () => undefined,
    );
  }, []);
  return {
    isShown: hasRoom && !isClosed,
    hasRoom,
    close() {
      setClosed(true);
      void saveItem(StorageKeys.pharmacyInfoView, 'true');
    },
  };
}
