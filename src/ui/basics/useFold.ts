import { useState } from 'react';
import { LayoutAnimation } from 'react-native';

export type Fold = { isOpen: boolean; toggle: () => void };

/** Whether a card is open, for as long as it is shown. */
export function useFold(startsOpen = true): Fold {
  const [isOpen, setOpen] = useState(startsOpen);
  return {
    isOpen,
    toggle() {
      LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
      setOpen(!isOpen);
    },
  };
}
