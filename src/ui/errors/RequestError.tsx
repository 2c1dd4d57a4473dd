import type { Requests } from '../../core/requests/useRequests';
import type { Identified } from '../partIds';
import { ErrorApiModal } from './ErrorApiModal';

type Props = Identified & {
  requests: Pick<Requests, 'errorApiResponse' | 'hideError'>;
  /** The member has seen it: hides the error, and more. */
  callback?: () => void;
};

/** Shows the last failure of a screen's requests, until the member has seen it. */
export const RequestError = ({ requests, callback = requests.hideError, ...ids }: Props) => (
  <ErrorApiModal
    {...ids}
    errorApiResponse={requests.errorApiResponse}
    show={requests.errorApiResponse.showAlert}
    callback={callback}
  />
);
