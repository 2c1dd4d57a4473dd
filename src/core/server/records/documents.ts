import type { LocalFile } from '../../../platform/formFile/types';

/** A picked file on its way to the servers, and where its screen shows it. */
export type UploadPayload = {
  file: LocalFile;
  /** The name that the screen lists it under. */
  name: string;
  /** Position of the requested document that it belongs to. */
  index: number;
  /** Type of that document. */
  code?: string;
  /** The bare journey id. */
  operationId?: string;
};
