/*
 * Follows claims, quotes and complementary claims from the list to the single folder, and through
 * deposits, corrections and documents sent later. Some tests compare the body of the last request,
 * others read a folder again to see what a call has changed. What a test sends stays in effect for
 * the member, so counts are compared with a value read just before. Documents are uploaded first,
 * because the requests name them by id.
 */
import dayjs from 'dayjs';
import { lastRequest, logIn } from '../../../../tools/jest/standIn';
import type { AmcListItem, FolderPage } from '../records/folders';
import { fetchData } from '.';

/**
 * The date `back` days ago, so `day(0)` is today, written as the lists and their filters write it.
 */
const day = (back: number) => dayjs().subtract(back, 'day').format('DD/MM/YYYY');

/**
 * Collects a whole list by loading page after page until one says that it is the last. The items
 * are added to the array of the first page, which is also what is returned.
 */
async function allPages<Item extends AmcListItem>(
  load: (page: number) => Promise<{ data: FolderPage<Item> }>,
): Promise<Item[]> {
  const { content, last } = (await load(0)).data;
  // Starts at 1 because page 0 is already loaded; if that was the last one, the loop body does not
  // run. With three pages, `load` is called with 0, 1 and 2.
  for (let page = 1, isLast = last; !isLast; page += 1) {
    const next = (await load(page)).data;
    content.push(...next.content);
    isLast = next.last;
  }
  return content;
}

/**
 * Status `'0'`, beneficiary 0 and period `All` are the values that filter nothing.
 */
const allFolders = {
  claims: () => allPages((page) => fetchData.getFolder('FACTURE', '0', 0, page, 'All')),
  quotes: () => allPages((page) => fetchData.getFolder('DEVIS', '0', 0, page, 'All')),
  complementary: () => allPages((page) => fetchData.amcList('0', 0, page, 'All')),
};

/** The status that a folder's own record tells. */
const detailStatus = {
  // A claim keeps its status in `dossierMaladie.statutCode`, the other two kinds in
  // `sicknessFile.codeStatus`.
  claims: async (number: string) =>
    (await fetchData.getDetail(number)).data.dossierMaladie.statutCode,
  quotes: async (number: string) =>
    (await fetchData.getDevisDetails(number)).data.sicknessFile.codeStatus,
  complementary: async (number: string) =>
    (await fetchData.getAmcDetails(number)).data.sicknessFile.codeStatus,
};

/**
 * Takes the first folder with that status. If the member has none, reading its number throws and
 * the test fails here.
 */
const withStatus = async (folders: Promise<AmcListItem[]>, code: string) =>
  (await folders).find(({ statutCode }) => statutCode === code)!.numeroDeclaration;

/** A photo is sent; its id comes back. */
async function upload(): Promise<string | number> {
  const file = { uri: 'data:image/jpeg;base64,cGhvdG8=', type: 'image/jpeg', name: 'photo.jpg' };
  const payload = { file, name: file.name, index: 0 };
  return (await fetchData.uploadAmcFile(payload, () => {})).data.fileId;
}

/**
 * Used with `toMatchObject`, so only the status of the refused response is compared.
 */
const refusal = (status: number) => ({ response: { status } });

// Members of their own: what the others send below changes the status of their folders.
test.each([
  ['claims', '0600000005'],
  ['quotes', '0600000005'],
  ['complementary', '0600000003'],
] as const)('%s of every status can be opened', async (kind, login) => {
  await logIn(login);
  const folders = await allFolders[kind]();
  // Counting distinct statuses keeps the loop below from passing on a list that is too short or
  // too uniform.
  expect(new Set(folders.map(({ statutCode }) => statutCode)).size).toBe(15);
  for (const { numeroDeclaration, statutCode } of folders) {
    expect(await detailStatus[kind](numeroDeclaration)).toBe(statutCode);
  }
});

describe('claims and quotes', () => {
  beforeEach(() => logIn('0600000001'));

  // The body of an unfiltered request: both dates are present as null, while beneficiary and
  // mobile status are missing altogether.
  const everything = { size: 5, page: 0, filterStartDate: null, filterEndDate: null };

  // `Testerday` gives the same day as start and end. The last row shows that only the number 0
  // stands for everybody: the text `'0'` is sent as a beneficiary number.
  const lists: [Parameters<typeof fetchData.getFolder>, object][] = [
    [['FACTURE', '0', 0, 0, 'All'], { type: 'FACTURE', ...everything }],
    [
      ['DEVIS', '1', 10010, 2, 'Testerday'],
      {
        type: 'DEVIS',
        size: 5,
        page: 2,
        filterStartDate: day(1),
        filterEndDate: day(1),
        numeroBeneficiaire: 10010,
        statutMobile: '1',
      },
    ],
    [['FACTURE', '0', '0', 0, 'All'], { type: 'FACTURE', ...everything, numeroBeneficiaire: '0' }],
  ];

  test.each(lists)('asks for the list %j', async (filter, body) => {
    await fetchData.getFolder(...filter);
    // The caller does not pass `numeroAdherent`; it is the number stored for the logged-in member.
    expect(lastRequest('declarationsParType')?.body).toEqual({
      numeroAdherent: '1001',
      ...body,
    });
  });

  test('filters hold back the other folders', async () => {
    const rejected = await fetchData.getFolder('FACTURE', '4', 0, 0, 'All');
    expect(new Set(rejected.data.content.map(({ statutMobile }) => statutMobile))).toEqual(
      new Set(['4']),
    );
    const week = await fetchData.getFolder('FACTURE', '0', 0, 0, 'This week');
    expect(week.data.content.length).toBeGreaterThan(0);
    // `This week` covers the seven days up to yesterday, so today's folders are not in it.
    const days = [1, 2, 3, 4, 5, 6, 7].map(day);
    for (const { dateReception } of week.data.content) expect(days).toContain(dateReception);
    const child = await fetchData.getFolder('DEVIS', '0', 10012, 0, 'All');
    expect(new Set(child.data.content.map(({ malade }) => malade))).toEqual(
      new Set(['Lina Bennani']),
    );
  });

  // The fields are named as in the form; the request that comes out of them has other names.
  const form = {
    numeroAdherent: '1001',
    categorie: 'A1',
    numeroContrat: 77100,
    selectedBenifit: { beneficiaryNumber: '10011' },
    medecin: 'Samira Naciri',
    frais: '1250.50',
  };

  test('a deposited quote is in progress from then on', async () => {
    const { pdhDashboard } = (await fetchData.getUserInfo()).data;
    const documents = [await upload(), await upload()];
    const { data: reference } = await fetchData.depositDevis(form, 'DENTAL', day(3), documents);
    // The `$` ties the pattern to the end of the path, which keeps out longer paths below `devis`.
    expect(lastRequest('zazidoriv/devis$')?.body).toEqual({
      adherentNumber: '1001',
      category: 'A1',
      contractNumber: 77100,
      beneficiaryNumber: '10011',
      doctor: 'Samira Naciri',
      nature: 'DENTAL',
      consultationDate: day(3),
      fees: '1250.50',
      documents,
    });
    // The new quote comes first among today's. Number 10011 comes back as the patient's name,
    // `DENTAL` as `DENTAIRE` and the text `1250.50` as the number 1250.5.
    const { data } = await fetchData.getFolder('DEVIS', '1', 0, 0, 'Today');
    expect(data.content[0]).toMatchObject({
      numeroDeclaration: reference,
      malade: 'Youssef Bennani',
      nature: 'DENTAIRE',
      frais: 1250.5,
    });
    const { sicknessFile } = (await fetchData.getDevisDetails(reference)).data;
    expect(sicknessFile.documents?.map(({ id }) => id)).toEqual(documents);
    // The home record is loaded again, since the one read before the deposit holds the old count.
    const home = (await fetchData.getUserInfo()).data;
    expect(home.pdhDashboard?.devisCount).toBe(pdhDashboard!.devisCount! + 1);
  });

  test('a quote with documents that the servers do not know is refused', async () => {
    // The id 1 comes from no upload, and a single unknown document is enough for a 404.
    const unknown = fetchData.depositDevis(form, 'OPTICAL', day(3), [1]);
    await expect(unknown).rejects.toMatchObject(refusal(404));
  });

  test('the documents asked for on a quote arrive once', async () => {
    const declarationNumber = await withStatus(allFolders.quotes(), 'CI_C');
    const body = { declarationNumber, documents: [await upload()] };
    await fetchData.sendDevisMissingDocs(body);
    const { sicknessFile } = (await fetchData.getDevisDetails(declarationNumber)).data;
    // Sending the documents moves the quote from `CI_C` to `CR` and lists them under
    // `cirDocuments`, apart from those of the deposit.
    expect(sicknessFile).toMatchObject({
      codeStatus: 'CR',
      cirDocuments: [{ id: body.documents[0] }],
    });
    // The quote is now in `CR`, and the same body is refused with 400.
    await expect(fetchData.sendDevisMissingDocs(body)).rejects.toMatchObject(refusal(400));
  });

  test('the documents asked for on a claim arrive', async () => {
    // A claim goes through the same change from another status, `CI_M`, and also ends in `CR`.
    const declarationNumber = await withStatus(allFolders.claims(), 'CI_M');
    const documents = [await upload()];
    await fetchData.sendDossierMissingDocs({ declarationNumber, documents });
    const { dossierMaladie } = (await fetchData.getDetail(declarationNumber)).data;
    expect(dossierMaladie).toMatchObject({
      statutCode: 'CR',
      cirDocuments: [{ id: documents[0] }],
    });
  });
});

describe('complementary claims', () => {
  beforeEach(() => logIn('0600000002'));

  test('asks for the list', async () => {
    // `Older` reaches from 365 to 7 days ago, so the seventh day belongs both to it and to `This
    // week`. Unlike the list of claims, this body carries no `numeroAdherent`.
    await fetchData.amcList('6', 10021, 1, 'Older');
    expect(lastRequest('amc/list')?.body).toEqual({
      size: 5,
      page: 1,
      filterStartDate: day(365),
      filterEndDate: day(7),
      numeroBeneficiaire: 10021,
      statutMobile: '6',
    });
  });

  test('a deposited claim can be corrected', async () => {
    // All three are uploaded before the deposit, but `added` is first named in the correction.
    const [kept, removed, added] = [await upload(), await upload(), await upload()];
    const { data } = await fetchData.depositAmc({
      beneficiaryNumber: '10020',
      doctor: 'Samira Naciri',
      type: 'OPTICAL',
      consultationDate: day(10),
      engagedFees: '300',
      documents: [kept, removed],
    });
    // The correction lists only what changes among the documents: one to delete and one to add.
    // `kept` is not mentioned and must survive.
    await fetchData.updateAmc({
      declarationNumber: data.reference,
      beneficiaryNumber: '10022',
      doctor: 'Samira Naciri',
      type: 'OPTICAL',
      consultationDate: day(9),
      engagedFees: '350.50',
      idDocumentsToDelete: [removed],
      documents: [added],
    });
    const { sicknessFile, amcEdit } = (await fetchData.getAmcDetails(data.reference)).data;
    expect(amcEdit).toBe(true);
    // Name and rank follow the new beneficiary 10022, and the documents stand in the order kept,
    // then added.
    expect(sicknessFile).toMatchObject({
      sick: 'Inès Alaoui',
      rank: 'Enfant',
      consultationDate: day(9),
      costs: 350.5,
      documents: [{ id: kept }, { id: added }],
    });
  });

  test('the counters follow what is sent', async () => {
    // Each call loads the home record again, so the values before and after are separate readings.
    const counters = async () => (await fetchData.getUserInfo()).data.amcDashboard!;
    const before = await counters();
    expect(before.missingDocumentsAlert).toBe(true);
    // The statuses that start with `CI_` are those that wait for documents. The alert goes out
    // only when none of them is left, so every page of the list is searched.
    const asking = (await allFolders.complementary()).filter(({ statutCode }) =>
      statutCode!.startsWith('CI_'),
    );
    const documents = [await upload()];
    for (const { numeroDeclaration: declarationNumber } of asking) {
      await fetchData.sendAmcMissingDocs({ declarationNumber, documents });
    }
    await fetchData.depositAmc({
      beneficiaryNumber: '10020',
      doctor: 'Samira Naciri',
      type: 'MEDICAL',
      consultationDate: day(0),
      engagedFees: '80',
      documents,
    });
    // The documents sent afterwards change the alert but not the count, which grows by one for the
    // single deposit.
    expect(await counters()).toMatchObject({
      countFiledRecords: before.countFiledRecords! + 1,
      missingDocumentsAlert: false,
    });
  });

  test('a claim of somebody else is unknown', async () => {
    // The number has to be read before the login below, because afterwards the list is that of the
    // other member.
    const own = await withStatus(allFolders.complementary(), 'RE');
    await logIn('0600000003');
    await expect(fetchData.getAmcDetails(own)).rejects.toMatchObject(refusal(404));
  });
});
