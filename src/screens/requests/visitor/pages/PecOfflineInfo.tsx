/*
 * Shows a visitor which documents to have at hand, as a numbered list, before he starts. It holds
 * no state: the rows come from a fixed table and the button calls the `startPecRequest` it is
 * given. The table is separate from the documents that the server's form asks for in the upload
 * step, so a change there does not reach this page.
 */
import { StyleSheet, Text, View } from 'react-native';
import { type TextKey, translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { text } from '../../../../core/theme/texts';
import { scale } from '../../../../core/theme/windowDimensions';
import { Divider } from '../../../../ui/basics/Divider';
import { GreenButton } from '../../../../ui/buttons/GreenButton';
import { FormBody } from '../../../../ui/pages/FormBody';
import { GreenTitle } from '../../kit/GreenTitle';

/**
 * The order here makes the numbers: the row at position 0 shows 1, the last shows 4. Each name is
 * also its row's React key and a test ID, so it may occur only once.
 */
const documents: [name: TextKey, description: TextKey][] = [
  ['create_pec_info_first_tab_text_2', 'pec_offline_info_page_prescription_info'],
  ['agreement_requests_tabbar_title', 'pec_offline_info_page_devis_info'],
  ['create_pec_info_first_tab_text_7', 'pec_offline_info_page_cin_info'],
  ['create_pec_info_first_tab_text_9', 'pec_offline_info_page_other_docs_info'],
];

/** What the request needs, before it begins. */
export const PecOfflineInfo = ({ startPecRequest }: { startPecRequest: () => void }) => (
  <FormBody style={styles.page}>
    <GreenTitle
      text={translate('pec_offline_info_page_title')}
      testID="pec_offline_info_page_title"
    />
    <Text style={styles.text} testID="pec_offline_info_page_text_info">
      {translate('pec_offline_info_page_text_info')}
    </Text>
    <Divider height={1} color={color.alto} />
    {documents.map(([name, description], position) => (
      <View key={name} style={styles.document}>
        <View style={styles.digit}>
          <Text allowFontScaling={false} style={styles.digitText}>
            {position + 1}
          </Text>
        </View>
        <View style={styles.texts}>
          <Text style={styles.name} testID={name}>
            {translate(name)}
          </Text>
          <Text style={styles.text} testID={description}>
            {translate(description)}
          </Text>
        </View>
      </View>
    ))}
    <Divider height={1} color={color.alto} />
    <GreenButton
      title={translate('pec_offline_info_page_ask_now')}
      onPress={startPecRequest}
      testID="pec_offline_info_page_ask_now"
    />
  </FormBody>
);

/**
 * Rounded once and used for width, height and radius, so the border stays a true circle: a scaled
 * 37.4 would give a side of 37 and a radius of 18.5. The digit ignores the system's font scaling
 * because this size does not grow with it.
 */
const digitSize = Math.round(scale(34));

/**
 * `flex: 1` on the texts gives them the width left beside the circle, so a long description wraps
 * instead of running past the edge.
 */
const styles = StyleSheet.create({
  page: { gap: scale(18), paddingTop: scale(8) },
  text: { ...text.detail, lineHeight: scale(20) },
  document: { flexDirection: 'row', gap: scale(14) },
  digit: {
    width: digitSize,
    height: digitSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: color.emperor,
    borderRadius: digitSize / 2,
  },
  digitText: { ...font.extraBold, fontSize: scale(17), color: color.emperor },
  texts: { flex: 1, gap: scale(2) },
  name: text.heading,
});
