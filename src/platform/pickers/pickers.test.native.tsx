import { getDocumentAsync } from 'expo-document-picker';
import { Directory, File, Paths } from 'expo-file-system';
import { ImageManipulator } from 'expo-image-manipulator';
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

beforeEach(() => {
  jest.mocked(ImageManipulator.manipulate).mockImplementation((source) => {
    const saveAsync = async () => copy('ImageManipulator', `${new File(String(source)).name}.jpg`);
    const picture = { saveAsync, release: jest.fn() };
    return { renderAsync: async () => picture, release: jest.fn() } as never;
  });
});

test('pictures among the documents go out as JPG or PNG, and others as they are', async () => {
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
  expect(
    (await pickFiles('documents', true, new AbortController().signal)).map(({ name, type }) => [
      name,
      type,
    ]),
  ).toEqual([
    ['IMG_1.jpg', 'image/jpeg'],
    ['web.page.jpg', 'image/jpeg'],
    ['a.JPG', 'image/jpeg'],
    ['b.png', 'image/png'],
    ['c.pdf', 'application/pdf'],
  ]);
});
