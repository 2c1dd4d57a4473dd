import type { LocalFile } from '../formFile/types';

export type FileSource = 'camera' | 'gallery' | 'documents';

export type PickedFile = Omit<LocalFile, 'name'> & {
  /** Photos of the gallery have none that says anything. */
  name?: string;
  /** Bytes. */
  size: number;
};

/**
 * Lets the member take one photo, or choose photos or documents (images and PDF, but choosers show
 * other files, too, when they are told to). Photos come small enough to be sent from anywhere, and
 * pictures as JPG or PNG; `signal` stops that work. Resolves with no file when he changes his mind or
 * refuses access. `onUnread` hears of files that he chose and the phone can't read: they don't come.
 */
export type PickFiles = (
  source: FileSource,
  allowsSeveral: boolean,
  signal: AbortSignal,
  onUnread: () => void,
) => Promise<PickedFile[]>;

/** A small JPEG, whatever was picked. */
export type Avatar = {
  uri: string;
  /** The same as a text. */
  base64: string;
  /** The photo's own, if the phone tells it. */
  name?: string;
};

/**
 * Lets the member take or choose a picture of himself. Null when he changes his mind or refuses
 * access; fails when the picture can't be read.
 */
export type PickAvatar = (source: 'camera' | 'gallery') => Promise<Avatar | null>;
