import { openFile } from '../../platform/files';

/** Shows a file of this phone in the system's viewer; nothing happens when none can show it. */
export function downloadFileDirectly(uri: string): void {
  openFile(uri);
}
