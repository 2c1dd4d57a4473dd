import { translate } from '../i18n/translate';
import { apiErrorType, errorApiIcon } from './apiErrorType';

/** How a failed call is shown to the member. */
export type ErrorApiResponse = {
  title: string | null;
  /** May hold inline tags. */
  message: string | null;
  code: string | null;
  /** Id of a drawing; the server may send one that the app does not have. */
  icon?: string | null;
  showAlert: boolean;
  alertType: 'popupAlert' | 'screenAlert' | 'bottomAlert';
};

/** What a screen holds while there is nothing to show. */
export const noError: ErrorApiResponse = {
  title: null,
  message: null,
  code: null,
  showAlert: false,
  alertType: apiErrorType.bottomAlert,
};

type Failure = {
  message?: unknown;
  code?: unknown;
  response?: { status?: number; data?: unknown };
};

type ErrorBody = {
  message?: unknown;
  code?: unknown;
  error_description?: unknown;
  apierror?: { message?: unknown };
};

const asText = (value: unknown) => (typeof value === 'string' ? value : null);

/** The server's own message: a title, "||" and a text, with the drawing's id inside the code. */
function serverAlert(message: string, code: string): ErrorApiResponse {
  const pieces = message.split('||');
  const [title, text] = pieces.length > 1 ? pieces : ['', message];
  return {
    showAlert: true,
    alertType: apiErrorType.popupAlert,
    code,
    title: title ?? '',
    message: text ?? '',
    icon: code.split('-')[1],
  };
}

/** The first rule that fits decides. */
export function errorAlertOf(error: unknown): ErrorApiResponse {
  const { message, code, response }: Failure = Object(error);
  const body: ErrorBody = Object(response?.data);
  const status = response?.status;
  const shown = { showAlert: true, code: null, title: null, message: null, icon: null };

  if (message === apiErrorType.networkError) {
    return {
      ...shown,
      alertType: apiErrorType.bottomAlert,
      code: apiErrorType.networkErrorCode,
      title: translate('api_error_bottom_cnx_title'),
      message: translate('api_error_bottom_cnx_message'),
    };
  }
  if (message === apiErrorType.storageError) {
    return {
      ...shown,
      alertType: apiErrorType.popupAlert,
      title: translate('api_error_storage_title'),
      message: translate('api_error_storage_message'),
    };
  }
  if (status === 500) {
    return {
      ...shown,
      alertType: apiErrorType.screenAlert,
      code: apiErrorType.serverErrorCode,
    };
  }
  if (body.error_description === apiErrorType.refreshTokenIsExpired) {
    return {
      ...shown,
      alertType: apiErrorType.popupAlert,
      title: translate('expired_session_title'),
      message: translate('expired_session_message'),
      icon: errorApiIcon.tokenExpired,
    };
  }
  if (status === 404 || status === 405) {
    return {
      ...shown,
      alertType: apiErrorType.screenAlert,
      code: apiErrorType.patternErrorCode,
      icon: errorApiIcon.tokenExpired,
    };
  }
  if (code === apiErrorType.timeout) {
    return {
      ...shown,
      alertType: apiErrorType.bottomAlert,
      code: apiErrorType.timeoutErrorCode,
      title: translate('api_error_bottom_timeout_title'),
      message: translate('api_error_bottom_timeout_message'),
      icon: errorApiIcon.tokenExpired,
    };
  }
  if (typeof body.message === 'string' && typeof body.code === 'string') {
    return serverAlert(body.message, body.code);
  }
  return {
    ...shown,
    alertType: apiErrorType.popupAlert,
    title: translate('api_error_title'),
    message: asText(body.apierror?.message) ?? translate('api_error_serveur'),
  };
}

/** Only a new login helps. */
export const isSessionExpired = ({ title }: ErrorApiResponse) =>
  title === translate('expired_session_title');

/** The servers never take so large a file, and say so in their own words. */
export function saysTooLarge(error: unknown): boolean {
  const { response }: Failure = Object(error);
  return response?.status === 413 && errorAlertOf(error).code !== null;
}

/** Hands the alert for a failure of any kind to the screen that will show it. */
export function errorApiHelper(error: unknown, show: (alert: ErrorApiResponse) => void): void {
  show(errorAlertOf(error));
}
