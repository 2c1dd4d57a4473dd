/*
 * Follows picked files through the cache folder, from the copy that a picker makes to its removal.
 * The camera and the image manipulator are mocked so that each leaves a file in its own folder,
 * and the tests then compare what the cache lists.
 */
import { Directory, File, Paths } from 'expo-file-system';
import { ImageManipulator } from 'expo-image-manipulator';
import * as imagePicker from 'expo-image-picker';
import { pickFiles } from '../pickers';
import { removeAllCopies, removeCopies } from '.';

jest.mock('expo-image-picker');
jest.mock('expo-image-manipulator');

/** A file in the folder that a library of the phone puts its copies into. */
function copyIn(folder: string): string {
  new Directory(Paths.cache, folder).create({ idempotent: true });
  const copy = new File(Paths.cache, folder, 'ordonnance.jpg');
  copy.create({ overwrite: true });
  return copy.uri;
}

/**
 * Looks one level deep: files in the cache itself count, and those directly in its folders. An
 * empty folder adds nothing, so removing the files is enough for an empty list.
 */
const copies = () =>
  Paths.cache.list().flatMap((entry) => (entry instanceof Directory ? entry.list() : entry));

beforeEach(() => {
  const { launchCameraAsync, requestCameraPermissionsAsync } = jest.mocked(imagePicker);
  requestCameraPermissionsAsync.mockResolvedValue({
    granted: true,
  } as imagePicker.CameraPermissionResponse);
  launchCameraAsync.mockImplementation(async () => ({
    canceled: false,
    assets: [{ uri: copyIn('ImagePicker'), width: 1, height: 1 }],
  }));
  const saveAsync = async () => ({ uri: copyIn('ImageManipulator') });
  const picture = { saveAsync, release: () => undefined };
  const manipulation = { renderAsync: async () => picture, release: () => undefined };
  jest.mocked(ImageManipulator.manipulate).mockReturnValue(manipulation as never);
});

test('of a photo only what is sent stays, until it was sent', async () => {
  const photos = await pickFiles('camera', true, new AbortController().signal, jest.fn());
  // One photo has made two files by now. The camera's copy is gone, since `pickFiles` removes it
  // once the smaller JPEG is saved, and only the manipulator's file is left.
  expect(copies().map(({ uri }) => uri)).toEqual(photos.map(({ uri }) => uri));
  removeCopies(photos);
  expect(copies()).toEqual([]);
});

test('the next start removes what a run that was cut off has left', () => {
  for (const folder of ['ImagePicker', 'ImageManipulator', 'DocumentPicker']) copyIn(folder);
  removeAllCopies();
  expect(copies()).toEqual([]);
});
