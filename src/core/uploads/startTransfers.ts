import type { PickedFile } from '../../platform/pickers/types';
import { apiErrorType } from '../errors/apiErrorType';
import { ApiError, isRefusal, statusOf } from '../server/http';
import { untilSilence } from '../server/untilSilence';
import { OperationModalTypes } from './OperationModalTypes';
import { type ProtocolName, protocolOf } from './protocols';
import type { FileId, FileState, UploadFileItem } from './records';
import { progressOf } from './uploadRules';
import type { UploadAction, UploadState } from './uploadState';

/** A file on its way. `goOn` lets the next one of its pick follow. */
type Transfer = { request: AbortController; goOn: () => void };

/** Milliseconds that the journey's request waits for files that were taken back. */
const patience = 40_000;

const ignore = () => undefined;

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
  /** Uploads and deletions that still matter: some are of files that the member took back. */
  const running = new Set<Promise<void>>();
  /** The servers may have other files than the member sees. */
  let isInDoubt = false;
  /** Another one after each stop: what was picked before it is not sent any more. */
  let round = {};

  const find = (key: string) => stateNow().files.find((file) => file.key === key);

  function run(work: Promise<void>): Promise<void> {
    running.add(work);
    return work.finally(() => running.delete(work));
  }

  function payloadOf({ uri, type, name, MissingDocIndex: index }: UploadFileItem) {
    const code = stateNow().slots[index]?.code;
    return { file: { uri, type, name }, name, index, code, operationId };
  }

  /** In doubt all files go before the request does: whether this one has gone is no matter then. */
  async function erase(id: FileId) {
    await withdraw?.file(operationId, id).catch((error) => {
      if (!isInDoubt) throw error;
    });
  }

  async function deliver(file: UploadFileItem, picked: PickedFile, signal: AbortSignal) {
    const { key, name, MissingDocIndex: slot } = file;
    const onProgress = (_slot: number, _name: string, percentage: number) => {
      if (find(key)?.state !== 'sending') return;
      const to: FileState = percentage < 100 ? { state: 'sending', percentage } : { state: 'sent' };
      dispatch({ type: 'move', key, to });
    };
    try {
      const id = await upload(payloadOf(file), onProgress, signal);
      if (find(key)) dispatch({ type: 'move', key, to: { state: 'uploaded', id } });
      else await erase(id);
    } catch (error) {
      if (signal.aborted) return;
      const shown = find(key);
      if (!shown || (shown.state === 'sent' && !isRefusal(error))) isInDoubt = true;
      if (!shown) return;
      dispatch({ type: 'drop', key });
      const files = [{ slot, picked, name }];
      dispatch({
        type: 'tell',
        popUp: { operation: OperationModalTypes.fileUploadError, files, error },
      });
    }
  }

  /** Deletes a file at the servers. The member sees it again when they still have it. */
  async function takeBack(file: UploadFileItem & { id: FileId }) {
    const { key, id } = file;
    dispatch({ type: 'move', key, to: { state: 'deleting', id } });
    try {
      await erase(id);
      dispatch({ type: 'drop', key });
    } catch (error) {
      const shown = find(key);
      if (!shown || !isRefusal(error)) isInDoubt = true;
      if (!shown) return;
      dispatch({ type: 'move', key, to: { state: 'uploaded', id } });
      dispatch({
        type: 'tell',
        popUp: { operation: OperationModalTypes.fileDeleteError, file, error },
      });
    }
  }

  /** Deletes all files, which needs no id, and sends those that the member sees once more. */
  async function startOver() {
    await withdraw?.all(operationId).catch((error) => {
      // An earlier try may have left none.
      if (statusOf(error) !== 404) throw error;
    });
    for (const file of stateNow().files) {
      const id = await untilSilence((signal, onSign) => upload(payloadOf(file), onSign, signal));
      dispatch({ type: 'move', key: file.key, to: { state: 'uploaded', id } });
    }
    isInDoubt = false;
  }

  function stop() {
    round = {};
    for (const [key, { request }] of transfers) if (find(key)) request.abort();
  }

  async function remove(key: string) {
    const file = find(key);
    if (!file) return;
    if (file.state === 'uploaded') return run(takeBack(file));
    const transfer = transfers.get(key);
    if (file.state === 'sending' || !withdraw) {
      transfer?.request.abort();
      // Percentages come up to a third of a second late, in browsers the last one comes now: what had
      // gone by half may be there.
      const last = find(key);
      if (last && progressOf(last) >= 50) isInDoubt = true;
    } else {
      // Whether the servers have it, only their answer tells.
      transfer?.goOn();
    }
    dispatch({ type: 'drop', key });
  }

  return {
    /** Resolves when the file has arrived or its row has gone: false after a stop. */
    async send(file: UploadFileItem, picked: PickedFile): Promise<boolean> {
      const current = round;
      await new Promise<void>((goOn) => {
        const request = new AbortController();
        transfers.set(file.key, { request, goOn });
        run(deliver(file, picked, request.signal)).then(goOn);
      });
      return current === round;
    },

    remove,

    /** Stops everything that is on its way. */
    stop,

    /** Resolves once the servers have the files that the member sees, and no others. */
    async settle() {
      if (running.size > 0) {
        const timeUp = new Promise((_, refuse) => setTimeout(refuse, patience));
        await Promise.race([Promise.all(running), timeUp]).catch(() => {
          for (const { request } of transfers.values()) request.abort();
          running.clear();
          isInDoubt = true;
          throw new ApiError('No word of a removed file', { code: apiErrorType.timeout });
        });
      }
      if (isInDoubt) await startOver();
    },

    /** Leaves nothing at the servers. */
    takeAllBack() {
      const { files } = stateNow();
      for (const { key, state } of files) if (state !== 'uploaded') remove(key);
      stop();
      if (files.length > 0) withdraw?.all(operationId).catch(ignore);
    },
  };
}
