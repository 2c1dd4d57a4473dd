/*
 * Turns a step's single string into a badge and a title, with a button below them. It keeps no
 * state: `isLastStep` chooses both the button's label and which of the owner's two handlers it
 * calls, so the button is either "next" or "end" and never both.
 */
import { StyleSheet, Text, View } from 'react-native';
import { translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { TooltipButton } from './TooltipButton';

type Props = {
  /** Its text is the step, "||", its title. */
  currentStep?: { text: string };
  isLastStep: boolean;
  handleNext: () => void;
  handleStop: () => void;
};

/** The text of a tour's step, with the one button that leads on. */
export function TooltipComponent({ currentStep, isLastStep, handleNext, handleStop }: Props) {
  if (!currentStep) return null;
  // "2/5||Pharmacies de garde du jour" gives the badge "2/5" and the title after it. A text
  // without "||" goes wholly into the badge and leaves the title empty; what follows a second "||"
  // is dropped.
  const [step, title] = currentStep.text.split('||');
  return (
    <View style={styles.bubble}>
      <View style={styles.badge}>
        <Text style={styles.step} testID="tourguide_step_number">
          {step}
        </Text>
      </View>
      <Text style={styles.title} testID="tourguide_title">
        {title}
      </Text>
      <View style={styles.button}>
        {isLastStep ? (
          <TooltipButton onPress={handleStop} label={translate('tourguide_end')} />
        ) : (
          <TooltipButton onPress={handleNext} label={translate('tourguide_next')} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: { width: '100%', paddingBottom: 16 },
  badge: {
    alignSelf: 'flex-start',
    marginBottom: 10,
    paddingHorizontal: 5,
    paddingVertical: 2,
    borderRadius: 5,
    backgroundColor: color.white,
  },
  step: { ...font.semiBold, fontSize: 14, color: color.emperor },
  title: { ...font.semiBold, fontSize: 20, color: color.white },
  button: { alignSelf: 'flex-end', marginTop: 20 },
});
