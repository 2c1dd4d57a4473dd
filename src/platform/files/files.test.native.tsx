import { fetch } from 'expo/fetch';
import { File } from 'expo-file-system';
import { downloadFile, openFile } from '.';

jest.mock('expo/fetch', () => ({ fetch: jest.fn() }));

const startActivity = jest.fn();
Object.assign(globalThis.expo.modules, { ExpoIntentLauncher: { startActivity } });

test('only the app that the member chooses may read a document', async () => {
  const preview = jest.spyOn(File.prototype, 'preview');
  expect(await openFile('file:///mock/document/decompte.pdf')).toBe(true);
  const [[action, { type, flags }]] = startActivity.mock.calls;
  expect([action, type, flags & 1]).toEqual(['android.intent.action.VIEW', 'application/pdf', 1]);
  expect(preview).not.toHaveBeenCalled();

  startActivity.mockRejectedValue(new Error('No app shows it'));
  expect(await openFile('file:///mock/document/decompte.pdf')).toBe(false);
});

test('a phone saves a document whole, in however many pieces it comes', async () => {
  const pieces = ['%PDF', '-1.4 ', 'fin'].map((text) => new TextEncoder().encode(text));
  const read = async () => ({ value: pieces.shift() });
  const answer = { status: 200, body: { getReader: () => ({ read }) } };
  jest.mocked(fetch).mockResolvedValue(answer as never);
  const onSign = jest.fn();
  const download = await downloadFile('address', {}, new AbortController().signal, onSign);
  expect(onSign).toHaveBeenCalledTimes(3);
  if (!download.isFile) throw new Error('No file');
  expect(download.beginning).toBe('%PDF-1.4 fin');
  expect(await new File(await download.save('a.pdf')).text()).toBe('%PDF-1.4 fin');
});
