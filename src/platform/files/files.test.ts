/*
 * Tests the browser's way with files: which kinds may open in a tab, which are only downloaded,
 * and which type a saved file gets. Creating addresses, opening tabs and clicking links are all
 * replaced, so that the calls can be counted.
 */
import { downloadFile, openFile } from '.';

const address = 'blob:https://exemple.ma/1';

test.each([
  { type: 'application/pdf', tab: 'free', opens: true, downloads: 0 },
  { type: 'image/jpeg', tab: 'free', opens: true, downloads: 0 },
  { type: 'application/pdf', tab: 'blocked', opens: true, downloads: 1 },
  // These could run a script as the app itself.
  { type: 'text/html', tab: 'free', opens: false, downloads: 1 },
  { type: 'image/svg+xml', tab: 'free', opens: false, downloads: 1 },
])('$type with a $tab tab', async ({ type, tab, opens, downloads }) => {
  URL.createObjectURL = () => address;
  // `window.open` gives null when the browser blocks the tab.
  const open = jest.spyOn(window, 'open').mockReturnValue(tab === 'free' ? window : null);
  const click = jest.spyOn(HTMLAnchorElement.prototype, 'click').mockReturnValue();
  expect(await openFile(`data:${type};base64,${btoa('content')}`)).toBe(true);
  // A blocked tab has been tried first, so it counts as opened and downloaded; the kinds that
  // could run a script never get as far as trying.
  expect(open.mock.calls).toEqual(opens ? [[address, '_blank']] : []);
  expect(click).toHaveBeenCalledTimes(downloads);
});

test.each([
  { name: 'decompte.pdf', type: 'application/pdf' },
  { name: 'RECU.PDF', type: 'application/pdf' },
  { name: 'radio.png', type: 'image/png' },
  { name: 'page.html', type: 'application/octet-stream' },
  { name: 'attestation', type: 'application/octet-stream' },
])('what is saved as $name is a file of that kind, whatever the server says', async (file) => {
  // Keeps the Blob that `save` makes, whose type is checked below.
  const create = jest.fn((_content: Blob) => address);
  URL.createObjectURL = create as typeof URL.createObjectURL;
  // The server claims HTML each time, yet the ending decides: "RECU.PDF" is lowercased and becomes
  // a PDF, while a name without a dot matches no known ending.
  const address = `data:text/html;base64,${btoa('<script>')}`;
  const answer = await downloadFile(address, {}, new AbortController().signal, jest.fn());
  if (answer.isFile) await answer.save(file.name);
  expect(create.mock.calls[0]?.[0].type).toBe(file.type);
});

// Loading the address fails, and `openFile` turns that into false instead of a rejection.
test('a file that is gone opens nothing', async () => {
  jest.spyOn(console, 'error').mockReturnValue();
  expect(await openFile('blob:https://exemple.ma/gone')).toBe(false);
});
