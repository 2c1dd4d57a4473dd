import { useLayoutEffect, useState } from 'react';
import { type AnalyticsTag, AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import { pop, type ScreenProps } from '../../../core/navigation/navigate';
import { useBackButton } from '../../../core/navigation/useBackButton';
import { useRequests } from '../../../core/requests/useRequests';
import { fetchData } from '../../../core/server/fetchData';
import type { OfflinePecForm } from '../../../core/server/records/pec';
import { UploadLimits } from '../../../core/uploads/UploadLimits';
import { useUploads } from '../../../core/uploads/useUploads';
import { useJourney } from '../kit/useJourney';
import { type BenifitType, emptyForm, type OfflineForm, requestOf } from './offlineRequest';
import { type EditableStep, statesNotEmpty, stepValidators } from './pecOfflineValidator';
import { stepEvents } from './stepEvents';

const steps = ['info', 'phone', 'identity', 'service', 'documents', 'recap', 'success'] as const;

/** `existedClient` takes the place of the next step when the phone number has an account. */
type OfflineStep = (typeof steps)[number] | 'existedClient';

const count = (event?: AnalyticsTag) => event && fireTag(event);

/** A visitor's request for prior approval, from what it needs to its number. */
export function usePecOffline({ componentId }: ScreenProps) {
  const leave = () => pop(componentId);
  useBackButton(leave);
  const uploads = useUploads({
    protocol: 'documentIds',
    limits: { total: UploadLimits.totalMaxSize },
  });
  const journey = useJourney<OfflineStep, OfflineForm>(steps, emptyForm, uploads);
  const { pending, load, send, errorApiResponse, hideError } = useRequests();
  const [services, setServices] = useState<OfflinePecForm['services'] | null>(null);
  const [idPec, setIdPec] = useState('');
  const [isConfirmingPhone, setConfirmingPhone] = useState(false);
  const [showSuccessUpdateToast, setShowSuccessUpdateToast] = useState(false);

  /** He wanted to go on without a document that he has to join. */
  const [lacksDocuments, setLacksDocuments] = useState(false);

  const { form, isUpdating, hasChanged } = journey;
  const hasDocuments = uploads.canSend || uploads.slots.length === 0;
  const { start } = uploads;
  // Before anything is painted: nobody goes on before the form is there.
  useLayoutEffect(() => {
    load('form', fetchData.getOfflineFormPec, ({ data }) => {
      start(
        data.documents.map(({ name, code, mandatory }) => ({
          motif: name,
          code,
          obligatoire: mandatory === 'O' ? 'O' : 'N',
        })),
      );
      setServices(data.services);
    });
  }, [load, start]);

  /** To the next step; out of an edit to the recap, which says that the change was kept. */
  function leaveStep(step: EditableStep) {
    journey.next();
    setConfirmingPhone(step === 'documents' && !isUpdating);
    setShowSuccessUpdateToast(step !== 'documents' && isUpdating);
  }

  /** The button of a step is green. */
  function isReady(step: EditableStep) {
    if (isUpdating) return hasChanged && !uploads.isMoving;
    return step === 'documents' ? hasDocuments : statesNotEmpty[step](form);
  }

  const checkAccountExist = () =>
    send(
      'account',
      () => fetchData.accountExist(form.benifitphoneNumberValue ?? ''),
      ({ data }) => (data === true ? journey.goTo('existedClient') : leaveStep('phone')),
    );

  return {
    uploads,
    journey,
    errorApiResponse,
    isLoadingForm: pending.has('form'),
    /** An answer decides what comes next. */
    isSending: pending.has('account') || pending.has('request'),
    services: services ?? [],
    idPec,
    isConfirmingPhone,
    confirmPhone: () => setConfirmingPhone(false),
    showSuccessUpdateToast: showSuccessUpdateToast && journey.step === 'recap',
    hideToast: () => setShowSuccessUpdateToast(false),

    closeError() {
      hideError();
      // Without its form there is no request.
      if (!services) leave();
    },
    popToPreviousPage() {
      fireTag(AnalyticsTags.pecExternGoBack);
      leave();
    },
    startPecRequest() {
      if (!journey.isAt('info')) return;
      fireTag(AnalyticsTags.pecExternRequestNow);
      journey.next();
    },

    selectBenifitType(type: BenifitType) {
      journey.onChange('benifitType', type);
      // A check that has found no name to ask for may miss one now.
      const { childName } = stepValidators.service;
      if (journey.inputError.childName !== undefined) journey.passes({ childName });
    },
    isReady,
    /** The names of the documents that are still to be joined, once he has tried to go on. */
    missingDocuments: uploads.slots
      .filter(({ obligatoire, files }) => lacksDocuments && obligatoire === 'O' && !files.length)
      .map(({ motif }) => motif),
    /** The button takes taps. A grey "Continuer", too: they show what is missing. */
    canPress: (step: EditableStep) =>
      isUpdating ? isReady(step) : step !== 'phone' || form.acceptedLegalNotice,
    /** The button was pressed. */
    goOn(step: EditableStep) {
      if (!journey.isAt(step)) return;
      if (!isUpdating) count(stepEvents[step].next);
      if (step === 'documents') setLacksDocuments(!hasDocuments);
      const isRight = step === 'documents' ? hasDocuments : journey.passes(stepValidators[step]);
      if (!isRight) return;
      if (step === 'phone') return checkAccountExist();
      if (isUpdating) count(stepEvents[step].save);
      leaveStep(step);
    },

    /** A pencil of the recap was pressed. */
    update(step: EditableStep) {
      if (!journey.isAt('recap')) return;
      count(stepEvents[step].edit);
      setShowSuccessUpdateToast(false);
      journey.edit(step);
    },
    createOfflinePec() {
      if (!journey.isAt('recap')) return;
      send(
        'request',
        () => {
          fireTag(AnalyticsTags.pecExternValidate);
          return fetchData.createOfflinePec(requestOf(form, uploads.fileIds));
        },
        ({ data }) => {
          setIdPec(data.offlineIdentifier);
          journey.next();
        },
      );
    },
  };
}

export type PecOffline = ReturnType<typeof usePecOffline>;
