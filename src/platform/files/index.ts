import { fetch } from 'expo/fetch';
import { File, Paths } from 'expo-file-system';
import type { DownloadFile, OpenFile } from './types';

let downloads = 0;

export const downloadFile: DownloadFile = async (address, headers, name) => {
  const response = await fetch(address, { headers });
  const { status } = response;
  if (status !== 200) return { isSaved: false, status, body: await response.text() };
  downloads += 1;
  const arriving = new File(Paths.cache, `download-${downloads}`);
  const saved = new File(Paths.document, name);
  await arriving.write(await response.bytes());
  await arriving.move(saved, { overwrite: true });
  return { isSaved: true, uri: saved.uri };
};

export const openFile: OpenFile = async (uri) => {
  try {
    const file = new File(uri);
    // The insurer's documents are PDF files where their name does not tell.
    await file.preview({ mimeType: file.type || 'application/pdf' });
    return true;
  } catch {
    return false;
  }
};
