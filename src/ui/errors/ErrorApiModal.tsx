import { apiErrorType } from '../../core/errors/apiErrorType';
import type { ErrorApiResponse } from '../../core/errors/errorApiHelper';
import type { Identified } from '../partIds';
import { Bottom } from './Bottom';
import { PopUp, type PopUpButtons } from './PopUp';
import { Screen } from './Screen';

export type ErrorApiModalProps = Identified & {
  /** An empty model while nothing has failed. */
  errorApiResponse: ErrorApiResponse;
  show?: boolean;
  /** The member has seen it: hides the error. */
  callback: () => void;
} & PopUpButtons;

/** Shows a failed call the way that its model asks for. */
export function ErrorApiModal({ errorApiResponse, show = false, ...props }: ErrorApiModalProps) {
  switch (errorApiResponse.alertType) {
    case apiErrorType.popupAlert:
      return <PopUp {...props} show={show} error={errorApiResponse} />;
    case apiErrorType.screenAlert:
      return <Screen {...props} show={show} code={errorApiResponse.code} />;
    default:
      return <Bottom {...props} show={show} error={errorApiResponse} />;
  }
}
