import { File } from 'expo-file-system';
import { openFile } from '.';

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
