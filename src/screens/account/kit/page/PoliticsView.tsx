/*
 * Shows one row with an icon, a divider and a sentence, and opens a sheet with the full text when
 * the sentence is tapped. The sheet is driven through a ref, not through state, so opening it
 * doesn't render this row again. The whole sentence takes the tap, not just its underlined part.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { MarkIcon } from '../../../../assets/account/MarkIcon';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { Divider } from '../../../../ui/basics/Divider';
import type { BottomSheetHandle } from '../../../../ui/bottomSheet/BottomSheet';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { InfoSheet } from '../../../../ui/infoSheet/InfoSheet';
import { StyledText } from '../../../../ui/styledText/StyledText';

/** What the member accepts by going on: the privacy policy, in a sheet. */
export function PoliticsView() {
  // Null until the sheet has mounted, so a tap before that does nothing.
  const sheet = useRef<BottomSheetHandle>(null);
  return (
    <View style={styles.row}>
      <MarkIcon width={scale(30)} height={scale(30)} />
      <Divider width={1} height={scale(30)} color={color.alto} />
      <Touchable onPress={() => sheet.current?.open()} style={styles.sentence}>
        <StyledText
          // In French the link stands close to the sentence before it.
          text={translate('sign-up-politics-confirm').replace('.<knowMore>', '. <knowMore>')}
          tagStyles={tags}
          style={styles.text}
        />
      </Touchable>
      <InfoSheet
        ref={sheet}
        title="sign-up-first-poclitics-sheet-title"
        texts={[['text', 'sign-up-first-poclitics-sheet-info-text']]}
        height={scale(386)}
        ids={sheetIds}
      />
    </View>
  );
}

/**
 * Maps the text keys used inside the sheet to the test IDs they are known by. A key changed in the
 * sheet's title or texts has to change here too, or its entry no longer matches.
 */
const sheetIds = {
  'sign-up-first-poclitics-sheet-title': 'politics_title',
  'sign-up-first-poclitics-sheet-info-text': 'politics_description',
  pec_messing_doc_rbsheet_button: 'politics_close_button',
  pec_messing_doc_rbsheet_button_text: 'politics_close_text',
};

/**
 * The sentence takes the width that icon and divider leave. Its minimum height of 44 isn't scaled,
 * so the tap target doesn't shrink on small windows.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(12),
    paddingVertical: scale(10),
    paddingHorizontal: scale(20),
  },
  sentence: { flex: 1, justifyContent: 'center', minHeight: 44 },
  text: { ...font.regular, fontSize: scale(12), lineHeight: scale(17), color: color.emperor },
});

/**
 * The name must equal the tag in the translated sentence, the same one that the replace above
 * looks for.
 */
const tags = StyleSheet.create({
  knowMore: { ...font.medium, textDecorationLine: 'underline', color: color.black },
});
