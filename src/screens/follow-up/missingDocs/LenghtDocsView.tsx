/*
 * Draws two lines of white text that screen readers take as one heading: the number of documents,
 * set into a translated text, and the request to provide them. The caller does the counting;
 * MissingDocsPage passes its number of slots.
 */
import { StyleSheet, Text, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';

/** How many documents are asked for, on the green head of a screen. */
export const LenghtDocsView = ({ docsLenght }: { docsLenght: number }) => (
  <View accessible role="heading">
    <Text style={styles.count}>{translate('pec_missing_docs', docsLenght)}</Text>
    <Text style={styles.text}>{translate('pec_missing_docs_provide')}</Text>
  </View>
);

/**
 * No background is set here, so the white text needs a coloured parent.
 */
const styles = StyleSheet.create({
  count: { ...font.extraBold, fontSize: scale(24), color: color.white },
  text: { ...font.medium, fontSize: scale(18), color: color.white },
});
