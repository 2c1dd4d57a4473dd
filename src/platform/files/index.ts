import { fetch } from 'expo/fetch';
import { File, Paths } from 'expo-file-system';
import { Platform } from 'react-native';
import { openWithOneApp } from './openWithOneApp';
import type { DownloadFile, OpenFile } from './types';

let downloads = 0;

async function save(content: Uint8Array, name: string): Promise<string> {
  downloads += 1;
  const arriving = new File(Paths.cache, `download-${downloads}`);
  // As an address: of a name alone the library leaves what Android takes for none, such as "[".
  const saved = new File(`${Paths.document.uri}${encodeURIComponent(name)}`);
  try {
    await arriving.write(content);
    // Android keeps what still fits on a full phone, and says nothing.
    if (arriving.size !== content.length) throw new Error('No space left');
    await arriving.move(saved, { overwrite: true });
    return saved.uri;
  } catch (error) {
    // Half a file would only make a full phone fuller.
    if (arriving.exists) arriving.delete();
    throw error;
  }
}

async function contentOf({ body }: Response, onSign: () => void): Promise<Uint8Array> {
  const chunks: Uint8Array[] = [];
  const reader = body?.getReader();
  for (let chunk = await reader?.read(); chunk?.value; chunk = await reader?.read()) {
    chunks.push(chunk.value);
    onSign();
  }
  const content = new Uint8Array(chunks.reduce((size, { length }) => size + length, 0));
  let end = 0;
  for (const chunk of chunks) {
    content.set(chunk, end);
    end += chunk.length;
  }
  return content;
}

export const downloadFile: DownloadFile = async (address, headers, signal, onSign) => {
  const response = await fetch(address, { headers, signal });
  const { status } = response;
  if (status !== 200) return { isFile: false, status, body: await response.text() };
  const content = await contentOf(response, onSign);
  const beginning = String.fromCharCode(...content.subarray(0, 100));
  return { isFile: true, beginning, save: (name) => save(content, name) };
};

const image = /\.(jpe?g|png|gif|webp|hei[cf])$/i;

export const openFile: OpenFile = async (uri) => {
  try {
    const file = new File(uri);
    // Android knows no type of files whose name has blanks or accents, or no ending.
    const type = file.type || (image.test(file.name) ? 'image/*' : 'application/pdf');
    if (Platform.OS === 'android') await openWithOneApp(file.contentUri, type);
    else await file.preview({ mimeType: type });
    return true;
  } catch (error) {
    // Members are told nothing: whoever builds the app has to see it.
    if (__DEV__) console.warn(error);
    return false;
  }
};
