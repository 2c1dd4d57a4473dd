/*
 * Fetches the member's certificate and opens the downloaded file, or raises a flag when the server
 * has none. The request goes through the send of the calling screen, and its answer is a string
 * that is either a file path or a three-digit status.
 */
import { useState } from 'react';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import type { Requests } from '../../../core/requests/useRequests';
import { fetchData } from '../../../core/server/fetchData';
import { ApiError } from '../../../core/server/http';
import type { Adherent } from '../../../core/server/records/member';
import { downloadFileDirectly } from '../../../ui/documents/downloadFileDirectly';

/** By then the spinner has gone. */
const openDelay = 100;

/** The servers say so where there is no certificate. */
const isMissing = (answer: string) => answer === '400' || answer === '500';

/** Any other refusal is a failure like those of all calls. */
function pathOf(answer: string): string {
  // Exactly three digits mean a status, anything else is a path. So "404" becomes an ApiError with
  // status 404, while "400" and "500" were already caught by isMissing.
  if (!/^\d{3}$/.test(answer)) return answer;
  const response = { status: Number(answer), data: undefined, headers: {} };
  throw new ApiError(`No certificate: ${answer}`, { response });
}

/** The member's certificate of affiliation. */
export function useCertificate(userInfo: Adherent | null, { send }: Pick<Requests, 'send'>) {
  const [downloadingError, setDownloadingError] = useState(false);
  return {
    downloadingError,
    hideDownloadingError: () => setDownloadingError(false),
    downloadLettreAffiliation() {
      // Without a loaded member nothing is sent and no tag is fired.
      if (!userInfo) return;
      fireTag(AnalyticsTags.downloadMembershipCertif);
      const { adherentNumber, category, contractNumber } = userInfo;
      send(
        'certificate',
        () => fetchData.downloadLettreAffiliation(adherentNumber, category, contractNumber),
        (answer) => {
          // pathOf runs as an argument before the timer is set, so its error is thrown inside this
          // answer handler and not later from the timer.
          if (isMissing(answer)) setDownloadingError(true);
          else setTimeout(downloadFileDirectly, openDelay, pathOf(answer));
        },
      );
    },
  };
}
