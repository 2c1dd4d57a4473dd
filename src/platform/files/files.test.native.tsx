/*
 * Tests opening and saving on a phone, with the network and Android's launcher played by mocks.
 * The launcher remembers whether a viewer is still open, which shows if a second document could
 * follow the first. Downloads are fed in pieces through a made-up reader, and what was saved is
 * read back through `File`.
 */
import { fetch } from 'expo/fetch';
import { File } from 'expo-file-system';
import { downloadFile, openFile } from '.';

jest.mock('expo/fetch', () => ({ fetch: jest.fn() }));

const [mayRead, newTask] = [0x00000001, 0x10000000];
let isAway = false;
/** Knows of one viewer at a time, and never hears of the end of one that has a task of its own. */
const startActivity = jest.fn(async (_action: string, intent: { type: string; flags: number }) => {
  if (isAway) throw new Error('The member is still away');
  // A viewer with a task of its own counts as away for good, so the next start fails. Without that
  // flag the loop below can open its second file.
  isAway = Boolean(intent.flags & newTask);
});
// `requireNativeModule` looks modules up here by name.
Object.assign(globalThis.expo.modules, { ExpoIntentLauncher: { startActivity } });

test('one document after the other opens, and only the app that the member chooses may read it', async () => {
  const preview = jest.spyOn(File.prototype, 'preview');
  for (const name of ['decompte.pdf', 'lettre.pdf']) {
    expect(await openFile(`file:///mock/document/${name}`)).toBe(true);
  }
  expect(startActivity).toHaveBeenCalledWith(
    'android.intent.action.VIEW',
    expect.objectContaining({ type: 'application/pdf', flags: mayRead }),
  );
  expect(preview).not.toHaveBeenCalled();

  // `openFile` warns during development when nothing opens; the test's output stays free of it.
  jest.spyOn(console, 'warn').mockReturnValue();
  startActivity.mockRejectedValue(new Error('No app shows it'));
  expect(await openFile('file:///mock/document/decompte.pdf')).toBe(false);
});

describe('a document that has arrived', () => {
  async function arrived(...texts: string[]) {
    const pieces = texts.map((text) => new TextEncoder().encode(text));
    // Once the pieces are used up, `shift` gives undefined, and a chunk without a value ends the
    // reading.
    const read = async () => ({ value: pieces.shift() });
    const answer = { status: 200, body: { getReader: () => ({ read }) } };
    jest.mocked(fetch).mockResolvedValue(answer as never);
    const onSign = jest.fn();
    const download = await downloadFile('address', {}, new AbortController().signal, onSign);
    // One sign for each piece that arrived.
    expect(onSign).toHaveBeenCalledTimes(texts.length);
    if (!download.isFile) throw new Error('No file');
    return download;
  }

  test('is saved whole, in however many pieces it comes', async () => {
    const { beginning, save } = await arrived('%PDF', '-1.4 ', 'fin');
    expect(beginning).toBe('%PDF-1.4 fin');
    expect(await new File(await save('a.pdf')).text()).toBe('%PDF-1.4 fin');
  });

  test('has an address that Android takes, whatever its name', async () => {
    // Brackets, a bar, a percent sign, "#" and "?" would break an address or change its meaning if
    // they were not encoded.
    const name = 'facture[1] | 50% n°2 #3?.pdf';
    const uri = await (await arrived('%PDF')).save(name);
    expect(uri).toMatch(/^file:\/\/[\w/.%-]+$/);
    // The encoding must not show: decoded, the name is the one that was asked for.
    expect(new File(uri).name).toBe(name);
  });

  test('leaves the earlier copy as it is when the phone holds only half of it', async () => {
    const uri = await (await arrived('%PDF-1.4 ancien')).save('a.pdf');
    // Taken before the spy replaces it; afterwards the mock would call itself.
    const { write } = File.prototype;
    const writeHalf = jest.spyOn(File.prototype, 'write');
    writeHalf.mockImplementation(function (this: File, content) {
      // Eight of the sixteen bytes are written, "%PDF-1.4", without an error. Only the comparison
      // of sizes in `save` notices, and it comes before the move over the earlier copy.
      return write.call(this, content.slice(0, 8));
    });
    await expect((await arrived('%PDF-1.4 nouveau')).save('a.pdf')).rejects.toThrow();
    writeHalf.mockRestore();
    expect(await new File(uri).text()).toBe('%PDF-1.4 ancien');
  });
});
