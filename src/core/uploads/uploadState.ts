import type { FileSource } from '../../platform/pickers/types';
import { OperationModalTypes } from './OperationModalTypes';
import type {
  DocumentSlot,
  FileState,
  RequestedDocument,
  UploadFileItem,
  UploadPopUp,
} from './records';

export type UploadState = {
  slots: (RequestedDocument & { showDocs: boolean })[];
  /** Of all slots, in the order of picking. */
  files: UploadFileItem[];
  /** A form that needs no document can be sent from the first upload on. */
  hasUploaded: boolean;
  /** For which slot the member chooses a source: another object each time that he asks. */
  slotToFill: { slot: number } | null;
  /** The chosen source, until its files are ready to be sent. */
  pickingFrom: FileSource | null;
  /** The first one shows, the others wait. */
  popUps: UploadPopUp[];
  /** The last one is still fading away. */
  isBetweenPopUps: boolean;
};

export type UploadAction =
  | { type: 'start'; documents: RequestedDocument[] }
  | { type: 'restore'; slots: DocumentSlot[] }
  | { type: 'toggle'; slot: number }
  | { type: 'fill'; slot: number | null }
  | { type: 'pick'; source: FileSource | null }
  | { type: 'add'; file: UploadFileItem }
  | { type: 'move'; key: string; to: FileState }
  | { type: 'drop'; key: string }
  | { type: 'tell'; popUp: UploadPopUp }
  | { type: 'told' | 'tellNext' };

export const startOf = (documents: RequestedDocument[]): UploadState => ({
  slots: documents.map((document) => ({ ...document, showDocs: true })),
  files: [],
  hasUploaded: false,
  slotToFill: null,
  pickingFrom: null,
  popUps: [],
  isBetweenPopUps: false,
});

export function uploadReducer(state: UploadState, action: UploadAction): UploadState {
  switch (action.type) {
    case 'start':
      return startOf(action.documents);
    case 'restore':
      return { ...state, files: action.slots.flatMap(({ files }) => files) };
    case 'toggle':
      return {
        ...state,
        slots: state.slots.map((slot, position) =>
          position === action.slot ? { ...slot, showDocs: !slot.showDocs } : slot,
        ),
      };
    case 'fill':
      return {
        ...state,
        slotToFill: action.slot === null ? null : { slot: action.slot },
        pickingFrom: null,
      };
    case 'pick':
      return { ...state, pickingFrom: action.source };
    case 'add':
      return { ...state, files: [...state.files, action.file] };
    case 'move':
      return {
        ...state,
        files: state.files.map((file) =>
          file.key === action.key ? { ...file, ...action.to } : file,
        ),
        hasUploaded: state.hasUploaded || action.to.state === 'uploaded',
      };
    case 'drop':
      return { ...state, files: state.files.filter(({ key }) => key !== action.key) };
    case 'tell':
      return { ...state, popUps: withPopUp(state.popUps, action.popUp) };
    case 'told':
      return { ...state, popUps: state.popUps.slice(1), isBetweenPopUps: true };
    case 'tellNext':
      return { ...state, isBetweenPopUps: false };
  }
}

/** Files that meet the same fate share a pop-up: a second one would look like one that won't close. */
function withPopUp(popUps: UploadPopUp[], added: UploadPopUp): UploadPopUp[] {
  const joined = popUps.map((one) => join(one, added) ?? one);
  return joined.some((one, position) => one !== popUps[position]) ? joined : [...popUps, added];
}

function join(earlier: UploadPopUp, added: UploadPopUp): UploadPopUp | null {
  if (
    earlier.operation === OperationModalTypes.sizeError &&
    added.operation === OperationModalTypes.sizeError
  ) {
    return { ...added, limits: [...new Set([...earlier.limits, ...added.limits])] };
  }
  if (
    earlier.operation === OperationModalTypes.fileUploadError &&
    added.operation === OperationModalTypes.fileUploadError
  ) {
    return { ...added, files: [...earlier.files, ...added.files] };
  }
  return null;
}
