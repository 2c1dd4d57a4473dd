import { Directory, File, Paths } from 'expo-file-system';
import { type ImagePickerAsset, launchImageLibraryAsync } from 'expo-image-picker';
import { Platform } from 'react-native';

/** What the picker has copied, the oldest first. */
function copies(): File[] {
  const folder = new Directory(Paths.cache, 'ImagePicker');
  const files = folder.exists ? folder.list().filter((entry) => entry instanceof File) : [];
  return files.sort((one, other) => Number(one.modificationTime) - Number(other.modificationTime));
}

/**
 * Lets the member choose photos. The phone's picker copies one after the other, and fails as a whole
 * at one that it can't read, in the cloud for example. Those before it come, and `onUnread` is called.
 */
export async function choosePhotos(
  allowsMultipleSelection: boolean,
  onUnread: () => void,
): Promise<Pick<ImagePickerAsset, 'uri' | 'mimeType'>[]> {
  const earlier = copies().map(({ uri }) => uri);
  try {
    const options = { allowsMultipleSelection, orderedSelection: true };
    return (await launchImageLibraryAsync(options)).assets ?? [];
  } catch {
    onUnread();
    const read = copies().filter(({ uri }) => !earlier.includes(uri));
    // Android has begun a copy of the one that it can't read.
    if (Platform.OS === 'android') read.pop()?.delete();
    return read.map(({ uri }) => ({ uri }));
  }
}
