import dayjs from 'dayjs';
import { removeCopies } from '../../platform/pickedCopies';
import { pickFiles } from '../../platform/pickers';
import { isDocument } from '../../platform/pickers/documentTypes';
import type { FileSource, PickedFile } from '../../platform/pickers/types';
import { convertToKo } from './convertToKo';
import { OperationModalTypes } from './OperationModalTypes';
import type { ProtocolName } from './protocols';
import {
  type DocumentSlot,
  type RequestedDocument,
  type RowAction,
  rowActions,
  type SlotPick,
} from './records';
import { startTransfers } from './startTransfers';
import { itemOf, type Limits, limitReached, popUpOf, uploadedSize } from './uploadRules';
import { type UploadAction, type UploadState, uploadReducer } from './uploadState';

export type UploadOptions = {
  limits: Limits;
  protocol: ProtocolName;
  /** The member can choose several photos or documents at once, unless false. */
  allowsSeveral?: boolean;
  /** What the journey calls a file that came with a name; without one it is named by the time. */
  rename?: (name: string) => string | undefined;
};

/** Milliseconds between two pop-ups, for the first one to fade away. */
const pause = 300;

/** Moves the files of one journey; `show` gets each new state. */
export function startUploads(
  { limits, protocol, allowsSeveral = true, rename = (name) => name }: UploadOptions,
  initialState: UploadState,
  show: (state: UploadState) => void,
) {
  const operationId = dayjs().format('YYYYMMDDhmmss');
  let picking = new AbortController();
  /** Also of removed files, which a journey may take up again. */
  const copies: PickedFile[] = [];
  /** Until the journey's request needs no copy any more. */
  let settling = Promise.resolve();
  let state = initialState;

  const dispatch = (action: UploadAction) => {
    state = uploadReducer(state, action);
    show(state);
  };

  const { send, remove, settle, ...transfers } = startTransfers(
    protocol,
    operationId,
    () => state,
    dispatch,
  );

  function stop() {
    picking.abort();
    transfers.stop();
  }

  /** One after the other, so that each is measured against what the earlier ones left. */
  async function add(files: SlotPick[]) {
    for (const { slot, picked } of files) {
      const size = convertToKo(picked.size);
      const limit = limitReached(state, size, limits);
      if (limit) {
        dispatch({
          type: 'tell',
          popUp: { operation: OperationModalTypes.sizeError, limits: [limit] },
        });
        continue;
      }
      const file = itemOf(state, { slot, picked }, operationId);
      dispatch({ type: 'add', file });
      const mayGoOn = await send(file, picked);
      if (!mayGoOn) return;
    }
  }

  /** Takes the pop-up away that the member has answered. A second tap answers nothing. */
  function answerPopUp() {
    const popUp = popUpOf(state);
    if (popUp) {
      dispatch({ type: 'told' });
      setTimeout(() => dispatch({ type: 'tellNext' }), pause);
    }
    return popUp;
  }

  return {
    /**
     * Names the files of the journey in its final request. Resolves when the servers have those that
     * the member sees and no others.
     */
    async settledOperation(): Promise<string> {
      const settled = settle();
      settling = settled.catch(() => undefined);
      await settled;
      return operationId;
    },

    /** The journey is over, sent or given up: nothing of it goes on, or stays on the phone. */
    end() {
      stop();
      // A request that is on its way may send them once more.
      settling.then(() => removeCopies(copies));
    },

    /** The documents are known now, or others than before: earlier files are named no more. */
    start(documents: RequestedDocument[]) {
      stop();
      dispatch({ type: 'start', documents });
    },

    /**
     * Back to the files that `slots` held when the member began to change them. For requests that
     * name their files: those that were removed meanwhile are still at the servers.
     */
    restore(slots: DocumentSlot[]) {
      stop();
      dispatch({ type: 'restore', slots });
    },

    /** The member gives the journey up: nothing stays at the servers. */
    abandon: transfers.takeAllBack,

    /** Folds or unfolds the rows of a slot. */
    toggle: (slot: number) => dispatch({ type: 'toggle', slot }),

    /** The member wants to add a file: he chooses a source, unless the journey is full. */
    chooseSource(slot: number) {
      // The sheet may still be closing over an earlier pick.
      picking.abort();
      if (uploadedSize(state.files) < limits.total) dispatch({ type: 'fill', slot });
      else
        dispatch({
          type: 'tell',
          popUp: { operation: OperationModalTypes.sizeError, limits: ['total'] },
        });
    },

    /** Also calls off what is being picked. */
    closeSources() {
      picking.abort();
      dispatch({ type: 'fill', slot: null });
    },

    async pickFrom(source: FileSource) {
      const { slotToFill, pickingFrom } = state;
      if (!slotToFill || pickingFrom) return;
      const { slot } = slotToFill;
      picking = new AbortController();
      const { signal } = picking;
      dispatch({ type: 'pick', source });
      let hasUnread = false;
      const files = await pickFiles(source, allowsSeveral, signal, () => {
        hasUnread = true;
      });
      if (signal.aborted) return removeCopies(files);
      copies.push(...files);
      const isOver = files.length > 0 || hasUnread || source === 'documents';
      dispatch(isOver ? { type: 'fill', slot: null } : { type: 'pick', source: null });
      if (hasUnread) {
        dispatch({ type: 'tell', popUp: { operation: OperationModalTypes.readError } });
      }
      const documents = files.filter(({ type }) => isDocument(type));
      if (documents.length < files.length) {
        dispatch({ type: 'tell', popUp: { operation: OperationModalTypes.typeError } });
      }
      const renamed = documents.map((file) => ({ ...file, name: file.name && rename(file.name) }));
      await add(renamed.map((picked) => ({ slot, picked })));
    },

    /** What the cards call: asks whether the file of a row is to go, once. */
    askToRemove(name: string, action: RowAction, slot: number) {
      if (state.popUps.length > 0) return;
      const file = state.files.find((one) => one.name === name && one.MissingDocIndex === slot);
      const operation =
        action === rowActions.delete
          ? OperationModalTypes.delete
          : OperationModalTypes.inProgressDelete;
      if (file) dispatch({ type: 'tell', popUp: { operation, file } });
    },

    closePopUp: () => void answerPopUp(),

    /** Does what the pop-up offers: removes its file, or tries again. */
    async confirmPopUp() {
      const popUp = answerPopUp();
      if (popUp?.operation === OperationModalTypes.fileUploadError) await add(popUp.files);
      else if (popUp && 'file' in popUp) await remove(popUp.file.key);
    },
  };
}
