import { getDocumentAsync } from 'expo-document-picker';
import {
  type ImagePickerAsset,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import type { FileSource, PickedFile, PickFiles } from './types';

const photoOptions = { quality: 0.8 };

const photo = ({ uri, mimeType, fileSize }: ImagePickerAsset): PickedFile => ({
  uri,
  type: mimeType ?? 'image/jpeg',
  size: fileSize ?? 0,
});

const pickers: Record<FileSource, (allowsSeveral: boolean) => Promise<PickedFile[]>> = {
  async camera() {
    if (!(await requestCameraPermissionsAsync()).granted) return [];
    const { assets } = await launchCameraAsync(photoOptions);
    return (assets ?? []).map((asset) => ({ ...photo(asset), name: asset.fileName ?? undefined }));
  },

  async gallery(allowsMultipleSelection) {
    const options = { ...photoOptions, allowsMultipleSelection, orderedSelection: true };
    const { assets } = await launchImageLibraryAsync(options);
    return (assets ?? []).map(photo);
  },

  async documents(multiple) {
    const { assets } = await getDocumentAsync({ type: ['image/*', 'application/pdf'], multiple });
    return (assets ?? []).map(({ uri, mimeType, name, size }) => ({
      uri,
      type: mimeType ?? 'application/pdf',
      name,
      size: size ?? 0,
    }));
  },
};

export const pickFiles: PickFiles = (source, allowsSeveral) =>
  pickers[source](allowsSeveral).catch(() => []);
