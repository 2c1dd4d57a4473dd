import { Directory, File, Paths } from 'expo-file-system';
import type { RemoveAllCopies, RemoveCopies } from './types';

/** Where the libraries of the pickers put their copies, in the folder for what may be lost. */
const folders = ['ImagePicker', 'ImageManipulator', 'DocumentPicker'];

function remove(copy: File | Directory): void {
  try {
    if (copy.exists) copy.delete();
  } catch {
    // The next start tries again.
  }
}

export const removeCopies: RemoveCopies = (files) => {
  for (const { uri } of files) remove(new File(uri));
};

export const removeAllCopies: RemoveAllCopies = () => {
  for (const folder of folders) remove(new Directory(Paths.cache, folder));
};
