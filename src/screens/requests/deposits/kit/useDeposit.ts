import { useState } from 'react';
import type { ScreenProps } from '../../../../core/navigation/navigate';
import type { CsatJourney } from '../../../../core/server/records/surveys';
import type { Uploads } from '../../../../core/uploads/useUploads';
import { useStoredMember } from '../../../../shared/member/useStoredMember';
import { useBenifitChoice } from '../../kit/useBenifitChoice';
import { useJourney } from '../../kit/useJourney';
import { useSending } from '../../kit/useSending';
import { type CheckedForm, type DepositForm, emptyForm, isChecked } from './depositForm';

/** A claim has its recap in a sheet, a quote as a step of its own. */
export type DepositStep = 'benifit' | 'form' | 'documents' | 'recap' | 'success';

/** What the deposit of a claim and that of a quote do alike. */
export function useDeposit<Step extends DepositStep>(
  props: ScreenProps,
  steps: readonly Step[],
  browse: CsatJourney,
  uploads: Uploads,
) {
  const member = useStoredMember();
  const journey = useJourney<Step, DepositForm>(steps, emptyForm, uploads);
  const choice = useBenifitChoice(journey, props.componentId);
  const { sendRequest, ...sending } = useSending(props, browse, journey.next);
  const [isGivingUp, setGivingUp] = useState(false);

  return {
    ...sending,
    member,
    uploads,
    journey,
    choice,

    /** The cross: it asks once there is something to lose. */
    cancel: () => (journey.form.selectedBenifit ? setGivingUp(true) : sending.leave()),
    isGivingUp,
    stay: () => setGivingUp(false),

    /** Sends the request from its step; it answers with the number that the deposit got. */
    sendDeposit(from: Step, request: (form: CheckedForm) => Promise<string>) {
      const { form } = journey;
      if (!journey.isAt(from)) return;
      if (uploads.canSend && isChecked(form)) sendRequest(() => request(form));
    },
  };
}

type AnyDeposit = ReturnType<typeof useDeposit>;

/** What the views of both read. */
export type Deposit = Omit<AnyDeposit, 'journey'> & {
  journey: Pick<AnyDeposit['journey'], 'step' | 'form' | 'inputError' | 'onChange'>;
};
