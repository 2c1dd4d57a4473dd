import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerAsset,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { documentTypes, isDocument } from './documentTypes';
import { largestPhoto } from './largestPhoto';
import type { FileSource, PickedFile, PickFiles } from './types';

const fileAt = (uri: string, type: string, name?: string | null): PickedFile => ({
  uri,
  type,
  name: name ?? undefined,
  size: new File(uri).size,
});

async function smallPhoto({ uri, mimeType }: ImagePickerAsset, name?: string | null) {
  try {
    const manipulation = ImageManipulator.manipulate(uri, largestPhoto);
    const picture = await manipulation.renderAsync();
    const saved = await picture.saveAsync({ compress: 0.8, format: SaveFormat.JPEG });
    // Each holds a whole picture until it is told otherwise.
    manipulation.release();
    picture.release();
    return fileAt(saved.uri, 'image/jpeg', name);
  } catch {
    // Rather large than lost.
    return fileAt(uri, mimeType ?? 'image/jpeg', name);
  }
}

type Pick = (allowsSeveral: boolean, signal: AbortSignal) => Promise<PickedFile[]>;

const pickers: Record<FileSource, Pick> = {
  async camera() {
    if (!(await requestCameraPermissionsAsync()).granted) return [];
    const { assets } = await launchCameraAsync();
    return Promise.all((assets ?? []).map((asset) => smallPhoto(asset, asset.fileName)));
  },

  async gallery(allowsMultipleSelection, signal) {
    const options = { allowsMultipleSelection, orderedSelection: true };
    const { assets } = await launchImageLibraryAsync(options);
    const photos: PickedFile[] = [];
    // One at a time: a phone's memory does not hold many of them.
    for (const asset of assets ?? []) {
      if (signal.aborted) break;
      photos.push(await smallPhoto(asset));
    }
    return photos;
  },

  async documents(multiple) {
    const { assets } = await getDocumentAsync({ type: documentTypes, multiple });
    return (assets ?? [])
      .map(({ uri, mimeType, name }) => fileAt(uri, mimeType ?? 'application/pdf', name))
      .filter(({ type }) => isDocument(type));
  },
};

export const pickFiles: PickFiles = (source, allowsSeveral, signal) =>
  pickers[source](allowsSeveral, signal).catch(() => []);
