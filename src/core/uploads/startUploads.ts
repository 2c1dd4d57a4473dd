import dayjs from 'dayjs';
import { pickFiles } from '../../platform/pickers';
import type { FileSource, PickedFile } from '../../platform/pickers/types';
import { convertToKo } from './convertToKo';
import { type ProtocolName, protocolOf } from './protocols';
import {
  type DocumentSlot,
  type RequestedDocument,
  type RowAction,
  rowActions,
  type SlotPick,
  type UploadFileItem,
} from './records';
import { itemOf, type Limits, limitReached, uploadedSize } from './uploadRules';
import { type UploadAction, type UploadState, uploadReducer } from './uploadState';

export type Journey = {
  limits: Limits;
  protocol: ProtocolName;
  /** The member can choose several photos or documents at once, unless false. */
  allowsSeveral?: boolean;
  /** What the journey calls a file that came with a name; without one it is named by the time. */
  rename?: (name: string) => string | undefined;
};

/** Moves the files of one journey; `show` gets each new state. */
export function startUploads(
  { limits, protocol, allowsSeveral = true, rename = (name) => name }: Journey,
  initialState: UploadState,
  show: (state: UploadState) => void,
) {
  const operationId = dayjs().format('YYYYMMDDhmmss');
  const { upload, withdraw } = protocolOf(protocol);
  const requests = new Map<string, AbortController>();
  /** Removed when the servers had the whole file, but had not named it yet. */
  const unwanted = new Set<string>();
  /** Picks of an earlier round are for slots that are no longer there. */
  let round = {};
  let isPicking = false;
  let state = initialState;

  const dispatch = (action: UploadAction) => {
    state = uploadReducer(state, action);
    show(state);
  };

  function stop() {
    round = {};
    for (const request of requests.values()) request.abort();
    requests.clear();
  }

  async function send(file: UploadFileItem, picked: PickedFile) {
    const { key, name, MissingDocIndex: index } = file;
    const request = new AbortController();
    requests.set(key, request);
    const code = state.slots[index]?.code;
    const payload = { file: { ...picked, name }, name, index, code, operationId };
    const onProgress = (_index: number, _name: string, percentage: number) =>
      dispatch({ type: 'progress', key, percentage });
    try {
      const id = await upload(payload, onProgress, request.signal);
      if (request.signal.aborted) return;
      dispatch({ type: 'uploaded', key, id });
      if (unwanted.has(key)) await remove(key);
    } catch (error) {
      if (request.signal.aborted) return;
      dispatch({ type: 'drop', key });
      if (unwanted.has(key)) return;
      const files = [{ slot: index, picked, name }];
      dispatch({ type: 'tell', popUp: { operation: 'fileUploadError', files, error } });
    } finally {
      requests.delete(key);
    }
  }

  /** One after the other, so that each is measured against what the earlier ones left. */
  async function add(files: SlotPick[]) {
    const current = round;
    for (const { slot, picked } of files) {
      if (current !== round) return;
      const size = convertToKo(picked.size);
      const limit = limitReached(state, size, limits);
      if (limit) {
        dispatch({ type: 'tell', popUp: { operation: 'sizeError', limit } });
        continue;
      }
      const file = itemOf(state, { slot, picked }, operationId);
      dispatch({ type: 'add', file });
      await send(file, picked);
    }
  }

  async function remove(key: string) {
    const file = state.files.find((one) => one.key === key);
    if (!file) return;
    const { id, inProgress, progressValue } = file;
    if (!withdraw || (id === null && progressValue < 100)) {
      requests.get(key)?.abort();
      dispatch({ type: 'drop', key });
    } else if (id === null) {
      unwanted.add(key);
    } else if (!inProgress) {
      dispatch({ type: 'deleting', key });
      try {
        await withdraw.file(operationId, id);
        dispatch({ type: 'drop', key });
      } catch (error) {
        dispatch({ type: 'kept', key });
        dispatch({ type: 'tell', popUp: { operation: 'fileDeleteError', file, error } });
      }
    }
  }

  return {
    /** Names the journey in its final request. */
    operationId,

    /** Stops everything that is on its way. */
    stop,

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
    abandon() {
      stop();
      if (state.files.length > 0) withdraw?.all(operationId).catch(() => undefined);
    },

    /** Folds or unfolds the rows of a slot. */
    toggle: (slot: number) => dispatch({ type: 'toggle', slot }),

    /** The member wants to add a file: he chooses a source, unless the journey is full. */
    chooseSource(slot: number) {
      if (uploadedSize(state.files) < limits.total) dispatch({ type: 'fill', slot });
      else dispatch({ type: 'tell', popUp: { operation: 'sizeError', limit: 'total' } });
    },

    closeSources: () => dispatch({ type: 'fill', slot: null }),

    async pickFrom(source: FileSource) {
      const slot = state.slotToFill;
      if (slot === null || isPicking) return;
      const current = round;
      isPicking = true;
      const files = await pickFiles(source, allowsSeveral);
      isPicking = false;
      if (current !== round) return;
      if (files.length > 0 || source === 'documents') dispatch({ type: 'fill', slot: null });
      const renamed = files.map((file) => ({ ...file, name: file.name && rename(file.name) }));
      await add(renamed.map((picked) => ({ slot, picked })));
    },

    /** What the cards call: asks whether the file of a row is to go. */
    askToRemove(name: string, action: RowAction, slot: number) {
      const file = state.files.find((one) => one.name === name && one.MissingDocIndex === slot);
      const operation = action === rowActions.delete ? 'deleteModal' : 'inProgressDelete';
      if (file) dispatch({ type: 'tell', popUp: { operation, file } });
    },

    closePopUp: () => dispatch({ type: 'told' }),

    /** Does what the pop-up offers: removes its file, or tries again. */
    async confirmPopUp() {
      const [popUp] = state.popUps;
      dispatch({ type: 'told' });
      if (popUp?.operation === 'fileUploadError') await add(popUp.files);
      else if (popUp && 'file' in popUp) await remove(popUp.file.key);
    },
  };
}
