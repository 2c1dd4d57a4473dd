import { useRef, useState } from 'react';
import { AnalyticsTags } from '../../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../../core/analytics/fireTag';
import type { Requests } from '../../../../core/requests/useRequests';
import { fetchData } from '../../../../core/server/fetchData';
import { ApiError } from '../../../../core/server/http';
import type { Adherent } from '../../../../core/server/records/member';
import { downloadFileDirectly } from '../../../../ui/documents/downloadFileDirectly';

/** By then the spinner has gone. */
const openDelay = 100;

/** The servers say so where there is no certificate. */
const isMissing = (answer: string) => answer === '400' || answer === '500';

/** Any other refusal is a failure like those of all downloads. */
function pathOf(answer: string): string {
  if (/^\d{3}$/.test(answer)) throw new ApiError(`No certificate: ${answer}`);
  return answer;
}

/** The member's certificate of affiliation. */
export function useCertificate(
  userInfo: Adherent | null,
  { send, pending }: Pick<Requests, 'send' | 'pending'>,
) {
  const [downloadingError, setDownloadingError] = useState(false);
  const download = useRef(new AbortController());
  return {
    /** Present while the home waits for it: the member wants to go on without. */
    letGo: pending.has('certificate') ? () => download.current.abort() : undefined,
    downloadingError,
    hideDownloadingError: () => setDownloadingError(false),
    downloadLettreAffiliation() {
      if (!userInfo) return;
      fireTag(AnalyticsTags.downloadMembershipCertif);
      const { adherentNumber, category, contractNumber } = userInfo;
      send(
        'certificate',
        () => {
          download.current = new AbortController();
          const { signal } = download.current;
          return fetchData.downloadLettreAffiliation(
            adherentNumber,
            category,
            contractNumber,
            signal,
          );
        },
        (answer) => {
          if (isMissing(answer)) setDownloadingError(true);
          else setTimeout(downloadFileDirectly, openDelay, pathOf(answer));
        },
        (_, alert) => {
          if (!download.current.signal.aborted) alert();
        },
      );
    },
  };
}
