/*
 * Draws the first step for a person who has no membership number at hand: a card number, a birth
 * date and the consent. The values live in the `signUp` state, so they outlast this view. A tap
 * runs `verify('cin')`, which checks the fields before it asks the server.
 */
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { translate } from '../../../core/i18n/translate';
import { InputTypes } from '../../../ui/inputs/InputTypes';
import { ZaziDorivInput } from '../../../ui/inputs/ZaziDorivInput';
import { FormStep } from '../kit/page/FormStep';
import { NeedHelp } from '../kit/page/NeedHelp';
import { BirthDate, Consent, type OptionProps } from './PersonFields';

/** Identifies a person by his identity card, passport or residence card. */
export function AlternativeOption({ signUp, componentId }: OptionProps) {
  // Edits go through `onIdentityChange`, so typing another card withdraws an earlier recognition.
  const { form, inputError, onIdentityChange: onChange } = signUp;
  // True for a person already recognised even when `cin` is empty; the tap then shows the fault.
  const isReady = signUp.canVerify('cin');
  return (
    <>
      <FormStep
        title="sign-up-alternative-option-title"
        text="sign-up-alternative-option-subtitle"
        button="sign-up-first-step-verify-button-text"
        isReady={isReady}
        onPress={isReady ? () => signUp.verify('cin') : undefined}
      >
        <ZaziDorivInput
          type={InputTypes.defaultInput}
          label={translate('sign-up-alternative-option-cin-label')}
          value={form.cin}
          onChange={(text) => onChange('cin', text)}
          inputError={inputError.cin}
        />
        <BirthDate signUp={signUp} />
        <Consent signUp={signUp} componentId={componentId} />
      </FormStep>
      <NeedHelp event={AnalyticsTags.needhelp} />
    </>
  );
}
