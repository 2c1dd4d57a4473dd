import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';
import {
  type ImagePickerAsset,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import type { FileSource, PickedFile, PickFiles } from './types';

const compression = { quality: 0.8 };

const fileAt = (uri: string, type: string, name?: string | null): PickedFile => ({
  uri,
  type,
  name: name ?? undefined,
  size: new File(uri).size,
});

const photo = ({ uri, mimeType }: ImagePickerAsset, name?: string | null) =>
  fileAt(uri, mimeType ?? 'image/jpeg', name);

const pickers: Record<FileSource, (allowsSeveral: boolean) => Promise<PickedFile[]>> = {
  async camera() {
    if (!(await requestCameraPermissionsAsync()).granted) return [];
    const { assets } = await launchCameraAsync(compression);
    return (assets ?? []).map((asset) => photo(asset, asset.fileName));
  },

  async gallery(allowsMultipleSelection) {
    const options = { ...compression, allowsMultipleSelection, orderedSelection: true };
    const { assets } = await launchImageLibraryAsync(options);
    return (assets ?? []).map((asset) => photo(asset));
  },

  async documents(multiple) {
    const { assets } = await getDocumentAsync({ type: ['image/*', 'application/pdf'], multiple });
    return (assets ?? []).map(({ uri, mimeType, name }) =>
      fileAt(uri, mimeType ?? 'application/pdf', name),
    );
  },
};

export const pickFiles: PickFiles = (source, allowsSeveral) =>
  pickers[source](allowsSeveral).catch(() => []);
