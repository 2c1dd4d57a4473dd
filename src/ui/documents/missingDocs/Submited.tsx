/*
 * Shows a coloured head with a title and, drawn over its lower edge, a white body with the
 * explanations and a single button. It has no state and leaves what comes next to `onPressButton`.
 * The page scrolls when the texts are longer than the screen and fills it when they are shorter.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SmileEmoji } from '../../../assets/popups/SmileEmoji';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale, windowDimensions } from '../../../core/theme/windowDimensions';
import { Button } from '../../buttons/Button';
import { StyledText } from '../../styledText/StyledText';

/** The whole page, once the servers have accepted the documents. */
export const Submited = ({ onPressButton }: { onPressButton: () => void }) => (
  <ScrollView contentContainerStyle={styles.page}>
    <View style={styles.head}>
      <SmileEmoji width={64} height={64} />
      <Text role="heading" style={styles.title}>
        {translate('pec_missing_docs_submited_title')}
      </Text>
    </View>
    <View style={styles.body}>
      <StyledText
        text={translate('pec_missing_docs_submited_subtitle')}
        tagStyles={{ examine: styles.examine }}
        style={styles.subtitle}
      />
      <Text style={styles.text}>{translate('pec_missing_docs_submited_first_text')}</Text>
      <Text style={styles.text}>{translate('pec_missing_docs_submited_second_text')}</Text>
      <View style={styles.button}>
        <Button
          title={translate('i_understand')}
          titleColor={color.white}
          backgroundColor={color.darkPastelGreen}
          borderColor={color.darkPastelGreen}
          onPress={onPressButton}
        />
      </View>
    </View>
  </ScrollView>
);

/**
 * How far the body is pulled up over the head. The head adds the same amount to its bottom
 * padding, so nothing of its content is covered: of 36 + 60 = 96 units the body hides 60, and 36
 * stay visible. It is also the radius of the body's corner, whose curve therefore ends where the
 * head does, with the head's green showing beside it.
 */
const overlap = scale(60);

/** In line with the button. */
const margin = windowDimensions.width * 0.05;

/**
 * `flexGrow` on both page and body stretches the white to the bottom of a tall screen, and the
 * automatic top margin then pushes the button down there. With long texts that margin shrinks to
 * nothing, and the button's top padding keeps it apart from them.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, backgroundColor: color.white },
  head: {
    gap: scale(16),
    paddingTop: scale(70),
    paddingHorizontal: margin,
    paddingBottom: scale(36) + overlap,
    backgroundColor: color.forestGreen,
  },
  title: { ...font.extraBold, fontSize: scale(30), color: color.white },
  body: {
    flexGrow: 1,
    gap: scale(14),
    marginTop: -overlap,
    paddingHorizontal: margin,
    paddingTop: scale(36),
    paddingBottom: scale(24),
    borderTopEndRadius: overlap,
    backgroundColor: color.white,
  },
  subtitle: { ...font.bold, fontSize: scale(20), color: color.mineShaft },
  examine: { color: color.flushOrange },
  text: {
    ...font.medium,
    fontSize: scale(15),
    lineHeight: scale(21),
    color: color.greyishBrown,
  },
  button: { alignItems: 'center', marginTop: 'auto', paddingTop: scale(20) },
});
