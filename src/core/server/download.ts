import { downloadFile } from '../../platform/files';
import { apiErrorType } from '../errors/apiErrorType';
import { StorageKeys } from '../storage/StorageKeys';
import { valueForKey } from '../storage/storage';
import { ApiError } from './http';
import { callForMember, isTokenExpiredError } from './requestAPI';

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

async function save(address: string, name: string, newToken?: string): Promise<string> {
  const token = newToken ?? (await valueForKey<string>(StorageKeys.accessToken));
  const headers = { Accept: '*/*', Authorization: `Bearer ${token}` };
  const result = await downloadFile(address, headers, localName(name)).catch(() => {
    // The system's own error may hold the address. The connection is what fails a transfer.
    throw new ApiError(apiErrorType.networkError);
  });
  if (result.isSaved) return result.uri;
  const { status, body } = result;
  throw new ApiError(`Download refused with ${status}`, {
    response: { status, data: parsed(body), headers: {} },
  });
}

/**
 * Saves a document of the logged-in member on this phone and resolves with its place. Any answer
 * but a good one is a failure and leaves an earlier file of that name as it is.
 */
export const download = (address: string, name: string) =>
  callForMember((newToken) => save(address, name, newToken));

/** The same for a document that there may not be: a refusal resolves with its status as a text. */
export const downloadOrStatus = (address: string, name: string) =>
  callForMember((newToken) =>
    save(address, name, newToken).catch((error: ApiError) => {
      if (!error.response || isTokenExpiredError(error.response)) throw error;
      return String(error.response.status);
    }),
  );
