import { amcDepositFormValidator } from '../kit/amcDepositFormValidator';
import { StepButton } from '../kit/StepButton';
import type { DevisDeposit } from './useDevisDeposit';

const buttons = {
  form: { title: 'continue', id: 'devis_deposit_second_step_continue' },
  documents: {
    title: 'devis_deposit_third_step_send_button',
    id: 'devis_deposit_third_step_continue',
  },
} as const;

type Props = { quote: DevisDeposit; step: keyof typeof buttons };

/** The way on from a step. When the recap has opened it, there is one once something has changed. */
export function DevisStepButton({ quote, step }: Props) {
  const { form, isUpdating, hasChanged } = quote.journey;
  if (isUpdating && !hasChanged) return null;
  const hasDocuments = quote.uploads.canSend;
  // A grey button of the form shows what is missing.
  const canPress = step === 'form' || hasDocuments;
  return (
    <StepButton
      title={isUpdating ? 'devis_deposit_save_update_button' : buttons[step].title}
      isReady={step === 'form' ? amcDepositFormValidator.statesNotEmpty(form) : hasDocuments}
      onPress={canPress ? () => quote.goOn(step) : undefined}
      testID={buttons[step].id}
    />
  );
}
