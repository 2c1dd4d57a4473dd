import type { LocalFile } from '../../../platform/formFile/types';
import { download, downloadOrStatus } from '../download';
import type { UploadPayload } from '../records/documents';
import { id, record } from '../shapes';
import { healthUrl } from '../url';
import { asMember, expecting } from './calls';
import { operationCode } from './operationCode';

type Id = string | number;
type OnProgress = (index: number, name: string, percentage: number) => void;

/** Without its id nobody could name a file, or delete it. */
const waitingFile = record<{ id: Id }>({ id });
const sentFile = record<{ fileId: Id }>({ fileId: id });

/** Sends a file with the texts that go with it. `signal` stops it for good. */
const sendForm = (
  urlString: string,
  parts: Record<string, LocalFile | string>,
  { index, name }: UploadPayload,
  onProgress: OnProgress,
  signal?: AbortSignal,
) =>
  asMember.postForm(urlString, parts, {
    signal,
    onUploadProgress: ({ loaded, total }) => {
      if (total) onProgress(index, name, Math.round((loaded * 100) / total));
    },
  });

/** Name of what the insurer writes on a folder. The number may come from a push message. */
const pdfOf = (number: Id) => `${String(number).replace(/[^\w-]/g, '_')}.pdf`;

/** The file waits on the servers under the code of its journey. */
async function upload(
  payload: Required<UploadPayload>,
  onProgress: OnProgress,
  signal?: AbortSignal,
) {
  const parts = {
    file: payload.file,
    operationId: await operationCode(payload.operationId),
    documentType: payload.code,
  };
  const address = healthUrl`zazidoriv/files/add`;
  return expecting(waitingFile, sendForm(address, parts, payload, onProgress, signal));
}

const deleteFile = async (operationId: string, fileId: Id) =>
  asMember.post(healthUrl`zazidoriv/files/delete/${await operationCode(operationId)}/${fileId}`);

/**
 * Documents that members send and withdraw, and those that the insurer has for them: a download
 * resolves with the file's place on this phone.
 */
export const documentOperations = {
  upload,
  uploadMissingDocs: upload,

  /** The final request names the file by its id. */
  uploadAmcFile(payload: UploadPayload, onProgress: OnProgress, signal?: AbortSignal) {
    const parts = { attachment: payload.file };
    const address = healthUrl`zazidoriv/documents`;
    return expecting(sentFile, sendForm(address, parts, payload, onProgress, signal));
  },

  /** The same for a file of a certain type; visitors send theirs with it, too. */
  uploadOfflinePecFile(
    payload: UploadPayload & { code: string },
    onProgress: OnProgress,
    signal?: AbortSignal,
  ) {
    const parts = { attachment: payload.file, documentType: payload.code };
    const address = healthUrl`zazidoriv/documents`;
    return expecting(sentFile, sendForm(address, parts, payload, onProgress, signal));
  },

  deleteFile,
  deleteUploadedFile: (fileId: Id, { operationId }: { operationId: string }) =>
    deleteFile(operationId, fileId),

  /** Drops every file of a journey. */
  cancelPecDocsProviding: (operationId: string) => deleteFile(operationId, 'all'),

  downloadFile: (documentNumber: Id, name: string) =>
    download(healthUrl`zazidoriv/pec/${name}/${documentNumber}/download`, name),

  /** "400" and "500" in place of the file: there is no certificate. */
  downloadLettreAffiliation: (
    memberNumber: Id,
    category: Id,
    contractNumber: Id,
    signal?: AbortSignal,
  ) =>
    downloadOrStatus(
      healthUrl`zazidoriv/dossierMaladies/${category}/${contractNumber}/certif-affiliation`,
      `${memberNumber}.pdf`,
      signal,
    ),

  downloadRejctedFile: (requestId: Id, name: string) =>
    download(healthUrl`zazidoriv/rib/${requestId}/download`, name),

  downloadAmcFile: (declarationNumber: Id, documentId: Id, name: string) =>
    download(healthUrl`zazidoriv/documents/${declarationNumber}/${documentId}`, name),

  downloadCorrespondenceLetter: (number: Id) =>
    download(healthUrl`zazidoriv/dossierMaladies/${number}/correspondance-letter`, pdfOf(number)),

  downloadDecompte: (number: Id) =>
    download(healthUrl`zazidoriv/dossierMaladies/${number}/decompte`, pdfOf(number)),
};
