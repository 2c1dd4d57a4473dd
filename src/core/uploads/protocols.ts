import { fetchData } from '../server/fetchData';
import type { UploadPayload } from '../server/records/documents';
import type { FileId } from './records';

type Payload = UploadPayload & { operationId: string };

type Protocol = {
  upload: (
    payload: Payload,
    onProgress: (index: number, name: string, percentage: number) => void,
    signal?: AbortSignal,
  ) => Promise<FileId>;
  /** Where the request takes whatever waits under its code, a removed file must not wait there. */
  withdraw?: {
    file: (operationId: string, id: FileId) => Promise<unknown>;
    all: (operationId: string) => Promise<unknown>;
  };
};

/** For documents whose type the insurer did not ask for by a code. */
const otherDocument = 'AUTRE_ADH';

/** How the request at the end of a journey gets its files. */
export const protocols = {
  /** They wait under the journey's operation code, which the request names. */
  operationCode: {
    async upload({ code = otherDocument, ...payload }, onProgress, signal) {
      const { data } = await fetchData.upload({ ...payload, code }, onProgress, signal);
      return data.id;
    },
    withdraw: { file: fetchData.deleteFile, all: fetchData.cancelPecDocsProviding },
  },

  /** The same for what the insurer finds missing in a request that he has. */
  missingDocs: {
    async upload(payload, onProgress, signal) {
      const file = { ...payload, code: otherDocument };
      const { data } = await fetchData.uploadMissingDocs(file, onProgress, signal);
      return data.id;
    },
    withdraw: {
      file: (operationId, id) => fetchData.deleteUploadedFile(id, { operationId }),
      all: fetchData.cancelPecDocsProviding,
    },
  },

  /** The request names each file by its id; the others are of no consequence. */
  documentIds: {
    async upload({ code, ...payload }, onProgress, signal) {
      const { data } = await (code === undefined
        ? fetchData.uploadAmcFile(payload, onProgress, signal)
        : fetchData.uploadOfflinePecFile({ ...payload, code }, onProgress, signal));
      return data.fileId;
    },
  },
} satisfies Record<string, Protocol>;

export type ProtocolName = keyof typeof protocols;

export const protocolOf = (name: ProtocolName): Protocol => protocols[name];
