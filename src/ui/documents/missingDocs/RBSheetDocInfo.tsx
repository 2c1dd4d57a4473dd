/*
 * Fills a bottom sheet with a title, a translated text and one button, all selected by the `type`
 * of the info. The sheet keeps no state of its own: the owner opens it through the ref, and the
 * button only reports 0 to `sheetOperation`, so the closing is done by the owner.
 */
import type { Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { type TextKey, translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { openUrl } from '../../../platform/links';
import { Divider } from '../../basics/Divider';
import { BottomSheet, type BottomSheetHandle } from '../../bottomSheet/BottomSheet';
import { Touchable } from '../../buttons/Touchable';
import { DialogTitle } from '../../layer/Dialog';
import { TextButton } from '../../popups/TextButton';
import { StyledText } from '../../styledText/StyledText';

/** 1: sending documents with the app, 2: which documents there are, 3: the bank's certificate. */
export type DocInfo = { type: 1 } | { type: 2 | 3; motif: string };

/**
 * The intersection keeps the union of `DocInfo` intact: a caller with type 2 or 3 has to give a
 * `motif`, one with type 1 does not.
 */
type Props = DocInfo & {
  /** The owner opens and closes the sheet with it. */
  refRBSheet: Ref<BottomSheetHandle>;
  /** Called with 0 when the sheet's button is pressed: closes it. */
  sheetOperation: (operation: 0) => void;
};

/**
 * Keyed by the type itself, so a new kind of info does not compile until it has a text here.
 */
const contents: Record<DocInfo['type'], TextKey> = {
  1: 'pec_messing_doc_rbsheet_title_1',
  2: 'pec_messing_doc_rbsheet_title_2',
  3: 'update-rib-document-rbsheet-content',
};

/** Explains the documents that a screen asks for. */
export function RBSheetDocInfo({ refRBSheet, sheetOperation, ...info }: Props) {
  // `info` is what is left of the union, so the test for type 1 also proves to the compiler that
  // `motif` exists in the other branch. Type 2 alone adds the phone link, and type 3 alone moves
  // the button further down.
  return (
    <BottomSheet ref={refRBSheet} height={scale(480)}>
      <View style={styles.content}>
        <DialogTitle style={styles.title}>
          {info.type === 1 ? <DigitalisationTitle /> : info.motif}
        </DialogTitle>
        <Divider height={1} color={color.alto} />
        <StyledText text={translate(contents[info.type])} style={styles.text} />
        {info.type === 2 && <ServicePhone />}
        <View style={[styles.button, info.type === 3 && styles.farButton]}>
          <TextButton
            label={translate('pec_messing_doc_rbsheet_button')}
            color={color.forestGreen}
            labelStyle={styles.buttonLabel}
            onPress={() => sheetOperation(0)}
          />
        </View>
      </View>
    </BottomSheet>
  );
}

/**
 * Two translations in a row, so that the second part can have its own colour.
 */
const DigitalisationTitle = () => (
  <>
    {translate('pec_messing_doc_rbsheet_first_text_title')}
    <Text style={styles.brand}>{translate('pec_messing_doc_rbsheet_second_text_title')}</Text>
  </>
);

/**
 * The number that is dialled and the number that is read are separate translations; whoever
 * changes one has to change the other.
 */
const ServicePhone = () => (
  <Touchable
    accessibilityRole="link"
    onPress={() => openUrl({ phone: translate('pec_messing_doc_rbsheet_phone_dialer') })}
    style={styles.phone}
  >
    <Text style={styles.phoneNumber}>{translate('pec_messing_doc_rbsheet_phone_number')}</Text>
  </Touchable>
);

/**
 * The phone link has 12 of padding but a margin of -6, so its pressable area grows by 12 on each
 * side while it takes only 6 more in the layout. Its number is set left to right, which keeps the
 * groups of digits in order in a right-to-left language.
 */
const styles = StyleSheet.create({
  content: { gap: scale(14), paddingHorizontal: scale(20), paddingBottom: scale(20) },
  title: {
    alignSelf: 'flex-start',
    ...text.title,
  },
  brand: { color: color.darkPastelGreen },
  text: {
    ...text.paragraph,
    lineHeight: scale(21),
  },
  phone: { alignSelf: 'center', padding: scale(12), margin: -scale(6) },
  phoneNumber: {
    ...font.bold,
    fontSize: scale(17),
    color: color.blueRibbon,
    writingDirection: 'ltr',
  },
  button: { alignSelf: 'flex-end' },
  farButton: { marginTop: scale(100) },
  buttonLabel: { ...font.bold, fontSize: scale(16) },
});
