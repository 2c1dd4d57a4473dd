import { useEffect, useMemo, useState } from 'react';
import type { RequestedDocument } from './records';
import { startUploads, type UploadOptions } from './startUploads';
import { canSend, isMoving, popUpOf, slotsOf, uploadedSize } from './uploadRules';
import { startOf } from './uploadState';

/**
 * The documents of a journey: what the member picks goes to the servers at once. `documents` are
 * those that are known from the start; `start` takes them when they come later.
 */
export function useUploads(options: UploadOptions, documents: RequestedDocument[] = []) {
  const [state, setState] = useState(() => startOf(documents));
  const [actions] = useState(() => startUploads(options, state, setState));
  useEffect(() => actions.end, [actions]);
  const slots = useMemo(() => slotsOf(state), [state]);
  return {
    ...actions,
    limits: options.limits,
    slots,
    totalSize: uploadedSize(state.files),
    hasFiles: state.files.length > 0,
    canSend: canSend(state),
    /** A file is on its way, or being deleted: for requests that need no new file. */
    isMoving: isMoving(state),
    /** For the requests that name each document, in the order of the slots. */
    fileIds: slots.flatMap(({ files }) => files.flatMap((file) => ('id' in file ? file.id : []))),
    slotToFill: state.slotToFill,
    /** Where the member picks files now, until they are ready to be sent. */
    pickingFrom: state.pickingFrom,
    popUp: popUpOf(state),
  };
}

export type Uploads = ReturnType<typeof useUploads>;
