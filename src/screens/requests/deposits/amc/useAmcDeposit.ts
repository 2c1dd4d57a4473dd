/*
 * Holds the logic of a complementary claim's deposit: the journey through the steps, the uploads
 * and the request. It builds on useDeposit and adds the actions that are particular to this claim.
 * Each action checks the journey's step or names it to sendDeposit. The files are uploaded apart
 * from the claim, which carries only their ids.
 */
import { AnalyticsTags } from '../../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../../core/analytics/fireTag';
import type { ScreenProps } from '../../../../core/navigation/navigate';
import { fetchData } from '../../../../core/server/fetchData';
import { formatDashDateToApiDate } from '../../../../core/tables/dates';
import { satisfaction } from '../../../../core/tables/satisfaction';
import type { RequestedDocument } from '../../../../core/uploads/records';
import { UploadLimits } from '../../../../core/uploads/UploadLimits';
import { useUploads } from '../../../../core/uploads/useUploads';
import { amcDepositFormValidator } from '../kit/amcDepositFormValidator';
import { useDeposit } from '../kit/useDeposit';
import { claimDeposit } from './claimDeposit';

/**
 * The order is the member's path, since `next` moves along it. `as const` keeps the exact names,
 * so that comparisons with a step are checked by type.
 */
const steps = ['benifit', 'form', 'documents', 'success'] as const;

/** All files go together: the card has a label of its own, and the servers ask for no type. */
const documents: RequestedDocument[] = [{ motif: '', obligatoire: 'O' }];

/**
 * Made once, when the module loads, with the 179 days of claimDeposit.
 */
const rules = amcDepositFormValidator.formValidator(claimDeposit.form.days);

/** The deposit of a complementary claim, from the choice of the beneficiary to its reference. */
export function useAmcDeposit(props: ScreenProps) {
  // One file may use up the whole total, as both limits are the same. The uploads come before
  // useDeposit because they are one of its arguments.
  const uploads = useUploads(
    {
      protocol: 'documentIds',
      limits: { file: UploadLimits.maxSize, total: UploadLimits.maxSize },
    },
    documents,
  );
  const deposit = useDeposit(props, steps, satisfaction.createAmc, uploads);
  const { journey } = deposit;

  return {
    ...deposit,
    confirmSelectedBenifit() {
      // A press that arrives at another step neither reports nor moves anything.
      if (!journey.isAt('benifit')) return;
      fireTag(AnalyticsTags.amcDepotValidateChoiceBenef);
      journey.next();
    },
    validateForm() {
      // The rules are applied only at this step, as `||` stops at the first true test. A form that
      // fails them stays here, and no tag is sent.
      if (!journey.isAt('form') || !journey.passes(rules)) return;
      journey.next();
      fireTag(AnalyticsTags.amcDepotValidateForm);
    },
    /** "Confirmer" of the recap. */
    depositAmc: () =>
      deposit.sendDeposit('documents', async (form) => {
        fireTag(AnalyticsTags.amcDepotConfirmation);
        // Uses the form that sendDeposit hands over, whose beneficiary needs no test for null. The
        // date is converted from the form's dashed writing to the one that the server takes.
        const { data } = await fetchData.depositAmc({
          beneficiaryNumber: form.selectedBenifit.beneficiaryNumber,
          doctor: form.medecin,
          type: form.amcNature,
          consultationDate: formatDashDateToApiDate(form.dateConsultation),
          engagedFees: form.frais,
          documents: uploads.fileIds,
        });
        // Becomes the result of the callback. If the request fails, the `await` throws before
        // this, and the error goes to sendDeposit.
        return data.reference;
      }),
    end() {
      fireTag(AnalyticsTags.amcDepotSuccess);
      deposit.finish();
    },
  };
}

/**
 * Follows what the hook returns, so a renamed action shows up as a type error in the views that
 * use it.
 */
export type AmcDeposit = ReturnType<typeof useAmcDeposit>;
