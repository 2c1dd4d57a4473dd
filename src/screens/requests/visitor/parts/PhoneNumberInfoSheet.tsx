/*
 * Fills an `InfoSheet` with one text and a button, and passes on the caller's ref, so the sheet is
 * steered from outside.
 */
import type { Ref } from 'react';
import { scale } from '../../../../core/theme/windowDimensions';
import type { BottomSheetHandle } from '../../../../ui/bottomSheet/BottomSheet';
import { InfoSheet } from '../../../../ui/infoSheet/InfoSheet';

/**
 * Also the stem of the `_text` key in `ids`, so the two change together.
 */
const button = 'change_temporary_password_success_pop_up_button';

/** Why a visitor is asked for his phone number. */
export const PhoneNumberInfoSheet = ({ ref }: { ref: Ref<BottomSheetHandle> }) => (
  <InfoSheet
    ref={ref}
    title="pec_offline_page_phone_number_sheet_title"
    texts={[['text', 'pec_offline_page_phone_number_sheet_text_info']]}
    button={button}
    height={scale(385)}
    ids={{ [`${button}_text`]: 'change_temporary_password_success_pop_up' }}
  />
);
