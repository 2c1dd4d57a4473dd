/*
 * Holds the state and the actions of the page that withdraws a prior approval. The form starts
 * empty, and its changes go through `onChange` or `acceptConditions`. `cancelPec` builds the motif
 * from it and sends it with the number of the declaration; success then sets `success`. The back
 * button and the "x" share one way out, which is also handed to the survey.
 */
import { useEffect, useState } from 'react';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import { useForm } from '../../../core/forms/useForm';
import { pop, type ScreenProps } from '../../../core/navigation/navigate';
import { useBackButton } from '../../../core/navigation/useBackButton';
import { useChange } from '../../../core/requests/useChange';
import { useRequests } from '../../../core/requests/useRequests';
import { fetchData } from '../../../core/server/fetchData';
import type { Sex } from '../../../core/server/records/member';
import type { PecDetail } from '../../../core/server/records/pec';
import { satisfaction } from '../../../core/tables/satisfaction';
import { getBeneficiarySexe } from '../../../shared/member/beneficiarySexe';
import { useStoredMember } from '../../../shared/member/useStoredMember';
import { useSurvey } from '../../../shared/survey/useSurvey';
import { type Condition, emptyForm, motifOf } from './cancelRules';

/** `refresh` belongs to the list below the prior approval's page. */
export type CancelPecProps = ScreenProps<'CancelPecScreen'>;

/** Withdraws a prior approval. */
export function useCancelPec(element: PecDetail, props: CancelPecProps) {
  const { form, onChange } = useForm(emptyForm);
  const { send, isLoading, errorApiResponse, hideError } = useRequests();
  const { avatar } = useStoredMember();
  // Undefined until the lookup below has resolved.
  const [beneficiarySexe, setBeneficiarySexe] = useState<Sex | null>();
  const [success, setSuccess] = useState(false);
  const changing = useChange(props.refresh);

  // Runs again for another `element` object, even one with equal contents. `void` drops the
  // promise, as React takes what an effect returns for its cleanup.
  useEffect(() => void getBeneficiarySexe(element).then(setBeneficiarySexe), [element]);

  const leave = () => pop(props.componentId);
  useBackButton(leave);
  const { finish, survey } = useSurvey(satisfaction.cancelPec, leave);

  return {
    /** What the phone knows of the beneficiary. */
    patient: { avatar, beneficiarySexe },
    form,
    onChange,
    // Works as a toggle. With only the first condition accepted, choosing it again leaves an empty
    // list, while choosing the second gives both.
    acceptConditions(condition: Condition) {
      const { accepted } = form;
      // A shorter list means that the condition was there, so no separate lookup is needed.
      const others = accepted.filter((one) => one !== condition);
      onChange('accepted', others.length < accepted.length ? others : [...accepted, condition]);
    },
    isLoading,
    errorApiResponse,
    hideError,
    success,
    survey,
    /** The "x", at any time. */
    cancelPage: leave,
    /** The member has read what becomes of his cancellation. */
    finish,

    cancelPec() {
      send(
        'cancellation',
        changing(() => {
          fireTag(AnalyticsTags.pecCancellationConfirm);
          const { numeroDeclaration } = element;
          // The motif is written out in the member's language here, at sending; the form itself
          // keeps only the key.
          return fetchData.cancelPec({ motif: motifOf(form), numeroDeclaration });
        }),
        () => setSuccess(true),
      );
    },
  };
}
