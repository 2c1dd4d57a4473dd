import dayjs from 'dayjs';
import type { PickedFile } from '../../platform/pickers/types';
import { dateToString } from '../tables/dates';
import { convertToKo } from './convertToKo';
import type { DocumentSlot, SizeLimit, SlotPick, UploadFileItem, UploadPopUp } from './records';
import type { UploadState } from './uploadState';

export type Limits = {
  /** Megabytes of all files: when they are reached, nothing more can be picked. */
  total: number;
  /** Megabytes of one file. With it, a file that would fill the total is refused as well. */
  file?: number;
};

/** Adds megabytes up in hundredths, since fractions don't add up exactly. */
const sumOfSizes = (sizes: (string | number)[]) =>
  sizes.reduce<number>((sum, size) => sum + Math.round(Number(size) * 100), 0) / 100;

/** What the bar of a file that is being uploaded or deleted shows. */
export const progressOf = (file: UploadFileItem) =>
  file.state === 'sending' ? file.percentage : 100;

/** Only what the servers have counts. */
export const uploadedSize = (files: UploadFileItem[]) =>
  sumOfSizes(files.filter((file) => 'id' in file).map(({ size }) => size));

export const slotsOf = ({ slots, files }: UploadState): DocumentSlot[] =>
  slots.map((slot, position) => {
    const own = files.filter(({ MissingDocIndex }) => MissingDocIndex === position);
    return { ...slot, files: own, size: uploadedSize(own), didUpdate: own.length > 0 };
  });

export const isMoving = ({ files }: UploadState) => files.some(({ state }) => state !== 'uploaded');

/** Whether the journey's request can be sent: each needed document is there, nothing is moving. */
export const canSend = (state: UploadState) =>
  state.hasUploaded &&
  !isMoving(state) &&
  state.slots.every(
    ({ obligatoire }, position) =>
      obligatoire === 'N' || state.files.some((file) => file.MissingDocIndex === position),
  );

/** The pop-up that the member sees. */
export const popUpOf = ({ popUps, isBetweenPopUps }: UploadState): UploadPopUp | undefined =>
  isBetweenPopUps ? undefined : popUps[0];

/** The limit that keeps a file from being added. */
export function limitReached(
  { files }: UploadState,
  size: string,
  limits: Limits,
): SizeLimit | null {
  if (limits.file === undefined) return null;
  if (Number(size) >= limits.file) return 'file';
  return sumOfSizes([uploadedSize(files), size]) >= limits.total ? 'total' : null;
}

/** For photos without a name of their own. */
export const timedName = (ending: string) => `file${dayjs().format('DDhmmss')}.${ending}`;

function nameOf({ name, uri, type }: PickedFile): string {
  const ending = uri.match(/\.(\w+)$/)?.[1] ?? type.replace(/^.*\//, '');
  return name || timedName(ending);
}

/** Rows tell their files by name: a second "a.pdf" of a slot becomes "a (2).pdf". */
function distinctName(files: UploadFileItem[], name: string): string {
  const [, stem, ending] = name.match(/^(.+?)(\.[^.]*)?$/s) ?? [];
  let distinct = name;
  for (let count = 2; files.some((file) => file.name === distinct); count += 1) {
    distinct = `${stem} (${count})${ending ?? ''}`;
  }
  return distinct;
}

let items = 0;

/** The row of a file that is about to be uploaded. */
export function itemOf(
  { files }: UploadState,
  { slot, picked }: SlotPick,
  operationId: string,
): UploadFileItem {
  items += 1;
  const neighbours = files.filter(({ MissingDocIndex }) => MissingDocIndex === slot);
  return {
    key: String(items),
    name: distinctName(neighbours, nameOf(picked)),
    type: picked.type,
    size: convertToKo(picked.size),
    date: dateToString(new Date()),
    uri: picked.uri,
    state: 'sending',
    percentage: 0,
    MissingDocIndex: slot,
    operationId,
  };
}
