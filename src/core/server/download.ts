import { downloadFile } from '../../platform/files';
import type { Download } from '../../platform/files/types';
import { apiErrorType } from '../errors/apiErrorType';
import { StorageKeys } from '../storage/StorageKeys';
import { storedValue } from '../storage/storage';
import { ApiError, refuseWebPage } from './http';
import { callForMember, isTokenExpiredError } from './requestAPI';

type ArrivedFile = Extract<Download, { isFile: true }>;

const parsed = (body: string): unknown => {
  try {
    return JSON.parse(body);
  } catch {
    return body;
  }
};

/** The servers give names with folders, too; none may lead out of the app's own. */
function localName(name: string): string {
  const last = name.split(/[/\\]/).at(-1) ?? '';
  return ['', '.', '..'].includes(last) ? 'document.pdf' : last;
}

/** Resolves with the file; any answer but a good one is a failure. */
async function fetchFile(address: string, newToken?: string): Promise<ArrivedFile> {
  const token = newToken ?? (await storedValue<string>(StorageKeys.accessToken));
  const headers = { Accept: '*/*', Authorization: `Bearer ${token}` };
  const result = await downloadFile(address, headers).catch(() => {
    // The system's own error may hold the address.
    throw new ApiError(apiErrorType.networkError);
  });
  if (result.isFile) {
    refuseWebPage(result.beginning);
    return result;
  }
  const { status, body } = result;
  throw new ApiError(`Download refused with ${status}`, {
    response: { status, data: parsed(body), headers: {} },
  });
}

const keep = ({ save }: ArrivedFile, name: string): Promise<string> =>
  save(localName(name)).catch(() => {
    throw new ApiError(apiErrorType.storageError);
  });

/**
 * Saves a document of the logged-in member on this phone and resolves with its place. A failure, or
 * the member's logout, leaves an earlier file of that name as it is.
 */
export const download = async (address: string, name: string): Promise<string> =>
  keep(await callForMember((newToken) => fetchFile(address, newToken)), name);

/** The same for a document that there may not be: a refusal resolves with its status as a text. */
export async function downloadOrStatus(address: string, name: string): Promise<string> {
  const answer = await callForMember((newToken) =>
    fetchFile(address, newToken).catch((error: ApiError) => {
      if (!error.response || isTokenExpiredError(error.response)) throw error;
      return String(error.response.status);
    }),
  );
  return typeof answer === 'string' ? answer : keep(answer, name);
}
