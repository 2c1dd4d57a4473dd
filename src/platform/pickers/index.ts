/*
 * Turns what the phone's camera, gallery and document chooser return into files ready to be sent.
 * `pickFiles` looks up the picker for its source, which passes photos and most other pictures
 * through `shrink` and leaves PDF, JPEG and PNG documents as they are. Each picker's copy lies in
 * the cache, so it is removed as soon as a smaller one replaces it; the caller has to remove the
 * files it gets. `pickAvatar` takes a shorter way and returns the picture as base64, too.
 */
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
import { choosePhotos } from './choosePhotos';
import { becomesJpeg, documentTypes, jpegName } from './documentTypes';
import { largestAvatar, largestPhoto, largestScan } from './largestPhoto';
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

type Photo = { uri: string; mimeType?: string };

async function sendablePhoto(
  { uri, mimeType }: Photo,
  largest: typeof largestPhoto,
  name?: string | null,
) {
  try {
    const saved = await shrink(uri, largest);
    const photo = fileAt(saved.uri, 'image/jpeg', name && jpegName(name));
    // Only once the smaller copy is saved and its size is read: if either step fails, the `catch`
    // still needs the original to send.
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

/** One at a time: a phone's memory does not hold many pictures. */
async function prepare<Asset extends { uri: string }>(
  assets: Asset[] | null,
  signal: AbortSignal,
  prepareOne: (asset: Asset) => PickedFile | Promise<PickedFile>,
): Promise<PickedFile[]> {
  const files: PickedFile[] = [];
  for (const asset of assets ?? []) {
    // An abort doesn't end the loop, because the copies that are still waiting have to be removed.
    // With three photos and an abort during the second, the first two are returned and the third
    // is deleted.
    if (signal.aborted) removeCopies([asset]);
    else files.push(await prepareOne(asset));
  }
  return files;
}

type Pick = (
  allowsSeveral: boolean,
  signal: AbortSignal,
  onUnread: () => void,
) => Promise<PickedFile[]>;

const pickers: Record<FileSource, Pick> = {
  async camera() {
    const assets = await takePhoto();
    return Promise.all(assets.map((asset) => sendablePhoto(asset, largestPhoto, asset.fileName)));
  },

  async gallery(allowsSeveral, signal, onUnread) {
    const photos = await choosePhotos(allowsSeveral, onUnread);
    return prepare(photos, signal, (photo) => sendablePhoto(photo, largestPhoto));
  },

  async documents(multiple, signal) {
    const { assets } = await getDocumentAsync({ type: documentTypes, multiple });
    return prepare(assets, signal, (asset) => {
      // A file without a type counts as a PDF and so goes out unchanged. An `image/heic` becomes a
      // JPEG within 4000 × 4000, while an `image/png` keeps its content and its name.
      const type = asset.mimeType ?? 'application/pdf';
      return becomesJpeg(type)
        ? sendablePhoto(asset, largestScan, asset.name)
        : fileAt(asset.uri, type, asset.name);
    });
  },
};

/**
 * Never rejects on a picker's failure: the caller gets an empty list. `choosePhotos` handles a
 * failing gallery itself, so that the photos read before the failure still come.
 */
export const pickFiles: PickFiles = (source, allowsSeveral, signal, onUnread) =>
  pickers[source](allowsSeveral, signal, onUnread).catch(() => {
    // Nothing comes of the camera when its access is refused.
    if (source !== 'camera') onUnread();
    return [];
  });

export const pickAvatar: PickAvatar = async (source) => {
  const [asset] =
    source === 'camera' ? await takePhoto() : ((await launchImageLibraryAsync()).assets ?? []);
  if (!asset) return null;
  // There is no fallback to the original here, unlike in `sendablePhoto`: a picture that can't be
  // read rejects the promise.
  const { uri, base64 } = await shrink(asset.uri, largestAvatar, true);
  removeCopies([asset]);
  return { uri, base64: base64 ?? '', name: asset.fileName ?? undefined };
};
