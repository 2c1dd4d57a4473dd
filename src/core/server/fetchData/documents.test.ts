import { inspect } from 'node:util';
import { waitFor } from '@testing-library/react';
import type { Disturbance } from '../../../../stand-in/control/disturbances';
import {
  disturb,
  expireTokens,
  hold,
  lastRequest,
  logIn,
  seenRequests,
} from '../../../../tools/jest/standIn';
import { errorAlertOf } from '../../errors/errorApiHelper';
import { endSession } from '../../session/session';
import { StorageKeys } from '../../storage/StorageKeys';
import { valueForKey } from '../../storage/storage';
import { fetchData } from '.';

/** What jsdom lacks of files: the saved ones by their address. */
const saved = new Map<string, Blob>();
/**
 * Only ever grows, so a new file can't get the address of an earlier one and hide that it was
 * replaced.
 */
let savedBefore = 0;
URL.createObjectURL = (blob) => {
  savedBefore += 1;
  const address = `blob:${savedBefore}`;
  saved.set(address, blob as Blob);
  return address;
};
// A revoked file is gone from the map, and open then gives undefined; that is how the tests notice
// a lost file.
URL.revokeObjectURL = (address) => void saved.delete(address);

/**
 * Addresses carry the file name after a #, which the map doesn't know: 'blob:3#1004.pdf' is looked
 * up as 'blob:3'.
 */
const open = (uri: string) => saved.get(uri.split('#')[0]!)?.text();

/**
 * The content travels inside the address as base64. `index` and `name` come back with each report
 * of progress.
 */
const payload = (operationId = '202603110930', content = 'photo', type = 'image/jpeg') => ({
  file: { uri: `data:${type};base64,${btoa(content)}`, type, name: 'photo 1.jpg' },
  name: 'photo 1.jpg',
  index: 2,
  code: 'AUTRE_ADH',
  operationId,
});

const ignore = () => undefined;
/** The title of most failures. */
const other = 'Une erreur est survenue';
/**
 * For toMatchObject: only the status of the failed response counts.
 */
const refusal = (status: number) => ({ response: { status } });

// A new login before each test, because some tests end the session or let tokens expire. The
// member's number is 1004, which later expectations rely on.
beforeEach(() => logIn('0600000004'));

describe('uploads', () => {
  /** jsdom never knows how much there is to send: uploads report this instead. */
  function reportProgress(event: ProgressEventInit): void {
    // Whoever listens for progress is called at once with the given event; listeners for other
    // events are dropped.
    const listen = jest.spyOn(XMLHttpRequestUpload.prototype, 'addEventListener');
    listen.mockImplementation((type, listener) => {
      if (type !== 'progress') return;
      const progress = new ProgressEvent(type, event);
      listener.call(new XMLHttpRequest().upload, progress as Parameters<typeof listener>[0]);
    });
  }

  // Puts the real addEventListener and abort back for the tests that follow.
  afterEach(() => jest.restoreAllMocks());

  // 995 of 1000 is 99.5 percent and is rounded to 100; 1 of 3 gives 33. Without a total there is
  // no percentage, so nothing is reported.
  test.each([
    [{ loaded: 995, total: 1000, lengthComputable: true }, [[2, 'photo 1.jpg', 100]]],
    [{ loaded: 1, total: 3, lengthComputable: true }, [[2, 'photo 1.jpg', 33]]],
    [{ loaded: 1, lengthComputable: false }, []],
  ])('%j is reported as %j', async (event, reports) => {
    // Must come first, as the listener is added while the upload starts.
    reportProgress(event);
    const onProgress = jest.fn();
    await fetchData.uploadAmcFile(payload(), onProgress);
    expect(onProgress.mock.calls).toEqual(reports);
  });

  test('a signal stops a request that is on its way', async () => {
    // Keeps the server from answering, or the upload could be finished before it is stopped.
    hold({ path: 'files/add' });
    const stopped = jest.spyOn(XMLHttpRequest.prototype, 'abort');
    const controller = new AbortController();
    const sent = fetchData.upload(payload(), ignore, controller.signal);
    // Waits until the request has arrived, so that the abort hits one that is really on its way.
    await waitFor(() => expect(seenRequests('files/add')).toHaveLength(1));
    controller.abort();
    await expect(sent).rejects.toMatchObject({ code: 'ERR_CANCELED' });
    expect(stopped).toHaveBeenCalledTimes(1);
  });

  test('a file waits under the code of its journey until it is withdrawn', async () => {
    const { data } = await fetchData.upload(payload(), ignore);
    expect(Object.entries(lastRequest('files/add')?.body ?? {})).toEqual([
      ['file', 'photo 1.jpg'],
      ['operationId', '202603110930_1004'],
      ['documentType', 'AUTRE_ADH'],
    ]);

    // The id comes from the answer to the upload, the journey from the payload. The code gets its
    // member's number, as in '202603110930_1004', inside the operations; callers pass it without.
    await fetchData.deleteUploadedFile(data.id, payload());
    // Deleting again proves the first deletion: a 404 means that the file was gone.
    const again = fetchData.deleteFile('202603110930', data.id);
    await expect(again).rejects.toMatchObject(refusal(404));
    // Dropping all files of a journey that has none left is no failure.
    await fetchData.cancelPecDocsProviding('202603110930');
  });

  test('files of a journey are dropped one by one or all at once', async () => {
    const ids = [];
    for (const content of ['one', 'two', 'three']) {
      ids.push((await fetchData.uploadMissingDocs(payload('1', content), ignore)).data.id);
    }
    // One file goes by its id and the other two with the journey, yet all three must then be
    // unknown to the server.
    await fetchData.deleteFile('1', ids[0]!);
    await fetchData.cancelPecDocsProviding('1');
    for (const id of ids) {
      await expect(fetchData.deleteFile('1', id)).rejects.toMatchObject(refusal(404));
    }
  });

  test('what the app does not let members pick is refused', async () => {
    const text = fetchData.uploadAmcFile(payload('2', 'text', 'text/plain'), ignore);
    await expect(text).rejects.toMatchObject(refusal(415));
  });
});

describe('downloads', () => {
  // Takes the first folder of the given type and status, so no number is fixed here. An empty list
  // makes the test fail at once.
  const numberOf = async (type: 'FACTURE' | 'DEVIS', status: '4' | '5') =>
    (await fetchData.getFolder(type, status, 0, 0, 'All')).data.content[0]!.numeroDeclaration;

  // Each row holds a title, the way to the document and the expected file name. The name goes into
  // a regular expression, hence '\\d+.pdf' where the number isn't known beforehand.
  const downloads: [string, () => Promise<string>, string][] = [
    [
      'document of a prior approval',
      async () => {
        const { numeroDeclaration } = (await fetchData.getPec(0, '2', 'All', 0)).data.content[0]!;
        const { documents } = (await fetchData.getDetail(numeroDeclaration, 'PEC')).data;
        const { numeroDocument, nomDocument } = documents![0]!;
        return fetchData.downloadFile(numeroDocument, nomDocument);
      },
      'ordonnance du médecin.pdf',
    ],
    [
      'certificate',
      async () => {
        const { adherent } = (await fetchData.getUserInfo()).data;
        const { adherentNumber, category, contractNumber } = adherent;
        return fetchData.downloadLettreAffiliation(adherentNumber, category, contractNumber);
      },
      '1004.pdf',
    ],
    [
      'document of a rejected request',
      async () => {
        const { rib } = (await fetchData.getUserInfo()).data.pdhDashboard!;
        const { nomDocument } = (await fetchData.getRejectedFile(rib!.id!)).data;
        // The name comes with folders in front, in both styles of slash; only its last part may
        // remain.
        return fetchData.downloadRejctedFile(rib!.id!, `C:\\scans/${nomDocument}`);
      },
      'attestation RIB.pdf',
    ],
    [
      'document of a claim',
      async () => {
        const number = await numberOf('FACTURE', '5');
        const { documents } = (await fetchData.getDetail(number)).data.dossierMaladie;
        // Picks a scan that is no picture, since every row is checked for the content of a PDF.
        const scan = documents!.find(({ nomDocument }) => !/(png|jpe?g)$/.test(nomDocument!));
        // '..' is no usable name, so the file is called document.pdf.
        return fetchData.downloadAmcFile(number, scan!.id, '..');
      },
      'document.pdf',
    ],
    [
      'letter',
      async () => fetchData.downloadCorrespondenceLetter(await numberOf('DEVIS', '4')),
      '\\d+.pdf',
    ],
    [
      'statement',
      async () => fetchData.downloadDecompte(await numberOf('FACTURE', '5')),
      '\\d+.pdf',
    ],
  ];

  test.each(downloads)('%s', async (_, download, name) => {
    const uri = await download();
    // Decoded first, because names with spaces or accents are escaped in the address.
    expect(decodeURIComponent(uri)).toMatch(new RegExp(`#${name}$`));
    // Checks the beginning and the end, so a file that was cut short fails. The s flag lets the
    // dots run across line breaks.
    expect(await open(uri)).toMatch(/^%PDF-1.4.*Mehdi Tazi.*%%EOF\n$/s);
  });

  test('a number from outside leads to no other address and into no other file', async () => {
    // The slashes and the question mark of '1/../2?' are escaped and stay within one segment of
    // the path. The disturbance answers only there, so a request to another address would not get
    // this body.
    const path = '/dossierMaladies/1%2F..%2F2%3F/decompte$';
    disturb({ path, status: 200, body: '%PDF-1.4' });
    // In the file name each of the characters /../ becomes an underscore, and so does the question
    // mark: 1____2_.pdf.
    expect(decodeURIComponent(await fetchData.downloadDecompte('1/../2?'))).toMatch(
      /#1____2_\.pdf$/,
    );
  });

  test('what a member sent comes back as it was', async () => {
    const { fileId } = (await fetchData.uploadOfflinePecFile(payload('3', 'my quote'), ignore))
      .data;
    const form = {
      numeroAdherent: '1004',
      categorie: 'A1',
      numeroContrat: '77103',
      selectedBenifit: { beneficiaryNumber: '10040' },
      medecin: 'Samira Naciri',
      frais: '100',
    };
    // The deposit names the uploaded file by its id and answers with the number of the new folder,
    // which the download needs together with that id.
    const { data } = await fetchData.depositDevis(form, 'OPTICAL', '01/03/2026', [fileId]);
    expect(await open(await fetchData.downloadAmcFile(data, fileId, 'devis.jpg'))).toBe('my quote');
  });

  test('an expired token is renewed', async () => {
    const number = await numberOf('FACTURE', '5');
    expireTokens('access');
    expect(await open(await fetchData.downloadDecompte(number))).toContain('%PDF');
    // Expired a second time because the certificate goes through downloadOrStatus and not through
    // download; both must renew the token.
    expireTokens('access');
    const certificate = await fetchData.downloadLettreAffiliation('1004', 'A1', 77_103);
    expect(await open(certificate)).toContain('%PDF');
  });

  // Status 200 is not enough: a login page, a record, a list, null or an empty body is no document
  // and must fail like a refusal.
  test.each<[string, Partial<Disturbance>, string]>([
    [
      'the server refuses',
      { status: 400, body: { message: 'Titre||Texte', code: 'ZD-I8' } },
      other,
    ],
    ['there is no such document', { status: 404 }, other],
    ['the server fails', { status: 500 }, other],
    ['the connection breaks', { cut: true }, 'Délai de connexion expiré !'],
    ['a network answers', { status: 200, body: '<html>Wi-Fi: log in</html>' }, other],
    ['an empty record comes', { status: 200, body: {} }, other],
    ['a list comes', { status: 200, body: ' [{"id": 1}]' }, other],
    ['null comes', { status: 200, body: 'null' }, other],
    ['nothing comes', { status: 200, body: '' }, other],
  ])('when %s, the page and the earlier file stay', async (_, disturbance, title) => {
    const number = await numberOf('FACTURE', '5');
    const earlier = await fetchData.downloadDecompte(number);
    // Set only after the earlier file has arrived, since both downloads ask for the same path.
    disturb({ path: `${number}/decompte`, ...disturbance });
    // Turns the failure into a value. Had the download succeeded, this would be a text without a
    // name, and the next check would fail.
    const error = await fetchData.downloadDecompte(number).catch((failure) => failure);
    expect(error.name).toBe('ApiError');
    expect(errorAlertOf(error).title).toBe(title);
    const token = await valueForKey<string>(StorageKeys.accessToken);
    // Even hidden properties, nine levels deep, may not show the token, the folder's number or the
    // host, so the error can be passed on without them.
    expect(inspect(error, { depth: 9, showHidden: true })).not.toMatch(
      new RegExp(`${token}|${number}|localhost`),
    );
    expect(await open(earlier)).toContain('%PDF');
  });

  test('what arrives after the logout replaces nothing of the next member', async () => {
    const number = await numberOf('FACTURE', '5');
    for (const download of [
      () => fetchData.downloadDecompte(number),
      () => fetchData.downloadLettreAffiliation('1004', 'A1', 77_103),
    ]) {
      const earlier = await download();
      // Not awaited: the session has to end while this download is still under way.
      const late = download();
      endSession();
      await expect(late).rejects.toThrow();
      // The late download must neither resolve nor revoke the file that was there before.
      expect(await open(earlier)).toContain('%PDF');
    }
  });

  test('a phone without room is no lost connection', async () => {
    const number = await numberOf('FACTURE', '5');
    // Only the next attempt to save throws. The document has arrived by then, so the alert must
    // speak of saving and not of the connection.
    jest.spyOn(URL, 'createObjectURL').mockImplementationOnce(() => {
      throw new Error('no space left');
    });
    const refused = await fetchData.downloadDecompte(number).catch((error) => error);
    expect(errorAlertOf(refused).title).toBe('Document non enregistré');
  });

  test('a missing certificate is an answer', async () => {
    const download = () => fetchData.downloadLettreAffiliation('1004', 'A1', 77_103);
    const earlier = await download();
    // For a certificate these two statuses resolve as the texts '400' and '500', where other
    // downloads reject.
    for (const status of [400, 500]) {
      disturb({ path: 'certif-affiliation', status });
      expect(await download()).toBe(String(status));
    }
    // A broken connection has no status to give, so it still rejects.
    disturb({ path: 'certif-affiliation', cut: true });
    await expect(download()).rejects.toMatchObject({ name: 'ApiError' });
    // None of the three outcomes may have cost the member the certificate fetched before.
    expect(await open(earlier)).toContain('%PDF');
  });
});
