import { LHUploadFileCard } from '../../../../ui/documents/uploadCard/LHUploadFileCard';
import type { CheckedForm } from '../amcDepositFormValidator';
import { DocumentsStep } from '../DocumentsStep';
import { DevisStepButton } from './DevisStepButton';
import type { DevisDeposit } from './useDevisDeposit';
import { words } from './words';

type Props = { quote: DevisDeposit; form: CheckedForm };

/** The documents of the quote. */
export const DepositDevisThirdStep = ({ quote, form }: Props) => (
  <DocumentsStep form={form} photo={quote.member.avatar} words={words}>
    {quote.uploads.slots.map(({ code, motif, obligatoire, files }, position) => (
      <LHUploadFileCard
        key={code}
        offLinePec
        label={motif}
        isObligatoire={obligatoire}
        files={files}
        onAddButtonPress={() => quote.uploads.chooseSource(position)}
        onCancelPress={quote.uploads.askToRemove}
        accessibilityLabel="devis_deposit"
      />
    ))}
    <DevisStepButton quote={quote} step="documents" />
  </DocumentsStep>
);
