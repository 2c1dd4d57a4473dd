import axios, { AxiosError, type AxiosProgressEvent, isAxiosError } from 'axios';
import { unstored } from '../../platform/httpCache';
import { apiErrorType } from '../errors/apiErrorType';
import { i18n } from '../i18n/i18n';
import { AppConfig } from '../settings/AppConfig';
import { encodeForm, toBase64 } from './encoding';

export type RequestOptions = {
  /** Absolute URL, query included, sent unchanged. */
  urlString: string;
  method: 'get' | 'post' | 'delete';
  data?: object;
  /** Take the stored access token as `token`, when there is one. */
  useBearerToken?: boolean;
  contentType?: string;
  appType?: string;
  /** Also takes the time limit away. */
  onUploadProgress?: (event: AxiosProgressEvent) => void;
  deviceId?: string;
  /** Send the app's own credentials. */
  useAppAuthCredentials?: boolean;
  token?: string;
  /** Stops the request for good. */
  signal?: AbortSignal;
};

export type ApiResponse<Data = unknown> = {
  status: number;
  /** The parsed body when it is JSON, else its text. */
  data: Data;
  headers: object;
};

/** A failed call. It carries neither address nor headers: both hold secrets of the member. */
export class ApiError extends Error {
  readonly response?: ApiResponse;
  readonly code?: string;

  constructor(message: string, details: Pick<ApiError, 'response' | 'code'> = {}) {
    super(message);
    this.name = 'ApiError';
    this.response = details.response;
    this.code = details.code;
  }
}

/** Of the answer that a call failed with, if one came. */
export const statusOf = (error: unknown) =>
  error instanceof ApiError ? error.response?.status : undefined;

/**
 * True when the servers have said no: nothing has changed there. Any other failure leaves that open: a
 * gateway may only have grown tired of waiting.
 */
export const isRefusal = (error: unknown): boolean => {
  const status = statusOf(error) ?? 500;
  return status >= 400 && status < 500 && status !== 408;
};

const formType = 'application/x-www-form-urlencoded';
const timeLimit = 40_000;

/** Answers hold health data: none is reused, and no copy of one stays for the next member. */
export const uncached = { 'Cache-Control': 'no-cache, no-store' };

/** What a firewall or a hotel's network answers in the servers' place, often as if all were well. */
export function refuseWebPage(body: unknown): void {
  if (typeof body === 'string' && /^\s*<(!doctype|html)/i.test(body)) {
    throw new ApiError('A web page came in place of an answer');
  }
}

function authorization(options: RequestOptions): string | undefined {
  if (options.token) return `Bearer ${options.token}`;
  if (options.useAppAuthCredentials) {
    return `Basic ${toBase64(`${AppConfig.app_username}:${AppConfig.app_password}`)}`;
  }
}

/** Sends one request as it is described, once. Screens and services go through `fetchData`. */
export async function sendRequest<Data>(options: RequestOptions): Promise<ApiResponse<Data>> {
  const {
    contentType = 'application/json',
    appType = 'application/json',
    data,
    deviceId,
    onUploadProgress,
  } = options;
  const sentAt = performance.now();
  try {
    const {
      status,
      data: body,
      headers,
    } = await axios.request<Data>({
      ...(options.method === 'get' && unstored),
      method: options.method,
      url: options.urlString,
      headers: {
        Accept: appType,
        'Content-Type': contentType,
        'Accept-Language': i18n.language,
        Authorization: authorization(options),
        DeviceId: deviceId,
        ...uncached,
      },
      data: data && contentType === formType ? encodeForm(data) : data,
      timeout: onUploadProgress ? 0 : timeLimit,
      onUploadProgress,
      signal: options.signal,
    });
    refuseWebPage(body);
    return { status, data: body, headers };
  } catch (error) {
    if (!isAxiosError(error)) throw error;
    const { message, code, response } = error;
    // What a time limit is called depends on how the request was sent: on Android, a lost connection.
    const isTimeUp =
      code === AxiosError.ETIMEDOUT ||
      (code === AxiosError.ERR_NETWORK &&
        !onUploadProgress &&
        performance.now() - sentAt >= timeLimit);
    if (isTimeUp) throw new ApiError('No answer came in time', { code: apiErrorType.timeout });
    throw new ApiError(message, {
      code,
      response: response && {
        status: response.status,
        data: response.data,
        headers: response.headers,
      },
    });
  }
}
