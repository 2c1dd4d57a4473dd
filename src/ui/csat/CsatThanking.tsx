/*
 * Puts the thanks in a bottom sheet that the parent opens and closes through `reference`. It holds
 * no state: `onClose` goes straight to the sheet, and the sheet's label is the same text that
 * SuccessSatisfaction shows.
 */
import type { Ref } from 'react';
import { translate } from '../../core/i18n/translate';
import { moderateScale, scale } from '../../core/theme/windowDimensions';
import { BottomSheet, type BottomSheetHandle } from '../bottomSheet/BottomSheet';
import { SuccessSatisfaction } from './SuccessSatisfaction';

type Props = { reference: Ref<BottomSheetHandle>; onClose: () => void };

export function CsatThanking({ reference, onClose }: Props) {
  return (
    <BottomSheet
      ref={reference}
      height={scale(245)}
      label={translate('nps_success_message_input')}
      openDuration={250}
      cornerRadius={moderateScale(12)}
      onClose={onClose}
    >
      <SuccessSatisfaction />
    </BottomSheet>
  );
}
