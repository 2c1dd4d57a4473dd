import type { Requests } from '../../core/requests/useRequests';
import { ErrorApiModal } from './ErrorApiModal';

type Props = {
  requests: Pick<Requests, 'errorApiResponse' | 'hideError'>;
  /** The member has seen it: hides the error, and more. */
  callback?: () => void;
  testID?: string;
};

/** Shows the last failure of a screen's requests, until the member has seen it. */
export const RequestError = ({ requests, callback = requests.hideError, testID }: Props) => (
  <ErrorApiModal
    accessibilityLabel={testID}
    errorApiResponse={requests.errorApiResponse}
    show={requests.errorApiResponse.showAlert}
    callback={callback}
  />
);
