/*
 * Holds the state of a help request over three steps: the first fields, the contact step, and the
 * reference that comes back. `showChannels` goes from 1 to 2 once the first step's rules pass, and
 * `assistanceRequest` goes from 2 to 3 only when an answer has arrived. Along the way each action
 * fires its own analytics tag. The form starts empty, or filled in with a folder when the screen
 * was opened about one.
 */
import { useEffect, useState } from 'react';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import { useForm } from '../../../core/forms/useForm';
import { pop, type ScreenProps } from '../../../core/navigation/navigate';
import { useBackButton } from '../../../core/navigation/useBackButton';
import { useRequests } from '../../../core/requests/useRequests';
import { fetchData } from '../../../core/server/fetchData';
import { ApiError } from '../../../core/server/http';
import type { HelpRequest } from '../../../core/server/records/assistance';
import { satisfaction } from '../../../core/tables/satisfaction';
import { useStoredMember } from '../../../shared/member/useStoredMember';
import { useSurvey } from '../../../shared/survey/useSurvey';
import {
  contactOf,
  emptyForm,
  firstStepRules,
  type HelpForm,
  requestOf,
  step2StatesNotEmpty,
} from './helpRules';

export type HelpSectionProps = ScreenProps<'HelpSection'>;

const objectEvents = {
  INF: AnalyticsTags.helpSectionInformation,
  REC: AnalyticsTags.helpSectionReclamation,
};

/** With a folder, the member most likely wants to know something about it. */
const formAbout = (folderNumber: string | null): HelpForm =>
  folderNumber === null ? emptyForm : { ...emptyForm, folderNumber, object: 'INF' };

/** A member's question or complaint, up to the reference that it gets. */
export function useHelpSection({ componentId, data }: HelpSectionProps) {
  // `data` comes in two shapes: an object names a folder, and a function is a callback for
  // `finish`. With a function or nothing at all this is null, and the form starts from
  // `emptyForm`.
  const folderNumber = typeof data === 'object' ? String(data.folderNumber) : null;
  const { form, inputError, onChange, passes } = useForm(formAbout(folderNumber));
  const { adherent } = useStoredMember();
  const { send, isLoading, errorApiResponse, hideError } = useRequests();
  const { offer, survey } = useSurvey(satisfaction.needHelp);
  const [step, setStep] = useState<1 | 2 | 3>(1);
  const [reference, setReference] = useState('');
  const leave = () => pop(componentId);
  // From any step: only the arrow goes back by one.
  useBackButton(leave);

  // With a folder the object is preset to 'INF' without a call to `selectObject`, so the tag for
  // it is fired here instead.
  const isAboutFolder = folderNumber !== null;
  useEffect(() => {
    if (isAboutFolder) fireTag(objectEvents.INF);
  }, [isAboutFolder]);

  return {
    form,
    inputError,
    onChange,
    contact: contactOf(form, adherent),
    isAboutFolder,
    step,
    reference,
    isLoading,
    errorApiResponse,
    hideError,
    survey,

    selectObject(object: HelpRequest['type']) {
      fireTag(objectEvents[object]);
      onChange('object', object);
    },

    onBackPressed: () => (step === 2 ? setStep(1) : leave()),

    /** "Continuer". */
    showChannels() {
      if (!passes(firstStepRules)) return;
      setStep(2);
      fireTag(AnalyticsTags.helpSectionContinue);
    },

    assistanceRequest() {
      if (!step2StatesNotEmpty(form)) return;
      send(
        'request',
        () => {
          // Thrown before the tag and before `requestOf`, so without a member nothing is tagged as
          // sent and no request is built.
          if (!adherent) throw new ApiError('No member is stored');
          fireTag(AnalyticsTags.helpSectionSend);
          return fetchData.assistanceRequest(requestOf(form, adherent));
        },
        (answer) => {
          // The reference is set together with the step, so step 3 has it to show from its first
          // render.
          setReference(answer.data);
          setStep(3);
          offer(0);
        },
      );
    },

    /** The member has read the reference. */
    finish() {
      fireTag(AnalyticsTags.helpSectionSuccess);
      if (typeof data === 'function') data();
      leave();
    },
  };
}
