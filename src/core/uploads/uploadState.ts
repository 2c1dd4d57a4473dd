import type { DocumentSlot, RequestedDocument, UploadFileItem, UploadPopUp } from './records';

export type UploadState = {
  slots: (RequestedDocument & { showDocs: boolean })[];
  /** Of all slots, in the order of picking. */
  files: UploadFileItem[];
  /** A form that needs no document can be sent from the first upload on. */
  hasUploaded: boolean;
  /** The slot for which the member chooses a source. */
  slotToFill: number | null;
  /** The first one shows, the others wait. */
  popUps: UploadPopUp[];
};

export type UploadAction =
  | { type: 'start'; documents: RequestedDocument[] }
  | { type: 'restore'; slots: DocumentSlot[] }
  | { type: 'toggle'; slot: number }
  | { type: 'fill'; slot: number | null }
  | { type: 'add'; file: UploadFileItem }
  | { type: 'progress'; key: string; percentage: number }
  | { type: 'uploaded'; key: string; id: UploadFileItem['id'] }
  | { type: 'deleting' | 'kept' | 'drop'; key: string }
  | { type: 'tell'; popUp: UploadPopUp }
  | { type: 'told' };

export const startOf = (documents: RequestedDocument[]): UploadState => ({
  slots: documents.map((document) => ({ ...document, showDocs: true })),
  files: [],
  hasUploaded: false,
  slotToFill: null,
  popUps: [],
});

export function uploadReducer(state: UploadState, action: UploadAction): UploadState {
  const change = (key: string, changes: Partial<UploadFileItem>) => ({
    ...state,
    files: state.files.map((file) => (file.key === key ? { ...file, ...changes } : file)),
  });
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
      return { ...state, slotToFill: action.slot };
    case 'add':
      return { ...state, files: [...state.files, action.file] };
    case 'progress':
      return change(action.key, { progressValue: action.percentage });
    case 'uploaded':
      return { ...change(action.key, { inProgress: false, id: action.id }), hasUploaded: true };
    case 'deleting':
      return change(action.key, { inProgress: true, progressValue: 100 });
    case 'kept':
      return change(action.key, { inProgress: false });
    case 'drop':
      return { ...state, files: state.files.filter(({ key }) => key !== action.key) };
    case 'tell':
      return { ...state, popUps: withPopUp(state.popUps, action.popUp) };
    case 'told':
      return { ...state, popUps: state.popUps.slice(1) };
  }
}

/** Files of one pick that meet the same fate share a pop-up. */
function withPopUp(popUps: UploadPopUp[], added: UploadPopUp): UploadPopUp[] {
  if (added.operation === 'sizeError') {
    const isThere = popUps.some(
      (one) => one.operation === 'sizeError' && one.limit === added.limit,
    );
    return isThere ? popUps : [...popUps, added];
  }
  if (added.operation === 'fileUploadError') {
    const earlier = popUps.find((one) => one.operation === 'fileUploadError');
    if (!earlier) return [...popUps, added];
    const files = [...earlier.files, ...added.files];
    return popUps.map((one) => (one === earlier ? { ...added, files } : one));
  }
  return [...popUps, added];
}
