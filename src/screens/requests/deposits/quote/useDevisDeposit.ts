/*
 * Runs the deposit of a quote by adding its rules, events and documents to what useDeposit already
 * does. Pressing on goes through leaveStep, which checks the current step before it moves the
 * journey and so decides whether an event is fired. An edit opened from the recap takes the same
 * path, but ends in a toast, or in a question if the member goes back with changes. The final
 * request runs from the recap, and its answer becomes the reference.
 */
import { useEffect, useState } from 'react';
import { AnalyticsTags } from '../../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../../core/analytics/fireTag';
import { type TextKey, translate } from '../../../../core/i18n/translate';
import type { ScreenProps } from '../../../../core/navigation/navigate';
import { fetchData } from '../../../../core/server/fetchData';
import { formatDashDateToApiDate } from '../../../../core/tables/dates';
import { satisfaction } from '../../../../core/tables/satisfaction';
import { UploadLimits } from '../../../../core/uploads/UploadLimits';
import { useUploads } from '../../../../core/uploads/useUploads';
import { amcDepositFormValidator } from '../kit/amcDepositFormValidator';
import { type DepositStep, useDeposit } from '../kit/useDeposit';
import { quoteDeposit } from './quoteDeposit';

/**
 * useDeposit walks these in order, so a new step belongs at the place where the member should meet
 * it.
 */
const steps = ['benifit', 'form', 'documents', 'recap', 'success'] as const;

/** Those that the recap can open again, with their events. */
const events = {
  benifit: { next: AnalyticsTags.devisSelectBenef, edit: AnalyticsTags.devisChangeBenef },
  form: { next: AnalyticsTags.devisValidateForm, edit: AnalyticsTags.devisChangeForm },
  documents: { next: AnalyticsTags.devisSend, edit: AnalyticsTags.devisChangeDoc },
};

/**
 * Leaves out recap and success, so the compiler refuses them in goOn and updateStep.
 */
type EditableStep = keyof typeof events;

/** By their types at the servers. */
const documents: [code: string, motif: TextKey, obligatoire: 'O' | 'N'][] = [
  ['1', 'devis_deposit_third_step_document_1', 'O'],
  ['2', 'devis_deposit_third_step_document_2', 'O'],
  ['3', 'devis_deposit_third_step_document_3', 'N'],
];

/**
 * Built once when the module loads, so renders share the same rules.
 */
const rules = amcDepositFormValidator.formValidator(quoteDeposit.form.days);

/** The deposit of a quote, from the choice of the beneficiary to its reference. */
export function useDevisDeposit(props: ScreenProps) {
  const uploads = useUploads(
    {
      protocol: 'documentIds',
      limits: { file: UploadLimits.maxSize, total: UploadLimits.totalMaxSize },
    },
    documents.map(([code, motif, obligatoire]) => ({ code, motif: translate(motif), obligatoire })),
  );
  const deposit = useDeposit(props, steps, satisfaction.createDevis, uploads);
  const { member, journey, choice } = deposit;
  const { step, isUpdating, hasChanged } = journey;
  const [hasStarted, setStarted] = useState(false);
  const [isAskingToSave, setAskingToSave] = useState(false);
  const [showSuccessUpdateToast, setShowSuccessUpdateToast] = useState(false);

  // The empty list fires it once per mount, not again at each step.
  useEffect(() => fireTag(AnalyticsTags.devisDeosit), []);

  /** On to the next step, or out of an edit to the recap, unless something is wrong or missing. */
  function leaveStep(from: DepositStep): boolean {
    // A press meant for another step than the current one does nothing, so it can't skip a step.
    if (!journey.isAt(from)) return false;
    if (from === 'form' && !journey.passes(rules)) return false;
    if (from === 'documents' && !uploads.canSend) return false;
    journey.next();
    // isUpdating is still the value of this render, from before next(): true after an edit, which
    // shows the toast, and false after an ordinary step.
    setShowSuccessUpdateToast(isUpdating);
    return true;
  }

  return {
    ...deposit,
    showMustKnow: member.isRead && !hasStarted,
    // Nothing sets hasStarted back to false, so the notice stays away until the screen is mounted
    // again.
    closeMustKnow: () => setStarted(true),

    /** The button of a step was pressed. */
    goOn(from: EditableStep) {
      // The event follows only a step that was really left; a refused form fires none.
      if (leaveStep(from)) fireTag(isUpdating ? AnalyticsTags.devisSaveChanges : events[from].next);
    },
    // Outside an edit this is one step back. Within one, changes raise the question first, and an
    // untouched edit closes at once.
    back() {
      if (!isUpdating) choice.previousStep();
      else if (hasChanged) setAskingToSave(true);
      else journey.leaveEdit();
    },
    /** A pencil of the recap was pressed. */
    updateStep(opened: EditableStep) {
      if (!journey.isAt('recap')) return;
      fireTag(events[opened].edit);
      setShowSuccessUpdateToast(false);
      journey.edit(opened);
    },
    isAskingToSave,
    // The question closes even if leaveStep then refuses, which leaves the member on the step with
    // the edit still open.
    saveChanges() {
      setAskingToSave(false);
      leaveStep(step);
    },
    dropChanges() {
      setAskingToSave(false);
      journey.leaveEdit();
    },
    showSuccessUpdateToast: showSuccessUpdateToast && step === 'recap',
    hideToast: () => setShowSuccessUpdateToast(false),

    // sendDeposit calls this only with a checked form and sendable uploads, so the event isn't
    // fired for an incomplete deposit.
    depositDevis: () =>
      deposit.sendDeposit('recap', async (form) => {
        fireTag(AnalyticsTags.devisValidate);
        const { adherentNumber, category, contractNumber } = member.adherent!;
        const { data } = await fetchData.depositDevis(
          {
            ...form,
            numeroAdherent: adherentNumber,
            categorie: category,
            numeroContrat: contractNumber,
          },
          form.amcNature,
          formatDashDateToApiDate(form.dateConsultation),
          uploads.fileIds,
        );
        // The number of the deposit: sendDeposit throws on an empty one, and otherwise keeps it
        // and moves on to success.
        return data;
      }),
    giveUp() {
      fireTag(AnalyticsTags.devisGiveUp);
      deposit.leave();
    },
    // Unlike giveUp, which just leaves, finish goes through the survey, whose end leaves the
    // screen and refreshes the one that asked for it.
    end() {
      fireTag(AnalyticsTags.devisEndDeposit);
      deposit.finish();
    },
  };
}

export type DevisDeposit = ReturnType<typeof useDevisDeposit>;
