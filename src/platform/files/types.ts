/** What became of a download: only a good answer (status 200) is saved. */
export type Download =
  { isSaved: true; uri: string } | { isSaved: false; status: number; body: string };

/**
 * Saves what an address answers in the app's documents folder, in place of an earlier file of that
 * name. The earlier one stays until the new one is whole.
 */
export type DownloadFile = (
  address: string,
  headers: Record<string, string>,
  name: string,
) => Promise<Download>;

/** Shows a saved or picked file in the system's viewer. Resolves false when nothing can show it. */
export type OpenFile = (uri: string) => Promise<boolean>;
