/*
 * Holds the state and actions behind a prior-approval request. On mount it loads the form, which
 * fills both the document slots and the kinds of provider. The journey keeps the step and the
 * entered details, the uploads keep the files, and the sending part runs requests and moves the
 * journey on when one succeeds. Each action first checks that its own step is showing.
 */
import { useLayoutEffect, useState } from 'react';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import type { ScreenProps } from '../../../core/navigation/navigate';
import { fetchData } from '../../../core/server/fetchData';
import type { FormPEC } from '../../../core/server/records/pec';
import { satisfaction } from '../../../core/tables/satisfaction';
import { UploadLimits } from '../../../core/uploads/UploadLimits';
import { useUploads } from '../../../core/uploads/useUploads';
import { useStoredMember } from '../../../shared/member/useStoredMember';
import { useBenifitChoice } from '../kit/useBenifitChoice';
import { useJourney } from '../kit/useJourney';
import { useSending } from '../kit/useSending';
import { canProgressToThirdStep, detailRules, emptyForm, requestOf } from './pecRules';

/**
 * The order is the order of the journey, since `next` moves along this list.
 */
const steps = ['benifit', 'form', 'documents', 'success'] as const;

/** A member's request for prior approval, from the choice of the beneficiary to its number. */
export function useCreatePec(props: ScreenProps) {
  const member = useStoredMember();
  const uploads = useUploads({
    protocol: 'operationCode',
    limits: { total: UploadLimits.totalMaxSize },
  });
  const journey = useJourney(steps, emptyForm, uploads);
  const choice = useBenifitChoice(journey, props.componentId);
  // `journey.next` is handed over as the step to take after a successful sending, so
  // `triggerCreatePECAction` doesn't advance by itself.
  const { sendRequest, ...sending } = useSending(props, satisfaction.createPec, journey.next);
  const [prestationTypes, setPrestationTypes] = useState<FormPEC['prestataires'] | null>(null);

  const { form } = journey;
  const { load } = sending;
  const { start } = uploads;
  // Before anything is painted: no step shows before its form is asked for.
  useLayoutEffect(() => {
    // `load` and `start` are dependencies of the effect: if either changed identity between
    // renders, the form would be asked for again and the slots started anew.
    load('form', fetchData.getFormPec, ({ data }) => {
      start(
        data.documents.map(({ libelle, code, obligatoire }) => ({
          motif: libelle,
          code,
          obligatoire: obligatoire === 'O' ? 'O' : 'N',
        })),
      );
      setPrestationTypes(data.prestataires);
    });
  }, [load, start]);

  // A form that lists no documents leaves no slots, and the request can then go without files.
  const canSubmit = uploads.canSend || uploads.slots.length === 0;

  return {
    ...sending,
    member,
    uploads,
    journey,
    choice,
    isLoadingForm: sending.pending.has('form') || !member.isRead,
    /** What the form offers; null while it is missing: nothing can be asked for then. */
    prestationTypes,
    /** The chosen kind of provider, by its name. */
    prestationType:
      prestationTypes?.find(
        ({ codeTypePrestataire }) => codeTypePrestataire === form.prestationType,
      )?.typePrestataire ?? '',
    canSubmit,

    confirmSelectedBenifit() {
      // A second press that arrives after the step has changed does nothing, so no step is skipped
      // and no tag is fired twice.
      if (!journey.isAt('benifit')) return;
      fireTag(AnalyticsTags.pecCreation1);
      journey.next();
    },
    continuePress() {
      if (!journey.isAt('form')) return;
      // Missing fields stop here before the rules run; `passes` is reached once all the required
      // ones hold something.
      if (!canProgressToThirdStep(form) || !journey.passes(detailRules)) return;
      fireTag(AnalyticsTags.pecCreation2);
      journey.next();
    },
    triggerCreatePECAction() {
      const { selectedBenifit } = form;
      if (!journey.isAt('documents') || !canSubmit || !selectedBenifit) return;
      // The request is built after `settledOperation` resolves, because it carries the operation
      // id that ties the uploaded files to it. The details are those of the render in which the
      // button was pressed.
      sendRequest(async () => {
        fireTag(AnalyticsTags.pecCreation3);
        const request = requestOf(form, selectedBenifit, await uploads.settledOperation());
        const { data } = await fetchData.createPEC(request);
        return data.pecId;
      });
    },
    /** Gives the request up, with what has been sent for it. */
    onCancelOperationPress() {
      // Abandoning comes before leaving, and is skipped when there are no files to give up.
      if (uploads.hasFiles) uploads.abandon();
      sending.leave();
    },
  };
}

export type CreatePec = ReturnType<typeof useCreatePec>;
