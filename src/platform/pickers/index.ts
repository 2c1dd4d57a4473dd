import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerAsset,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { removeCopies } from '../pickedCopies';
import { documentTypes } from './documentTypes';
import { largestAvatar, largestPhoto } from './largestPhoto';
import type { FileSource, PickAvatar, PickedFile, PickFiles } from './types';

const fileAt = (uri: string, type: string, name?: string | null): PickedFile => ({
  uri,
  type,
  name: name ?? undefined,
  size: new File(uri).size,
});

/** As JPEG, whatever it was. */
async function shrink(uri: string, largest: typeof largestPhoto, base64 = false) {
  const manipulation = ImageManipulator.manipulate(uri, largest);
  const picture = await manipulation.renderAsync();
  const saved = await picture.saveAsync({ compress: 0.8, format: SaveFormat.JPEG, base64 });
  // Each holds a whole picture until it is told otherwise.
  manipulation.release();
  picture.release();
  return saved;
}

async function smallPhoto({ uri, mimeType }: ImagePickerAsset, name?: string | null) {
  try {
    const saved = await shrink(uri, largestPhoto);
    const photo = fileAt(saved.uri, 'image/jpeg', name);
    removeCopies([{ uri }]);
    return photo;
  } catch {
    // Rather large than lost.
    return fileAt(uri, mimeType ?? 'image/jpeg', name);
  }
}

async function takePhoto(): Promise<ImagePickerAsset[]> {
  if (!(await requestCameraPermissionsAsync()).granted) return [];
  return (await launchCameraAsync()).assets ?? [];
}

type Pick = (allowsSeveral: boolean, signal: AbortSignal) => Promise<PickedFile[]>;

const pickers: Record<FileSource, Pick> = {
  async camera() {
    const assets = await takePhoto();
    return Promise.all(assets.map((asset) => smallPhoto(asset, asset.fileName)));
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
    return (assets ?? []).map(({ uri, mimeType, name }) =>
      fileAt(uri, mimeType ?? 'application/pdf', name),
    );
  },
};

export const pickFiles: PickFiles = (source, allowsSeveral, signal) =>
  pickers[source](allowsSeveral, signal).catch(() => []);

export const pickAvatar: PickAvatar = async (source) => {
  const [asset] =
    source === 'camera' ? await takePhoto() : ((await launchImageLibraryAsync()).assets ?? []);
  if (!asset) return null;
  const { uri, base64 } = await shrink(asset.uri, largestAvatar, true);
  removeCopies([asset]);
  return { uri, base64: base64 ?? '', name: asset.fileName ?? undefined };
};
