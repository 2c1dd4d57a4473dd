/*
 * Draws the first step of the sign-up, where a person picks which of two numbers he has and types
 * it with his birth date. Both choices share one text field; the flag `isMatriculeSelected`
 * decides its label here and, in `identityOf`, the slot in which the number is sent. A link leads
 * to the other view, and the button goes through `signUp.verify`, which applies the rules before
 * it asks the server.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { RadioOption } from '../../../ui/buttons/RadioOption';
import { reach } from '../../../ui/buttons/reach';
import { Touchable } from '../../../ui/buttons/Touchable';
import { InputTypes } from '../../../ui/inputs/InputTypes';
import { ZaziDorivInput } from '../../../ui/inputs/ZaziDorivInput';
import { FormStep } from '../kit/page/FormStep';
import { NeedHelp } from '../kit/page/NeedHelp';
import { FirstStepInfosheet } from './FirstStepInfosheet';
import { BirthDate, Consent, type OptionProps } from './PersonFields';

/**
 * One name for the value, its fault, the rules and the readiness, so they can't point at different
 * fields.
 */
const identifier = 'affilaitionValueOrMatriculeValue';

/** Identifies a person by one of the numbers of his membership. */
export function PrincipalOption({ signUp, componentId }: OptionProps) {
  // An edit, or a switch between the two numbers, withdraws an earlier recognition, since
  // `onIdentityChange` resets it before it writes.
  const { form, inputError, onIdentityChange: onChange } = signUp;
  // Switching leaves the typed text in place: '2001' typed as one number is then sent as the
  // other.
  const { isMatriculeSelected } = form;
  // While this is false the button gets no `onPress`. It takes a number, a date and the consent,
  // or a person recognised before with no edit of his identity since.
  const isReady = signUp.canVerify(identifier);
  // Read out for the text field, whose visible name is the chosen radio above it.
  const label = numberLabels[isMatriculeSelected ? 'matricule' : 'affiliation'];
  return (
    <>
      <FormStep
        title="sign-up-first-step-title"
        text="sign-up-first-step-subtitle"
        help={FirstStepInfosheet}
        note="sign-up-first-step-need-help-text-info"
        button="sign-up-first-step-verify-button-text"
        isReady={isReady}
        onPress={isReady ? () => signUp.verify(identifier) : undefined}
      >
        <View role="radiogroup" style={styles.choices}>
          <RadioOption
            label={translate(numberLabels.affiliation)}
            isChosen={!isMatriculeSelected}
            onPress={() => onChange('isMatriculeSelected', false)}
            testID={numberLabels.affiliation}
          />
          <RadioOption
            label={translate(numberLabels.matricule)}
            isChosen={isMatriculeSelected}
            onPress={() => onChange('isMatriculeSelected', true)}
            testID={numberLabels.matricule}
          />
        </View>
        <ZaziDorivInput
          type={InputTypes.defaultInput}
          aria-label={translate(label)}
          value={form[identifier]}
          onChange={(text) => onChange(identifier, text)}
          inputError={inputError[identifier]}
        />
        <BirthDate signUp={signUp} />
        <View style={styles.alternative}>
          <Text style={styles.question}>{translate('sign-up-first-step-dont-have-ids')}</Text>
          <Touchable onPress={signUp.showAlternative} style={reach}>
            <Text style={styles.linkText}>
              {translate('sign-up-first-step-alternative-option')}
            </Text>
          </Touchable>
        </View>
        <Consent signUp={signUp} componentId={componentId} />
      </FormStep>
      <NeedHelp event={AnalyticsTags.needhelp} />
    </>
  );
}

/**
 * Translation keys that double as `testID`s, so a choice is found whatever the language. Declared
 * below its use, which works because the component runs after the module has loaded.
 */
const numberLabels = {
  affiliation: 'sign-up-first-step-affiliation-number-label',
  matricule: 'sign-up-first-step-matricule-label',
} as const;

/**
 * Both rows wrap, so a long translation moves to the next line instead of running off a narrow
 * screen.
 */
const styles = StyleSheet.create({
  choices: { flexDirection: 'row', flexWrap: 'wrap', columnGap: scale(20) },
  alternative: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: scale(6),
  },
  question: { ...font.medium, fontSize: scale(13), color: color.emperor },
  linkText: {
    ...font.bold,
    fontSize: scale(13),
    textDecorationLine: 'underline',
    color: color.forestGreen,
  },
});
