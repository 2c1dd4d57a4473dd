import { downloadFile } from '../../platform/files';
import type { Download } from '../../platform/files/types';
import { apiErrorType } from '../errors/apiErrorType';
import { ApiError, refuseWebPage, uncached } from './http';
import { callForMember, isTokenExpiredError } from './requestAPI';
import { untilSilence } from './untilSilence';

type ArrivedFile = Extract<Download, { isFile: true }>;

const parsed = (body: string): unknown => {
  try {
    return JSON.parse(body);
  } catch {
    return body;
  }
};

/** The servers give names with folders, too; none may lead out of the app's own. */
function lastPart(name: string): string {
  const readable = name.replace(/\p{Cc}/gu, '');
  const last = readable.split(/[/\\]/).at(-1) ?? '';
  return ['', '.', '..'].includes(last) ? 'document.pdf' : last;
}

/** Of a name that is longer than phones take, which is 255 bytes, the end says more. */
const shortened = (name: string) =>
  encodeURIComponent(name).replace(/%../g, '_').length > 255 ? [...name].slice(-60).join('') : name;

/** iPhones know by the ending only what a document is, and show none without. */
const withEnding = (name: string, beginning: string) =>
  beginning.startsWith('%PDF') && !/\.pdf$/i.test(name) ? `${name}.pdf` : name;

/** Servers may say that all is well and send a record, or nothing, in place of a document. */
function refuseRecord(beginning: string): void {
  if (/^\s*([[{"]|null\b|$)/.test(beginning)) throw new ApiError('No document came');
}

/** Resolves with the file, or with the status of a refusal that no fresh token mends. */
async function fetchFile(
  address: string,
  token?: string,
  signal?: AbortSignal,
): Promise<ArrivedFile | number> {
  const headers = { Accept: '*/*', Authorization: `Bearer ${token}`, ...uncached };
  const load = (request: AbortSignal, onSign: () => void) =>
    downloadFile(address, headers, request, onSign).catch(() => {
      // The system's own error may hold the address.
      throw new ApiError(apiErrorType.networkError);
    });
  const result = await untilSilence(load, signal);
  if (result.isFile) {
    refuseWebPage(result.beginning);
    refuseRecord(result.beginning);
    return result;
  }
  const { status, body } = result;
  const response = { status, data: parsed(body), headers: {} };
  if (isTokenExpiredError(response)) throw new ApiError('The token has expired', { response });
  return status;
}

const keep = ({ beginning, save }: ArrivedFile, name: string): Promise<string> =>
  save(shortened(withEnding(lastPart(name), beginning))).catch(() => {
    throw new ApiError(apiErrorType.storageError);
  });

/**
 * Saves a document of the logged-in member on this phone and resolves with its place. A failure, or
 * the member's logout, leaves an earlier file of that name as it is.
 */
export async function download(address: string, name: string): Promise<string> {
  const answer = await callForMember((token) => fetchFile(address, token));
  // Without its answer: the page below is still good, and the member stays on it.
  if (typeof answer === 'number') throw new ApiError(`Download refused with ${answer}`);
  return keep(answer, name);
}

/** The same for a document that there may not be: a refusal resolves with its status as a text. */
export async function downloadOrStatus(
  address: string,
  name: string,
  signal?: AbortSignal,
): Promise<string> {
  const answer = await callForMember((token) => fetchFile(address, token, signal));
  return typeof answer === 'number' ? String(answer) : keep(answer, name);
}
