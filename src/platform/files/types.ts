/**
 * What an address answered: a file for a good answer (status 200), with its first 100 characters, else the
 * refusal as a text.
 */
export type Download =
  | { isFile: true; beginning: string; save: SaveFile }
  | { isFile: false; status: number; body: string };

/**
 * Loads what an address answers. Fails when the connection does, or at once when `signal` lets go.
 * `onSign` hears that something has arrived.
 */
export type DownloadFile = (
  address: string,
  headers: Record<string, string>,
  signal: AbortSignal,
  onSign: () => void,
) => Promise<Download>;

/**
 * Puts a file that has arrived into the app's documents folder and resolves with its place. An
 * earlier one of that name stays until the new one is whole. Fails when the phone can't hold it.
 */
export type SaveFile = (name: string) => Promise<string>;

/**
 * Shows a saved or picked file in the system's viewer. Resolves false when nothing can show it, else
 * true: on Android only once the member has come back, so that no page should wait for it.
 */
export type OpenFile = (uri: string) => Promise<boolean>;
