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

const image = /\.(jpe?g|png|gif|webp|hei[cf])$/i;

export const openFile: OpenFile = async (uri) => {
  try {
    const file = new File(uri);
    // Android knows no type of files whose name has blanks or accents, or no ending.
    const type = file.type || (image.test(file.name) ? 'image/*' : 'application/pdf');
    await file.preview({ mimeType: type });
    return true;
  } catch {
    return false;
  }
};
