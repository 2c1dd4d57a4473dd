/*
 * Shows what the quote holds before it is sent, in three cards: the beneficiary, the details of
 * the care and the documents. Nothing is edited here: the edit action of a card calls
 * `quote.updateStep` with the name of the step to open. The details are read from the checked
 * form, the files from `quote.uploads.slots`, and the send action runs `quote.depositDevis`.
 */
import { dirhams } from '../../../../core/i18n/money';
import { type TextKey, translate } from '../../../../core/i18n/translate';
import { RecapCard } from '../../kit/recap/RecapCard';
import { RecapEntry, type RecapEntryProps } from '../../kit/recap/RecapEntry';
import { RecapFiles } from '../../kit/recap/RecapFiles';
import { RecapPage } from '../../kit/recap/RecapPage';
import { RecapRows } from '../../kit/recap/RecapRows';
import { natureOf } from '../kit/careEntries';
import type { CheckedForm } from '../kit/depositForm';
import { quoteDeposit } from './quoteDeposit';
import type { DevisDeposit } from './useDevisDeposit';

/**
 * `form` holds the same data as `quote.journey.form`, but its type says that no field is null. The
 * screen makes sure of that with `isChecked`, so the values need no tests here.
 */
type Props = { quote: DevisDeposit; form: CheckedForm };

/** All that the quote will carry; each step can be opened again. */
export function DepositDevisRecap({ quote, form }: Props) {
  // `amcNature` isn't taken out, because `natureOf` reads it from the whole form. The doctor's
  // name is shown in full, without the `sliceName` of the documents step, as each detail has a
  // line to itself here.
  const { selectedBenifit: benifit, medecin, frais, dateConsultation } = form;
  return (
    <RecapPage
      title={translate('devis_deposit_recap_title')}
      titleRef={quote.journey.titleRef}
      back={quote.journey.back}
      backText={translate('back')}
      cancel={quote.cancel}
      send={quote.depositDevis}
      testIDs={{
        title: 'devis_deposit_recap_title',
        back: 'devis_deposit_recap_back',
        cancel: 'devis_deposit_recap_cancel',
        send: 'devis_deposit_recap_validate',
      }}
    >
      <RecapCard
        title={translate('devis_deposit_recap_benef_title')}
        edit={() => quote.updateStep('benifit')}
        testIDs={{
          title: 'devis_deposit_recap_benef_title',
          edit: 'devis_deposit_recap_edit_first_step',
        }}
      >
        <RecapEntry
          label={benifit.type}
          value={benifit.name}
          testIDs={{
            label: 'devis_deposit_recap_benef_type',
            value: 'devis_deposit_recap_benef_value',
          }}
        />
      </RecapCard>
      <RecapCard
        title={translate('devis_deposit_recap_devis_details_title')}
        edit={() => quote.updateStep('form')}
        testIDs={{
          title: 'devis_deposit_recap_devis_details_title',
          edit: 'devis_deposit_recap_devis_edit_second_step',
        }}
      >
        <RecapRows
          rows={[
            [entry('devis_deposit_recap_doc_name', medecin)],
            [entry('devis_deposit_recap_fees', dirhams(frais))],
            [entry('devis_deposit_recap_type', natureOf(quoteDeposit, form))],
            [{ ...entry('devis_deposit_recap_date', dateConsultation), icon: 'calendar-month' }],
          ]}
        />
      </RecapCard>
      <RecapCard
        title={translate('devis_deposit_recap_documents_title')}
        edit={() => quote.updateStep('documents')}
        testIDs={{
          title: 'devis_deposit_recap_documents_title',
          edit: 'devis_deposit_recap_edit_third_step',
        }}
      >
        <RecapFiles
          slots={quote.uploads.slots}
          testIDs={{ motif: 'devis_deposit_recap_motif', file: 'devis_deposit_recap_file' }}
        />
      </RecapCard>
    </RecapPage>
  );
}

/**
 * The translation key serves as test id too: "devis_deposit_recap_fees" marks the label and
 * "devis_deposit_recap_fees_value" the value, so renaming a key changes both ids. It can stand
 * below the component because it is first called on rendering, when the module has been evaluated.
 */
const entry = (label: TextKey, value: string): RecapEntryProps => ({
  label: translate(label),
  value,
  testIDs: { label, value: `${label}_value` },
});
