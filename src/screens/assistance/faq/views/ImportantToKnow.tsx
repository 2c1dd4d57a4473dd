/*
 * Draws a coloured box with an icon, a title and a paragraph, both texts taken from the
 * translations. It has no props and no state; the screen shows it below the list of themes, and
 * not with a theme or search results.
 */
import { StyleSheet, Text, View } from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { Icon } from '../../../../ui/icon/Icon';

/** What the answers are worth. */
export const ImportantToKnow = () => (
  <View style={styles.box}>
    <View style={styles.head}>
      <Icon name="alert-circle-outline" size={scale(22)} color={color.yellow} />
      <Text style={styles.title}>{translate('app_faq_important_title')}</Text>
    </View>
    <Text style={styles.text}>{translate('app_faq_important_sub_title')}</Text>
  </View>
);

/**
 * The title shares the icon's yellow, while the paragraph keeps the darker text colour.
 */
const styles = StyleSheet.create({
  box: {
    gap: scale(8),
    padding: scale(14),
    borderRadius: scale(13),
    backgroundColor: color.flushOrangeWithOpacity,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
  title: { ...font.bold, fontSize: scale(16), color: color.yellow },
  text: {
    ...font.regular,
    fontSize: scale(13),
    lineHeight: scale(19),
    color: color.greyishBrown,
  },
});
