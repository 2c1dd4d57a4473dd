/*
 * Runs the operations with requestAPI mocked, so that chosen answers meet the code that decides
 * what is usable. One table pairs an operation with the odd answers that still mean something to
 * it; with those left over, the call must fail as an ApiError. The later tests send answers that
 * are only partly broken and check what remains of them for the caller. A test queues its answer
 * first and calls the operation next, since a queued answer serves a single request.
 */
import { StorageKeys } from '../../storage/StorageKeys';
import { saveItem } from '../../storage/storage';
import type { ApiResponse } from '../http';
import { requestAPI } from '../requestAPI';
import { fetchData } from '.';

// Jest lifts this call above the imports, so the operations load with the mocked requestAPI and
// none of these calls reaches a network.
jest.mock('../requestAPI');

/**
 * Taken from fetchData itself, so the table below can't fall behind: a new operation with a typed
 * answer and no entry there is a type error.
 */
type Operations = typeof fetchData;
/** The operations whose answers somebody reads. */
type Read = {
  /**
   * An operation keeps its name here only if it resolves with an ApiResponse whose Answer is
   * known. `unknown extends Answer` holds for unknown and any, which sorts out calls made without
   * expecting; downloads resolve with a plain string and don't match at all. The index at the end
   * turns the mapped type into a union of the names that are left.
   */
  [Name in keyof Operations]: Operations[Name] extends (
    ...values: never
  ) => Promise<ApiResponse<infer Answer>>
    ? unknown extends Answer
      ? never
      : Name
    : never;
}[keyof Operations];

/**
 * A data address without content is enough, because the mocked request reads no file.
 */
const file = { uri: 'data:image/jpeg;base64,', type: 'image/jpeg', name: 'a.jpg' };
/**
 * One payload for the four uploads: upload and uploadMissingDocs need the operationId,
 * uploadOfflinePecFile needs the code, and uploadAmcFile uses neither.
 */
const payload = { file, name: 'a.jpg', index: 0, code: '1', operationId: '1' };
const ignore = () => undefined;
/**
 * What registration takes apart from newCardId, phone and email, which its entry adds.
 */
const person = { cardId: null, birthdate: '', hrNumber: null, insuredNumber: null };
const quote = { numeroAdherent: 1, categorie: 1, numeroContrat: 1, medecin: '', frais: '' };
const approval = { numeroAdherent: 1, numeroBeneficiaire: 1, medecin: '', typePrestataire: 1 };

/**
 * Ten answers that a server or something before it might give: nothing, an empty text, empty
 * records and lists, and the wrappers `data` and `content` around a record or around a list with
 * an empty record. [] and [{}] are separate cases on purpose: getBookmark may have an empty list,
 * but a list in which nothing is usable is a failure.
 */
const oddAnswers = [
  ...[null, '', {}, [], [null], [{}]],
  ...[{ data: {} }, { data: [{}] }, { content: {} }, { content: [{}] }],
];

/** Each of them, and the odd answers that mean something to it: what was sent has arrived. */
const reading: Record<Read, [call: () => Promise<unknown>, ...meant: unknown[]]> = {
  accountExist: [() => fetchData.accountExist(''), null, ''],
  amcList: [() => fetchData.amcList('0', 0, 0, 'All')],
  assistanceRequest: [() => fetchData.assistanceRequest({} as never), ...oddAnswers],
  changeUserIds: [() => fetchData.changeUserIds({ newId: '' }), ...oddAnswers],
  createOfflinePec: [() => fetchData.createOfflinePec({} as never), ...oddAnswers],
  createPEC: [
    () =>
      fetchData.createPEC({
        ...approval,
        dateConsultation: '',
        telephone: '',
        operationCode: '',
        montantEnregistre: 1,
      }),
    ...oddAnswers,
  ],
  depositAmc: [() => fetchData.depositAmc({} as never), ...oddAnswers],
  depositDevis: [
    () =>
      fetchData.depositDevis(
        { ...quote, selectedBenifit: { beneficiaryNumber: 1 } },
        'OPTICAL',
        '',
        [],
      ),
    ...oddAnswers,
  ],
  geocodingApi: [() => fetchData.geocodingApi('')],
  getAmcDetails: [() => fetchData.getAmcDetails(1)],
  getAppointmentReferentials: [fetchData.getAppointmentReferentials],
  getBookmark: [fetchData.getBookmark, []],
  getCampaign: [fetchData.getCampaign],
  getCities: [fetchData.getCities],
  getDetail: [() => fetchData.getDetail(1)],
  getDevisDetails: [() => fetchData.getDevisDetails(1)],
  getDoctorAgenda: [() => fetchData.getDoctorAgenda(1, ''), []],
  getDoctorDetail: [() => fetchData.getDoctorDetail(1)],
  getDoctorsByCity: [() => fetchData.getDoctorsByCity('', ''), []],
  getDoctorsByLocation: [() => fetchData.getDoctorsByLocation(1, 1, ''), []],
  getEstablishmentCities: [fetchData.getEstablishmentCities],
  getEstablishments: [
    () => fetchData.getEstablishments('searchByCity', { codeVille: '' }),
    null,
    '',
    {},
  ],
  getFaq: [fetchData.getFaq],
  getFolder: [() => fetchData.getFolder('FACTURE', '0', 0, 0, 'All')],
  getFormPec: [fetchData.getFormPec],
  getMaintenanceMode: [fetchData.getMaintenanceMode],
  getModulesMaintenanceMode: [fetchData.getModulesMaintenanceMode],
  getMyAppointments: [
    fetchData.getMyAppointments,
    ...oddAnswers.filter((odd) => odd && !Array.isArray(odd)),
  ],
  getNotifications: [fetchData.getNotifications, []],
  getNps: [() => fetchData.getNps('IOS')],
  getOfflineFormPec: [fetchData.getOfflineFormPec],
  getPec: [() => fetchData.getPec(0, '0', 'All', 0)],
  getPharmaciesInfo: [() => fetchData.getPharmaciesInfo('searchByCity', { city: '' }), {}],
  getRejectedFile: [() => fetchData.getRejectedFile(1)],
  getRibHistory: [fetchData.getRibHistory, []],
  getSatisfaction: [() => fetchData.getSatisfaction(''), []],
  getUserInfo: [fetchData.getUserInfo],
  getVideos: [fetchData.getVideos],
  registration: [
    () => fetchData.registration({ ...person, newCardId: '', phone: '', email: '' }),
    ...oddAnswers,
  ],
  resetPasswordRequest: [() => fetchData.resetPasswordRequest({ phone: '' }), ...oddAnswers],
  upload: [() => fetchData.upload(payload, ignore)],
  uploadAmcFile: [() => fetchData.uploadAmcFile(payload, ignore)],
  uploadMissingDocs: [() => fetchData.uploadMissingDocs(payload, ignore)],
  uploadOfflinePecFile: [() => fetchData.uploadOfflinePecFile(payload, ignore)],
  userMigration: [() => fetchData.userMigration({ phone: '' }), ...oddAnswers],
};

/**
 * Queued for the next request alone. The status is 200 throughout, so a call that fails here does
 * so because of the form of its data.
 */
const answer = (data: unknown) =>
  jest.mocked(requestAPI).mockResolvedValueOnce({ status: 200, data, headers: {} });

// The operations run for real up to requestAPI, so what they look up in storage has to be there
// before the first call.
beforeAll(async () => {
  await saveItem(StorageKeys.clientId, '1');
  // Stored as JSON text, with just the member's number in it.
  await saveItem(StorageKeys.userInfo, JSON.stringify({ adherent: { adherentNumber: 1 } }));
});

// Object.entries gives rows such as ['getBookmark', [call, []]]. The title takes the name, and the
// rest parameter collects the whole row.
test.each(Object.entries(reading))('%s fails with an answer of the wrong form', async (...one) => {
  // Skips the name, then parts the call from the odd answers that are meant; for getCities that
  // list is empty, so all ten must fail.
  const [, [call, ...meant]] = one;
  for (const odd of oddAnswers) {
    answer(odd);
    // Both ends become a text: 'usable', or the name of the error. A TypeError from reading a
    // field of null would thus show up as itself and not pass for the ApiError that callers
    // expect.
    const outcome = await call().then(
      () => 'usable',
      ({ name }) => name,
    );
    // Compared as JSON, since two separate [] literals are never the same object. For getBookmark,
    // '[]' equals '[]' and is usable, while '[null]' matches nothing and must fail.
    const isMeant = meant.some((one) => JSON.stringify(one) === JSON.stringify(odd));
    // The odd answer stands on both sides so that a failing test shows which of the ten it was.
    expect([odd, outcome]).toEqual([odd, isMeant ? 'usable' : 'ApiError']);
  }
});

test('what can’t be used is left out, and nothing else', async () => {
  // The icon has a wrapper but no attributes. It becomes null, and the theme stays because its
  // name is there.
  const theme = { id: 1, attributes: { name: 'Soins', icon: { data: { attributes: null } } } };
  // Of four themes one remains: the second has no name, the third has it outside `attributes`, and
  // the fourth is null. One bad entry must not cost members the whole list.
  answer({ data: [theme, { id: 2, attributes: { name: null } }, { id: 3, name: 'Soins' }, null] });
  const themes = (await fetchData.getFaq()).data.data;
  expect(themes).toEqual([{ id: 1, attributes: { name: 'Soins', icon: null } }]);

  // Three fields of the wrong type. A record or a boolean can't be shown as a text and becomes
  // null; the number 2026 can, and becomes '2026'.
  const odd = { medecin: { nom: 'Skalli' }, malade: true, dateReception: 2026 };
  const folder = { numeroDeclaration: 7, ...odd, frais: 350 };
  // null and {} are dropped from the page, and the folder between them stays with its number 7 as
  // '7'. `last` has to come through unchanged.
  answer({ content: [null, folder, {}], last: false });
  const page = (await fetchData.amcList('0', 0, 0, 'All')).data;
  expect(page).toEqual({
    content: [
      { numeroDeclaration: '7', medecin: null, malade: null, dateReception: '2026', frais: 350 },
    ],
    last: false,
  });
});

/**
 * The least that these tests send for a member: without beneficiaries or a dashboard the answer
 * must still be usable.
 */
const adherent = { adherentNumber: '1' };
/**
 * Builds a claim both as it comes and as it must be shown. `holes` go into dossierMaladie next to
 * the status, `rest` goes beside it: claim({}, { claimable: 0 }) gives { dossierMaladie: {
 * statutCode: 'RE' }, claimable: 0 }.
 */
const claim = (holes: object, rest?: object) => ({
  dossierMaladie: { statutCode: 'RE', ...holes },
  ...rest,
});
/**
 * The 7 matters: when an answer lacks its own number, the one that was asked for is filled in, as
 * the text '7'.
 */
const getClaim = () => fetchData.getDetail(7);
/**
 * With 'PEC' the same operation reads another form, whose fields stand at the top and not in
 * dossierMaladie.
 */
const getApproval = () => fetchData.getDetail(7, 'PEC');

/** What members must get to see although the servers leave something out, or write it oddly. */
test.each<[string, call: () => Promise<{ data: unknown }>, came: unknown, shown: object]>([
  [
    'a member without a family',
    fetchData.getUserInfo,
    { adherent, beneficiaries: null, pdhDashboard: { rib: null } },
    { beneficiaries: [], pdhDashboard: { rib: null } },
  ],
  [
    'a member with a child who has no name',
    fetchData.getUserInfo,
    { adherent, beneficiaries: [{ beneficiaryNumber: 2, beneficiaryName: null }] },
    { beneficiaries: [{ beneficiaryNumber: '2', beneficiaryName: '' }] },
  ],
  [
    'a member whose only deposited claim has no number yet',
    fetchData.getUserInfo,
    {
      adherent,
      pdhDashboard: { notQualifiedFiles: [{ fees: '1 350,5' }], rib: { ribValid: ' ' } },
    },
    { pdhDashboard: { notQualifiedFiles: [{ fees: '1 350,5' }], rib: { ribValid: '' } } },
  ],
  [
    'a member whose numbers come as such',
    fetchData.getUserInfo,
    { adherent: { ...adherent, secondaryPhone: 522000000 }, amcDashboard: [] },
    { adherent: { secondaryPhone: '522000000' }, amcDashboard: null },
  ],
  [
    'a claim of which only the status is known',
    getClaim,
    claim({ malade: null }),
    claim({ numeroDeclaration: '7', malade: '' }),
  ],
  [
    'a paid claim with a nameless service, whose rate is a text',
    getClaim,
    claim({}, { detailDossiers: [{ fraisEngage: 350, tauxRemboursement: '80' }] }),
    { detailDossiers: [{ fraisEngage: 350, tauxRemboursement: 80 }] },
  ],
  [
    'a claim that is paid to nobody in particular',
    getClaim,
    claim({ typePaiement: 'Virement', beneficiaire: '' }),
    claim({ typePaiement: 'Virement', beneficiaire: '' }),
  ],
  [
    'a claim that is refused without a word',
    getClaim,
    claim({}, { lastCorrespondence: { correspondanceDetail: [{ motif: null }] } }),
    { lastCorrespondence: { correspondanceDetail: [] } },
  ],
  [
    'a complementary claim with holes',
    () => fetchData.getAmcDetails(7),
    { sicknessFile: { codeStatus: 'RE', mobileStatut: 5, costs: '350.50' }, fileDetails: [{}] },
    { sicknessFile: { declarationNumber: '7', mobileStatut: '5', costs: '350.50' } },
  ],
  [
    'a quote with holes',
    () => fetchData.getDevisDetails(7),
    { sicknessFile: { codeStatus: 'AC', documents: [{}] }, lastCorrespondence: [] },
    { sicknessFile: { declarationNumber: '7', documents: [] }, lastCorrespondence: null },
  ],
  [
    'a prior approval with a nameless document and a nameless line',
    getApproval,
    { etatPec: 5, documents: [{ numeroDocument: 1 }], detailDeclarations: [{ decompte: 9 }] },
    { numeroDeclaration: '7', etatPec: '5', documents: [], detailDeclarations: [{ decompte: 9 }] },
  ],
  [
    'a doctor whose only reason has no name',
    () => fetchData.getDoctorDetail(3),
    { name: 'Dr Skalli', reasons: [{ id: 1, name: null }] },
    { doctorId: 3, reasons: [] },
  ],
  [
    'an appointment without a date',
    fetchData.getMyAppointments,
    { upcoming: [{ doctorName: 'Dr Skalli' }] },
    { upcoming: [{ doctorName: 'Dr Skalli' }] },
  ],
  [
    'specialities without a city',
    fetchData.getAppointmentReferentials,
    { cities: [], specialities: [{ name: 'Cardiologie' }] },
    { cities: [], specialities: [{ name: 'Cardiologie' }] },
  ],
  [
    'a notification that can’t be marked',
    fetchData.getNotifications,
    [{ title: 'Remboursement', data: { folderNumber: 7 } }],
    [{ title: 'Remboursement', data: { folderNumber: '7' } }],
  ],
  [
    'a request for a bank account that still waits',
    fetchData.getRibHistory,
    [{ id: 1, codeStatus: 'W', rib: '0117' }],
    [{ id: 1, codeStatus: 'W', rib: '0117' }],
  ],
  [
    'a city without clinics',
    () => fetchData.getEstablishments('searchByCity', { codeVille: '' }),
    { laboratories: [{ name: 'Agdal' }], radiologies: null },
    { laboratories: [{ name: 'Agdal' }], radiologies: null },
  ],
  [
    'a city where only an optician was found',
    () => fetchData.getEstablishments('searchByCity', { codeVille: '' }),
    { opticiens: [{ name: 'Agdal' }] },
    { opticiens: [{ name: 'Agdal' }] },
  ],
  [
    'a pharmacy that is open by day',
    () => fetchData.getPharmaciesInfo('searchByCity', { city: '' }),
    { response: [{ nom: 'Agdal', JOUR: 1 }] },
    { response: [{ nom: 'Agdal', JOUR: '1' }] },
  ],
  ['an empty FAQ', fetchData.getFaq, { data: [] }, { data: [] }],
  [
    'a code that was sent',
    () => fetchData.changeUserIds({ newId: '' }),
    { countDown: '60', attempts: null },
    { countDown: 60, attempts: null },
  ],
])('%s', async (_, call, came, shown) => {
  // The answer must be queued before the call, which would otherwise get nothing from the mock.
  answer(came);
  // toMatchObject looks only at the fields named in `shown`, so others may be filled in with null.
  // Lists must match in length, though: `documents: []` means that the nameless document is really
  // gone.
  expect((await call()).data).toMatchObject(shown);
});

// Four ways to say no. They must all end as a real boolean, hence toBe(false), which null or 0
// would not pass.
test.each([0, null, undefined, false])('a folder with %s for a no says no', async (claimable) => {
  answer(claim({}, { claimable }));
  expect((await getClaim()).data.claimable).toBe(false);
});
