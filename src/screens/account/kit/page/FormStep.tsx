import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { type TextKey, translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { text } from '../../../../core/theme/texts';
import { scale, verticalScale } from '../../../../core/theme/windowDimensions';
import { StyledText } from '../../../../ui/styledText/StyledText';
import { StepButton } from './StepButton';
import { type HelpSheet, StepCard } from './StepCard';
import { StepTitle } from './StepTitle';

type Props = {
  title: TextKey;
  text: TextKey;
  /** Opened by the "i" of the card. */
  help?: HelpSheet;
  /** Stands under the card. */
  note?: TextKey;
  button: TextKey;
  /** The button is green. */
  isReady: boolean;
  /** Without it the button is dead; with it, it takes taps while it is grey, too. */
  onPress?: () => void;
  /** Where they differ from the keys of the texts. */
  ids?: { title?: string; text?: string; info?: string; button?: string; label?: string };
  /** The fields. */
  children: ReactNode;
};

/** A step with fields: title, card, button. */
export const FormStep = ({ title, text, note, ids = {}, ...props }: Props) => (
  <View style={styles.step}>
    <View style={styles.head}>
      <StepTitle text={translate(title)} testID={ids.title ?? title} />
      <StyledText
        text={translate(text)}
        tagStyles={{ boldText: font.bold }}
        style={styles.text}
        testID={ids.text ?? text}
      />
    </View>
    <StepCard help={props.help} infoTestID={ids.info}>
      {props.children}
    </StepCard>
    {note && (
      <Text style={styles.note} testID={note}>
        {translate(note)}
      </Text>
    )}
    <StepButton
      label={translate(props.button)}
      isReady={props.isReady}
      onPress={props.onPress}
      testID={ids.button}
      labelTestID={ids.label ?? props.button}
    />
  </View>
);

const styles = StyleSheet.create({
  step: { gap: verticalScale(18) },
  head: { gap: verticalScale(8) },
  text: { ...text.softParagraph, lineHeight: scale(21) },
  note: { ...font.medium, fontSize: scale(13), lineHeight: scale(18), color: color.emperor },
});
