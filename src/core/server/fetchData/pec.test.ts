/*
 * Follows prior approvals, first for a visitor without an account and then for members who list,
 * request, cancel and complete them. Documents are uploaded before the request that needs them: a
 * visitor's request names their ids, a member's shares an operation code with them. Changes are
 * checked by loading the list, the detail or the home record again.
 */
import dayjs from 'dayjs';
import { lastRequest, logIn, seenRequests } from '../../../../tools/jest/standIn';
import { StorageKeys } from '../../storage/StorageKeys';
import { saveItem } from '../../storage/storage';
import type { PecStatusCode } from '../records/pec';
import { fetchData } from '.';

const day = (back: number) => dayjs().subtract(back, 'day').format('DD/MM/YYYY');
const ignore = () => undefined;
const refusal = (status: number) => ({ response: { status } });

/**
 * The beneficiary comes first here and the status second, the reverse of `getFolder`. The list is
 * asked for with a size of 1000, so one page is enough.
 */
const all = async () => (await fetchData.getPec(0, '0', 'All', 0)).data.content;
/**
 * Without `'PEC'` the same operation opens a claim, as the last test does.
 */
const detail = async (number: string) => (await fetchData.getDetail(number, 'PEC')).data;
const withStatus = async (status: PecStatusCode) =>
  (await all()).find(({ statut }) => statut === status)!.numeroDeclaration;

/**
 * The code is also the content of the image, so photos of different kinds differ. `code` tells the
 * kind of document and `operationId` the journey it belongs to.
 */
const photo = (code: string, operationId: string) => ({
  file: { uri: `data:image/jpeg;base64,${btoa(code)}`, type: 'image/jpeg', name: `${code}.jpg` },
  name: `${code}.jpg`,
  index: 0,
  code,
  operationId,
});

test('a visitor asks for a prior approval', async () => {
  const { services, documents } = (await fetchData.getOfflineFormPec()).data;
  expect((await fetchData.accountExist('0600000004')).data).toBe(true);
  expect((await fetchData.accountExist('0611111111')).data).toBe(false);
  const { code } = documents[0]!;
  // The upload comes first because the request below refers to the document by the id returned
  // here.
  const { data } = await fetchData.uploadOfflinePecFile(photo(code, ''), ignore);
  const request = {
    adherentName: 'Hajar Zniber',
    affiliateNumber: null,
    amount: '1500',
    beneficiaryName: 'Hajar Zniber',
    birthDate: '14/03/1984',
    consultationDate: day(2),
    documentIds: [data.fileId],
    employer: 'Société Exemple',
    hrNumber: null,
    phone: '0611111111',
    serviceType: services[0]!.serviceTypeCode,
  };
  const { offlineIdentifier } = (await fetchData.createOfflinePec(request)).data;
  expect(offlineIdentifier).toMatch(/^PEC-\d+$/);
  // The `$` leaves out longer paths, so this is the request itself and not the upload.
  const seen = lastRequest('pec/offline$');
  expect(seen?.body).toEqual(request);
  expect(seen?.headers.authorization).toBeUndefined();
});

describe('the list', () => {
  beforeEach(() => logIn('0600000001'));

  test('holds every status, and each can be opened', async () => {
    const approvals = await all();
    // Makes sure that the loop below really meets 14 different statuses.
    expect(new Set(approvals.map(({ statut }) => statut)).size).toBe(14);
    for (const { numeroDeclaration, statut } of approvals) {
      expect((await detail(numeroDeclaration)).etatPec).toBe(statut);
    }
  });

  // The slashes of a date must be escaped in a query, where each becomes `%2F`.
  const escaped = (back: number) => encodeURIComponent(day(back));
  // Filters that let everything through leave no trace in the query. The number 0 is such a
  // filter, the text `'0'` is not. `This week` runs from seven days ago to yesterday.
  const queries: [Parameters<typeof fetchData.getPec>, string][] = [
    [[0, '0', 'All', 0], ''],
    [['0', '0', 'All', 1], '&numeroBeneficiaire=0'],
    [
      [10010, '4', 'This week', 0],
      `&statutMobile=4&numeroBeneficiaire=10010&dateSaisieDebut=${escaped(7)}&dateSaisieFin=${escaped(1)}`,
    ],
  ];

  test.each(queries)('is asked for as %j', async (filter, query) => {
    await fetchData.getPec(...filter);
    // The whole path is compared, so the order of the parameters counts as well.
    expect(lastRequest('pec/list')?.path).toBe(
      `/health/zazidoriv/pec/list?page=${filter[3]}&size=1000${query}`,
    );
  });

  test('filters hold back the others', async () => {
    const rejected = (await fetchData.getPec(0, '4', 'All', 0)).data.content;
    // One mobile status can gather several detailed ones: `'4'` covers both `'6'` and `'3'`.
    expect(new Set(rejected.map(({ statut }) => statut))).toEqual(new Set(['6', '3']));
    const today = (await fetchData.getPec(10010, '0', 'Today', 0)).data.content;
    expect(today.map(({ nomBeneficiaire }) => nomBeneficiaire)).toEqual(['Salma Bennani']);
  });

  test('a prior approval of somebody else is unknown', async () => {
    // Read while the owner is still logged in; the other member's list would not contain it.
    const own = await withStatus('5');
    await logIn('0600000004');
    await expect(fetchData.getDetail(own, 'PEC')).rejects.toMatchObject(refusal(404));
  });
});

describe('a member', () => {
  beforeEach(() => logIn('0600000004'));

  // `operationCode` is the bare journey id here, as a screen passes it.
  const request = {
    dateConsultation: day(3),
    telephone: '0600000004',
    numeroAdherent: '1004',
    numeroBeneficiaire: '10042',
    medecin: 'Samira Naciri',
    typePrestataire: 12,
    operationCode: '202603101015',
    montantEnregistre: 150.5,
  };

  test('asks for a prior approval, which is in progress from then on', async () => {
    const before = (await fetchData.getUserInfo()).data;
    // `createPEC` takes the category and the contract number from this stored record, so it has to
    // be saved first.
    await saveItem(StorageKeys.userInfo, JSON.stringify(before));
    const { documents } = (await fetchData.getFormPec()).data;
    // Refused as long as the documents of the form are missing. The loop then uploads one for each
    // code under the same journey id, and the next attempt succeeds.
    await expect(fetchData.createPEC(request)).rejects.toMatchObject(refusal(400));
    for (const { code } of documents) {
      await fetchData.upload(photo(code, request.operationCode), ignore);
    }
    const { pecId } = (await fetchData.createPEC({ ...request, email: '' })).data;

    // The member's number has been added to the journey id, category and contract come from the
    // stored record, and the empty `email` has been left out.
    expect(lastRequest('creerPEC')?.body).toEqual({
      categorie: 'A1',
      numeroContrat: before.adherent.contractNumber,
      ...request,
      operationCode: '202603101015_1004',
    });
    // The new approval heads the list in status `'1'`, with the beneficiary and the type of
    // provider now given by name.
    expect((await all())[0]).toMatchObject({
      numeroDeclaration: pecId,
      statut: '1',
      montantEnregiste: 150.5,
      nomBeneficiaire: 'Rayan Tazi',
      libelleTypePrestataire: 'Centre de radiologie',
    });
    // The documents are found through the shared operation code and keep the order of the form.
    expect((await detail(pecId)).documents?.map(({ libelle }) => libelle)).toEqual(
      documents.map(({ libelle }) => libelle),
    );
    const after = (await fetchData.getUserInfo()).data;
    expect(after.pdhDashboard?.pecCount).toBe(before.pdhDashboard!.pecCount! + 1);
  });

  // Being logged in is not enough: without the stored record the call fails before anything is
  // posted.
  test('sends no request without a member record', async () => {
    await expect(fetchData.createPEC(request)).rejects.toMatchObject({ name: 'ApiError' });
    expect(seenRequests('creerPEC')).toEqual([]);
  });

  // The status after cancelling depends on the one before, and a second attempt is refused with
  // 400 in both cases.
  test.each([
    ['2', 'a'],
    ['8', '9'],
  ] as const)('cancels one in status %s, which is then in status %s', async (from, to) => {
    const numeroDeclaration = await withStatus(from);
    const body = { motif: 'Mauvais documents', numeroDeclaration };
    await fetchData.cancelPec(body);
    expect((await detail(numeroDeclaration)).etatPec).toBe(to);
    await expect(fetchData.cancelPec(body)).rejects.toMatchObject(refusal(400));
  });

  test('sends the documents that were asked for', async () => {
    const number = await withStatus('7');
    const known = (await detail(number)).documents!.length;
    // The upload and the submission must name the same operation, here `'7'`, for the document to
    // reach the folder.
    await fetchData.uploadMissingDocs(photo('AUTRE_ADH', '7'), ignore);
    await fetchData.submitMissingDocs(number, '7');
    // The status moves from `'7'` to `'10'`, and the new document joins the known ones.
    expect(await detail(number)).toMatchObject({ etatPec: '10' });
    expect((await detail(number)).documents).toHaveLength(known + 1);
  });

  test('sends those of a claim in the same way', async () => {
    // Only the first page is searched, so a claim in `CI_C` has to be among its five.
    const { content } = (await fetchData.getFolder('FACTURE', '1', 0, 0, 'All')).data;
    const number = content.find(({ statutCode }) => statutCode === 'CI_C')!.numeroDeclaration;
    await fetchData.uploadMissingDocs(photo('AUTRE_ADH', '8'), ignore);
    // The same two calls serve a claim, which then goes to `CR`.
    await fetchData.submitMissingDocs(number, '8');
    expect((await fetchData.getDetail(number)).data.dossierMaladie.statutCode).toBe('CR');
  });
});
