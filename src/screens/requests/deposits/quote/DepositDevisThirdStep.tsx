import { DocumentCards } from '../../kit/DocumentCards';
import { DocumentsStep } from '../kit/DocumentsStep';
import type { CheckedForm } from '../kit/depositForm';
import { DevisStepButton } from './DevisStepButton';
import { quoteDeposit } from './quoteDeposit';
import type { DevisDeposit } from './useDevisDeposit';

type Props = { quote: DevisDeposit; form: CheckedForm };

/** The documents of the quote. */
export const DepositDevisThirdStep = ({ quote, form }: Props) => (
  <DocumentsStep form={form} photo={quote.member.avatar} kind={quoteDeposit}>
    <DocumentCards
      uploads={quote.uploads}
      // The recap had them all: one that has been taken out keeps the change from being saved.
      marksMissing={quote.journey.isUpdating}
      testID="devis_deposit"
    />
    <DevisStepButton quote={quote} step="documents" />
  </DocumentsStep>
);
