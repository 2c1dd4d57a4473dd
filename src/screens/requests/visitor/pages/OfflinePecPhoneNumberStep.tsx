/*
 * Asks for the visitor's phone number and, on the first way through, for his consent to the legal
 * notice. Both are kept in the form of `pec.journey`, so they are still there when the step is
 * opened again from the recap. The info button opens a sheet that explains the number, and
 * `StepButtons` gets the whole `pec` with the name of this step.
 */
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { text } from '../../../../core/theme/texts';
import { scale } from '../../../../core/theme/windowDimensions';
import type { BottomSheetHandle } from '../../../../ui/bottomSheet/BottomSheet';
import { LegalNoticeAcceptance } from '../../../../ui/consent/LegalNoticeAcceptance';
import { InfoButton } from '../../../../ui/infoSheet/InfoButton';
import { LHInputs } from '../../../../ui/inputs/LHInputs';
import { FormBody } from '../../../../ui/pages/FormBody';
import { GreenTitle } from '../../kit/GreenTitle';
import { textField } from '../fields';
import { PhoneNumberInfoSheet } from '../parts/PhoneNumberInfoSheet';
import { StepButtons } from '../parts/StepButtons';
import type { PecOffline } from '../usePecOffline';

type Props = {
  pec: PecOffline;
  /** The screen that the legal notice opens over. */
  componentId: string;
};

/** How to reach the visitor: his number tells whether he has an account, too. */
export function OfflinePecPhoneNumberStep({ pec, componentId }: Props) {
  // `isUpdating` hides the legal notice during an edit. The earlier answer is not lost:
  // `acceptedLegalNotice` stays in the form, which an edit takes over as it was.
  const { form, onChange, isUpdating, titleRef } = pec.journey;
  // The sheet is opened through its handle and not by a state, so the page does not render again
  // for it. The handle is null until the sheet is mounted.
  const sheet = useRef<BottomSheetHandle>(null);
  // The number field gets the whole journey because `textField` needs its value, its error and
  // `onChange` together. `inputError` also goes to `FormBody`, for the page as a whole.
  return (
    <FormBody inputError={pec.journey.inputError} style={styles.page}>
      <GreenTitle
        ref={titleRef}
        text={translate('pec_offline_page_phone_number_step_title')}
        testID="pec_offline_page_phone_number_step_title"
      />
      <Text style={styles.text} testID="pec_offline_page_phone_number_step_todo">
        {translate('pec_offline_page_phone_number_step_todo')}
      </Text>
      <View style={styles.card}>
        <View style={styles.info}>
          <InfoButton onPress={() => sheet.current?.open()} testID="pec_offline_info_bull" />
        </View>
        <LHInputs
          {...textField(pec.journey, 'benifitphoneNumberValue')}
          label={translate('pec_offline_page_phone_number_step_label')}
          placeholder={translate('phone_number_placeholder')}
          keyboardType="number-pad"
          isPhoneNumber
          accessibilityLabel="pec_offline_page_phone_number_step_label"
        />
        {!isUpdating && (
          <LegalNoticeAcceptance
            componentId={componentId}
            acceptedLegalNotice={form.acceptedLegalNotice}
            onChange={onChange}
          />
        )}
      </View>
      <StepButtons pec={pec} step="phone" />
      <PhoneNumberInfoSheet ref={sheet} />
    </FormBody>
  );
}

/**
 * `info` is positioned against the card and takes no room in its layout, so the field keeps the
 * full width. It comes before the field in the tree and would lie under it where they overlap;
 * `zIndex` keeps it pressable. `end` instead of `right` moves it to the other corner in
 * right-to-left languages.
 */
const styles = StyleSheet.create({
  page: { gap: scale(18), paddingTop: scale(8) },
  text: { ...text.label, lineHeight: scale(21) },
  card: {
    padding: scale(16),
    borderRadius: scale(13),
    backgroundColor: color.white,
    boxShadow: `0 2px 10px ${color.blackWith10Opacity}`,
  },
  // In the corner, beside the label of the field.
  info: { position: 'absolute', top: scale(10), end: scale(14), zIndex: 1 },
});
