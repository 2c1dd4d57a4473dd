import { useState } from 'react';
import { pop, type ScreenProps } from '../../../core/navigation/navigate';
import { useBackButton } from '../../../core/navigation/useBackButton';
import { useRequests } from '../../../core/requests/useRequests';
import { ApiError } from '../../../core/server/http';
import type { CsatJourney } from '../../../core/server/records/surveys';
import type { Uploads } from '../../../core/uploads/useUploads';
import { useStoredMember } from '../../../shared/member/useStoredMember';
import { useSurvey } from '../../../shared/survey/useSurvey';
import { useBenifitChoice } from '../journey/useBenifitChoice';
import { useJourney } from '../journey/useJourney';
import {
  type CheckedForm,
  type DepositForm,
  emptyForm,
  isChecked,
} from './amcDepositFormValidator';

/** A claim has its recap in a sheet, a quote as a step of its own. */
export type DepositStep = 'benifit' | 'form' | 'documents' | 'recap' | 'success';

/** What the deposit of a claim and that of a quote do alike. */
export function useDeposit<Step extends DepositStep>(
  { componentId, refresh }: ScreenProps,
  steps: readonly Step[],
  browse: CsatJourney,
  uploads: Uploads,
) {
  const leave = () => pop(componentId);
  useBackButton(leave);
  const member = useStoredMember();
  const journey = useJourney<Step, DepositForm>(steps, emptyForm, uploads);
  const choice = useBenifitChoice(journey, componentId);
  const { pending, send, errorApiResponse, hideError } = useRequests();
  const [numeroDeclaration, setNumeroDeclaration] = useState('');
  const [isGivingUp, setGivingUp] = useState(false);
  const { finish, survey } = useSurvey(browse, () => {
    leave();
    refresh?.();
  });

  return {
    leave,
    member,
    uploads,
    journey,
    choice,
    errorApiResponse,
    hideError,
    survey,
    /** The member has read that his deposit has arrived. */
    finish,

    /** The cross: it asks once there is something to lose. */
    cancel: () => (journey.form.selectedBenifit ? setGivingUp(true) : leave()),
    isGivingUp,
    stay: () => setGivingUp(false),

    isSending: pending.has('request'),
    /** Sends the request, which answers with the number that the deposit got. */
    sendDeposit(request: (form: CheckedForm) => Promise<string>) {
      const { form } = journey;
      if (!uploads.canSend || !isChecked(form)) return;
      send(
        'request',
        () => request(form),
        (reference) => {
          if (!reference) throw new ApiError('The deposit got no number');
          setNumeroDeclaration(reference);
          journey.next();
        },
      );
    },
    numeroDeclaration,
  };
}

type AnyDeposit = ReturnType<typeof useDeposit>;

/** What the views of both read. */
export type Deposit = Omit<AnyDeposit, 'journey'> & {
  journey: Pick<AnyDeposit['journey'], 'step' | 'form' | 'inputError' | 'onChange'>;
};
