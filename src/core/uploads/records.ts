import type { PickedFile } from '../../platform/pickers/types';
import type { OperationModalType } from './OperationModalTypes';

export type FileId = string | number;

/** What a journey asks the member for. */
export type RequestedDocument = {
  /** Its label. */
  motif: string;
  /** "O": starred, needs a file. "N": may stay empty. Left out: needs a file, without a star. */
  obligatoire?: 'O' | 'N';
  /** Its type, for the servers. */
  code?: string;
};

/** Where a picked file is on its way to the servers. */
export type FileState =
  | { state: 'sending'; percentage: number }
  /** Whole: only their answer tells whether they have it. */
  | { state: 'sent' }
  | { state: 'uploaded' | 'deleting'; id: FileId };

/** A file that the member picked, from then on until it is removed. */
export type UploadFileItem = FileState & {
  /** Its own in the whole journey. */
  key: string;
  /** Its own within its slot. */
  name: string;
  /** MIME type. */
  type: string;
  /** Megabytes with two decimals. */
  size: string;
  /** Day of picking, "DD/MM/YYYY". */
  date: string;
  uri: string;
  /** Position of its slot. */
  MissingDocIndex: number;
  /** Of journeys whose files wait at the servers under its code. */
  operationId?: string;
};

/** A requested document and its files, as the cards show them. */
export type DocumentSlot = RequestedDocument & {
  files: UploadFileItem[];
  /** Megabytes that were uploaded. */
  size: number;
  /** Its rows are unfolded. */
  showDocs: boolean;
  /** It has a row to show. */
  didUpdate: boolean;
};

/** What the cross of a row asks for: an uploaded file goes, or one on its way is cancelled. */
export const rowActions = { delete: 1, cancel: 2 } as const;

export type RowAction = (typeof rowActions)[keyof typeof rowActions];

/** A picked file and the position of the slot that it is for. */
export type SlotPick = { slot: number; picked: PickedFile };

/** A limit that kept a file out: its own, or that of all files together. */
export type SizeLimit = 'file' | 'total';

/** What a pop-up is about. */
export type UploadPopUp =
  | { operation: OperationModalType<'delete'>; file: UploadFileItem }
  | { operation: OperationModalType<'inProgressDelete'>; file: UploadFileItem }
  | { operation: OperationModalType<'fileDeleteError'>; file: UploadFileItem; error: unknown }
  | { operation: OperationModalType<'sizeError'>; limits: SizeLimit[] }
  | { operation: OperationModalType<'typeError'> }
  | { operation: OperationModalType<'readError'> }
  /** They have left their slots, and can be tried again. */
  | {
      operation: OperationModalType<'fileUploadError'>;
      files: (SlotPick & { name: string })[];
      error: unknown;
    };
