import { useLayoutEffect, useState } from 'react';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import { pop, type ScreenProps } from '../../../core/navigation/navigate';
import { useBackButton } from '../../../core/navigation/useBackButton';
import { useRequests } from '../../../core/requests/useRequests';
import { fetchData } from '../../../core/server/fetchData';
import type { FormPEC } from '../../../core/server/records/pec';
import { satisfaction } from '../../../core/tables/satisfaction';
import { UploadLimits } from '../../../core/uploads/UploadLimits';
import { useUploads } from '../../../core/uploads/useUploads';
import { useStoredMember } from '../../../shared/member/useStoredMember';
import { useSurvey } from '../../../shared/survey/useSurvey';
import { useBenifitChoice } from '../journey/useBenifitChoice';
import { useJourney } from '../journey/useJourney';
import { canProgressToThirdStep, detailRules, emptyForm, requestOf } from './pecRules';

const steps = ['benifit', 'form', 'documents', 'success'] as const;

/** A member's request for prior approval, from the choice of the beneficiary to its number. */
export function useCreatePec({ componentId, refresh }: ScreenProps) {
  const leave = () => pop(componentId);
  useBackButton(leave);
  const member = useStoredMember();
  const uploads = useUploads({
    protocol: 'operationCode',
    limits: { total: UploadLimits.totalMaxSize },
  });
  const journey = useJourney(steps, emptyForm, uploads);
  const choice = useBenifitChoice(journey, componentId);
  const { pending, load, send, errorApiResponse, hideError } = useRequests();
  const [prestationTypes, setPrestationTypes] = useState<FormPEC['prestataires'] | null>(null);
  const [numeroDeclaration, setNumeroDeclaration] = useState('');
  const { finish, survey } = useSurvey(satisfaction.createPec, () => {
    leave();
    refresh?.();
  });

  const { form } = journey;
  const { start } = uploads;
  // Before anything is painted: no step shows before its form is asked for.
  useLayoutEffect(() => {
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

  const canSubmit = uploads.canSend || uploads.slots.length === 0;

  return {
    member,
    uploads,
    journey,
    choice,
    survey,
    errorApiResponse,
    hideError,
    leave,
    isLoadingForm: pending.has('form') || !member.isRead,
    isSending: pending.has('request'),
    /** What the form offers; null while it is missing: nothing can be asked for then. */
    prestationTypes,
    /** The chosen kind of provider, by its name. */
    prestationType:
      prestationTypes?.find(
        ({ codeTypePrestataire }) => codeTypePrestataire === form.prestationType,
      )?.typePrestataire ?? '',
    canSubmit,
    numeroDeclaration,

    confirmSelectedBenifit() {
      fireTag(AnalyticsTags.pecCreation1);
      journey.next();
    },
    continuePress() {
      if (!canProgressToThirdStep(form) || !journey.passes(detailRules)) return;
      fireTag(AnalyticsTags.pecCreation2);
      journey.next();
    },
    triggerCreatePECAction() {
      const { selectedBenifit } = form;
      if (!canSubmit || !selectedBenifit) return;
      send(
        'request',
        () => {
          fireTag(AnalyticsTags.pecCreation3);
          return fetchData.createPEC(requestOf(form, selectedBenifit, uploads.operationId));
        },
        ({ data }) => {
          setNumeroDeclaration(data.pecId);
          journey.next();
        },
      );
    },
    /** Gives the request up, with what has been sent for it. */
    onCancelOperationPress() {
      if (uploads.hasFiles) uploads.abandon();
      leave();
    },
    /** The member has read that his request has arrived. */
    refreshPecList: finish,
  };
}

export type CreatePec = ReturnType<typeof useCreatePec>;
