import type { PickedFile } from '../../platform/pickers/types';
import { type ProtocolName, protocolOf } from './protocols';
import type { UploadFileItem } from './records';
import type { UploadAction, UploadState } from './uploadState';

/** A file on its way. `goOn` lets the next one of its pick follow. */
type Transfer = { request: AbortController; goOn: () => void };

/** Milliseconds that a removed file may hold the journey's request back, on a line that stalls. */
const patience = 10_000;

/** Takes the files of one journey to the servers, and back. */
export function startTransfers(
  protocol: ProtocolName,
  operationId: string,
  stateNow: () => UploadState,
  dispatch: (action: UploadAction) => void,
) {
  const { upload, withdraw } = protocolOf(protocol);
  /** By the keys of their files. */
  const transfers = new Map<string, Transfer>();
  /** Another one after each stop: what became of earlier files concerns nobody then. */
  let round = {};

  const isListed = (key: string) => stateNow().files.some((file) => file.key === key);

  async function deliver(file: UploadFileItem, picked: PickedFile, signal: AbortSignal) {
    const { key, name, MissingDocIndex: index } = file;
    const current = round;
    const code = stateNow().slots[index]?.code;
    const payload = { file: { ...picked, name }, name, index, code, operationId };
    const onProgress = (_index: number, _name: string, percentage: number) =>
      dispatch({ type: 'progress', key, percentage });
    try {
      const id = await upload(payload, onProgress, signal);
      if (signal.aborted) return;
      if (isListed(key)) {
        dispatch({ type: 'uploaded', key, id });
      } else {
        dispatch({ type: 'hide', key });
        await takeBack({ ...file, id }, current);
      }
    } catch (error) {
      const isMissed = isListed(key) && !signal.aborted;
      dispatch({ type: 'drop', key });
      if (!isMissed) return;
      const files = [{ slot: index, picked, name }];
      dispatch({ type: 'tell', popUp: { operation: 'fileUploadError', files, error } });
    }
  }

  /** Deletes a file at the servers. The member sees it again when they still have it. */
  async function takeBack(file: UploadFileItem, current: object) {
    const { key, id } = file;
    try {
      if (id !== null) await withdraw?.file(operationId, id);
      dispatch({ type: 'drop', key });
    } catch (error) {
      if (current !== round) return;
      dispatch({ type: 'keep', file });
      dispatch({ type: 'tell', popUp: { operation: 'fileDeleteError', file, error } });
    }
  }

  function stop() {
    round = {};
    for (const { request } of transfers.values()) request.abort();
  }

  async function remove(key: string) {
    const file = stateNow().files.find((one) => one.key === key);
    if (!file) return;
    const transfer = transfers.get(key);
    if (!withdraw || (file.id === null && file.progressValue < 100)) {
      transfer?.request.abort();
      dispatch({ type: 'drop', key });
    } else if (file.inProgress) {
      // The servers may have it whole: only their answer tells, and nothing stops it any more.
      transfers.delete(key);
      transfer?.goOn();
      dispatch({ type: 'hide', key });
      if (file.id === null) setTimeout(() => dispatch({ type: 'forget', key }), patience);
    } else {
      dispatch({ type: 'deleting', key });
      await takeBack(file, round);
    }
  }

  return {
    /** Resolves when the file has arrived or its row has gone: false after a stop. */
    async send(file: UploadFileItem, picked: PickedFile): Promise<boolean> {
      const current = round;
      await new Promise<void>((goOn) => {
        const request = new AbortController();
        transfers.set(file.key, { request, goOn });
        deliver(file, picked, request.signal).then(goOn);
      });
      transfers.delete(file.key);
      return current === round;
    },

    remove,

    /** Stops everything that is on its way. */
    stop,

    /** Leaves nothing at the servers. */
    takeAllBack() {
      const { files } = stateNow();
      for (const { key, inProgress } of files) if (inProgress) remove(key);
      stop();
      if (files.length > 0) withdraw?.all(operationId).catch(() => undefined);
    },
  };
}
