import { useState } from 'react';
import { pop, type ScreenProps } from '../../../core/navigation/navigate';
import { useBackButton } from '../../../core/navigation/useBackButton';
import { useChange } from '../../../core/requests/useChange';
import { useRequests } from '../../../core/requests/useRequests';
import type { CsatJourney } from '../../../core/server/records/surveys';
import { useSurvey } from '../../../shared/survey/useSurvey';

/** How a member's request goes out, which number it gets, and the ways off its screen. */
export function useSending(
  { componentId, refresh }: ScreenProps,
  browse: CsatJourney,
  /** Shows that the request has arrived. */
  next: () => void,
) {
  const leave = () => pop(componentId);
  useBackButton(leave);
  const { send, ...requests } = useRequests();
  const [numeroDeclaration, setNumeroDeclaration] = useState('');
  const changing = useChange(refresh);
  const { finish, survey } = useSurvey(browse, leave);

  return {
    ...requests,
    leave,
    survey,
    /** The member has read that his request has arrived. */
    finish,

    isSending: requests.pending.has('request'),
    /** `request` answers with the number that it got, or with "". */
    sendRequest: (request: () => Promise<string>) =>
      send('request', changing(request), (number) => {
        setNumeroDeclaration(number);
        next();
      }),
    /** Empty where the server gave none. */
    numeroDeclaration,
  };
}
