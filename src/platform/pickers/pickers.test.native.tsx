/*
 * Runs `pickFiles` with the choosers and the image manipulator mocked, while the code in between
 * does its real work: which files are converted, what they are called and which copies are left.
 * The mocks write files into the folders that the libraries use, because `choosePhotos` finds its
 * photos by listing one of them.
 */
import { getDocumentAsync } from 'expo-document-picker';
import { Directory, File, Paths } from 'expo-file-system';
import { ImageManipulator } from 'expo-image-manipulator';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { pickFiles } from '.';

jest.mock('expo-document-picker');
jest.mock('expo-image-manipulator');
jest.mock('expo-image-picker');

/** A copy that a library of the phone makes. */
function copy(folder: string, name: string, content = name) {
  new Directory(Paths.cache, folder).create({ idempotent: true });
  const file = new File(Paths.cache, folder, name);
  file.writeSync(content);
  return file;
}

const pick = (source: 'gallery' | 'documents', onUnread = jest.fn()) =>
  pickFiles(source, true, new AbortController().signal, onUnread);

beforeEach(() => {
  jest.mocked(ImageManipulator.manipulate).mockImplementation((source) => {
    // Adds `.jpg` to the whole name of the source, so that a result tells which file it was made
    // from and that it went through the manipulator.
    const saveAsync = async () => copy('ImageManipulator', `${new File(String(source)).name}.jpg`);
    const picture = { saveAsync, release: jest.fn() };
    return { renderAsync: async () => picture, release: jest.fn() } as never;
  });
});

test('pictures among the documents go out as JPG or PNG, and others as they are', async () => {
  // The type decides about the conversion, not the ending. `web.page.webp` has two dots to show
  // that only its last part is replaced.
  const chosen = { 'IMG_1.HEIC': 'heic', 'web.page.webp': 'webp', 'a.JPG': 'jpeg', 'b.png': 'png' };
  const pictures = Object.entries(chosen).map(([name, type]) => ({ name, type: `image/${type}` }));
  const files = [...pictures, { name: 'c.pdf', type: 'application/pdf' }];
  jest.mocked(getDocumentAsync).mockResolvedValue({
    assets: files.map(({ name, type }) => ({
      uri: copy('DocumentPicker', name).uri,
      name,
      mimeType: type,
      lastModified: 0,
    })),
    canceled: false,
  });
  expect((await pick('documents')).map(({ name, type }) => [name, type])).toEqual([
    ['IMG_1.jpg', 'image/jpeg'],
    ['web.page.jpg', 'image/jpeg'],
    ['a.JPG', 'image/jpeg'],
    ['b.png', 'image/png'],
    ['c.pdf', 'application/pdf'],
  ]);
  // They are read, not looked at: a scanned page stays whole.
  const largest = jest.mocked(ImageManipulator.manipulate).mock.calls.map(([, bounds]) => bounds);
  // Two calls, for the HEIC and the WebP picture: the JPEG, the PNG and the PDF never reach the
  // manipulator.
  expect(largest).toEqual(Array(2).fill({ maxWidth: 4000, maxHeight: 4000 }));
});

test('a photo that the phone can’t read takes none along that it has read', async () => {
  // Lies there before the picker opens, so `choosePhotos` must neither return it nor delete it.
  copy('ImagePicker', 'earlier.jpeg');
  jest.mocked(launchImageLibraryAsync).mockImplementation(async () => {
    // `half.jpeg` plays the copy that Android has begun when it fails. `choosePhotos` deletes the
    // newest copy only where `Platform.OS` is `android`, so the expected result depends on that
    // platform.
    for (const name of ['1.jpeg', '2.jpeg', 'half.jpeg']) copy('ImagePicker', name);
    throw new Error('The third one lies in the cloud');
  });
  const onUnread = jest.fn();
  const photos = await pick('gallery', onUnread);
  expect(photos.map(({ uri }) => new File(uri).name)).toEqual(['1.jpeg.jpg', '2.jpeg.jpg']);
  expect(onUnread).toHaveBeenCalledTimes(1);
  const left = new Directory(Paths.cache, 'ImagePicker').list().map(({ name }) => name);
  // The copies of the first two photos are gone as well, each removed after its JPEG was saved.
  expect(left).toEqual(['earlier.jpeg']);
});
