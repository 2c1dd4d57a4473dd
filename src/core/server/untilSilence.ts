import { apiErrorType } from '../errors/apiErrorType';
import { ApiError } from './http';

/** Milliseconds without a sign of the servers. */
const patience = 40_000;

/**
 * Runs what may take its time, such as a large file, and stops it when nothing has come for a while
 * or `letGo` says so. `work` calls `onSign` whenever something comes.
 */
export async function untilSilence<Result>(
  work: (signal: AbortSignal, onSign: () => void) => Promise<Result>,
  letGo?: AbortSignal,
): Promise<Result> {
  const request = new AbortController();
  const stop = () => request.abort();
  let silence = setTimeout(stop, patience);
  const onSign = () => {
    clearTimeout(silence);
    silence = setTimeout(stop, patience);
  };
  letGo?.addEventListener('abort', stop);
  if (letGo?.aborted) stop();
  try {
    return await work(request.signal, onSign);
  } catch (error) {
    if (!request.signal.aborted) throw error;
    throw new ApiError('Nothing came for too long', { code: apiErrorType.timeout });
  } finally {
    clearTimeout(silence);
    letGo?.removeEventListener('abort', stop);
  }
}
