import { endSession } from '../../session/session';
import { StorageKeys } from '../../storage/StorageKeys';
import { saveItem } from '../../storage/storage';
import type { ApiResponse } from '../http';
import { requestAPI } from '../requestAPI';
import { fetchData } from '.';

jest.mock('../requestAPI');

type Operations = typeof fetchData;
/** The operations whose answers somebody reads. */
type Read = {
  [Name in keyof Operations]: Operations[Name] extends (
    ...values: never
  ) => Promise<ApiResponse<infer Answer>>
    ? unknown extends Answer
      ? never
      : Name
    : never;
}[keyof Operations];

const file = { uri: 'data:image/jpeg;base64,', type: 'image/jpeg', name: 'a.jpg' };
const payload = { file, name: 'a.jpg', index: 0, code: '1', operationId: '1' };
const ignore = () => undefined;
const person = { cardId: null, birthdate: '', hrNumber: null, insuredNumber: null };
const quote = { numeroAdherent: 1, categorie: 1, numeroContrat: 1, medecin: '', frais: '' };
const approval = { numeroAdherent: 1, numeroBeneficiaire: 1, medecin: '', typePrestataire: 1 };

/** Each of them, and the odd answers that mean something to it. */
const reading: Record<Read, [call: () => Promise<unknown>, ...meant: unknown[]]> = {
  accountExist: [() => fetchData.accountExist(''), null, ''],
  amcList: [() => fetchData.amcList('0', 0, 0, 'All')],
  assistanceRequest: [() => fetchData.assistanceRequest({} as never)],
  changeUserIds: [() => fetchData.changeUserIds({ newId: '' })],
  createOfflinePec: [() => fetchData.createOfflinePec({} as never)],
  createPEC: [
    () =>
      fetchData.createPEC({
        ...approval,
        dateConsultation: '',
        telephone: '',
        operationCode: '',
        montantEnregistre: 1,
      }),
  ],
  depositAmc: [() => fetchData.depositAmc({} as never)],
  depositDevis: [
    () =>
      fetchData.depositDevis(
        { ...quote, selectedBenifit: { beneficiaryNumber: 1 } },
        'OPTICAL',
        '',
        [],
      ),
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
  ],
  getFaq: [fetchData.getFaq],
  getFolder: [() => fetchData.getFolder('FACTURE', '0', 0, 0, 'All')],
  getFormPec: [fetchData.getFormPec],
  getMaintenanceMode: [fetchData.getMaintenanceMode],
  getModulesMaintenanceMode: [fetchData.getModulesMaintenanceMode],
  getMyAppointments: [fetchData.getMyAppointments, {}, { data: {} }, { content: {} }],
  getNotifications: [fetchData.getNotifications, []],
  getNps: [() => fetchData.getNps('IOS')],
  getOfflineFormPec: [fetchData.getOfflineFormPec],
  getPec: [() => fetchData.getPec(0, '0', 'All', 0)],
  getPharmaciesInfo: [() => fetchData.getPharmaciesInfo('searchByCity', { city: '' })],
  getRejectedFile: [() => fetchData.getRejectedFile(1)],
  getRibHistory: [fetchData.getRibHistory, []],
  getSatisfaction: [() => fetchData.getSatisfaction(''), []],
  getUserInfo: [fetchData.getUserInfo],
  getVideos: [fetchData.getVideos],
  registration: [() => fetchData.registration({ ...person, newCardId: '', phone: '', email: '' })],
  resetPasswordRequest: [() => fetchData.resetPasswordRequest({ phone: '' })],
  upload: [() => fetchData.upload(payload, ignore)],
  uploadAmcFile: [() => fetchData.uploadAmcFile(payload, ignore)],
  uploadMissingDocs: [() => fetchData.uploadMissingDocs(payload, ignore)],
  uploadOfflinePecFile: [() => fetchData.uploadOfflinePecFile(payload, ignore)],
  userMigration: [() => fetchData.userMigration({ phone: '' })],
};

const oddAnswers = [null, '', {}, [], [null], [{}], { data: {} }, { content: {} }];

const answer = (data: unknown) =>
  jest.mocked(requestAPI).mockResolvedValueOnce({ status: 200, data, headers: {} });

beforeAll(async () => {
  await saveItem(StorageKeys.clientId, '1');
  await saveItem(StorageKeys.userInfo, JSON.stringify({ adherent: { adherentNumber: 1 } }));
});
afterAll(endSession);

test.each(Object.entries(reading))('%s fails with an answer of the wrong form', async (...one) => {
  const [, [call, ...meant]] = one;
  for (const odd of oddAnswers) {
    answer(odd);
    const outcome = await call().then(
      () => 'usable',
      ({ name }) => name,
    );
    const isMeant = meant.some((one) => JSON.stringify(one) === JSON.stringify(odd));
    expect([odd, outcome]).toEqual([odd, isMeant ? 'usable' : 'ApiError']);
  }
});

test('what can’t be used is left out, and nothing else', async () => {
  const theme = { id: 1, attributes: { name: 'Soins', icon: { data: { attributes: null } } } };
  answer({ data: [theme, { id: 2, attributes: { name: null } }, { id: 3, name: 'Soins' }, null] });
  const themes = (await fetchData.getFaq()).data.data;
  expect(themes).toEqual([{ id: 1, attributes: { name: 'Soins', icon: null } }]);

  const odd = { medecin: { nom: 'Skalli' }, malade: true, dateReception: 2026 };
  const folder = { numeroDeclaration: 7, ...odd, frais: 350 };
  answer({ content: [null, folder, {}], last: false });
  const page = (await fetchData.amcList('0', 0, 0, 'All')).data;
  expect(page).toEqual({
    content: [
      { numeroDeclaration: '7', medecin: null, malade: null, dateReception: '2026', frais: 350 },
    ],
    last: false,
  });
});

test('a member is let in without a family, or with a child who has no name', async () => {
  const adherent = { adherentNumber: '1' };
  answer({ adherent, beneficiaries: null, pdhDashboard: { rib: null } });
  expect((await fetchData.getUserInfo()).data.beneficiaries).toEqual([]);
  const child = { beneficiaryNumber: '2', type: 'Enfant' };
  answer({ adherent, beneficiaries: [{ ...child, beneficiaryName: null }] });
  const { beneficiaries } = (await fetchData.getUserInfo()).data;
  expect(beneficiaries).toEqual([{ ...child, beneficiaryName: '' }]);
});

test('a folder opens without the name of its patient', async () => {
  const folder = { numeroDeclaration: '7', numeroBeneficiaire: 1, malade: null };
  answer({ dossierMaladie: { ...folder, statutCode: 'RE' } });
  expect((await fetchData.getDetail(7)).data.dossierMaladie.malade).toBe('');
  answer({ ...folder, etatPec: '5' });
  expect((await fetchData.getDetail(7, 'PEC')).data.malade).toBe('');
});

test.each([0, null, undefined, false])('a folder with %s for a no says no', async (claimable) => {
  const dossierMaladie = { numeroDeclaration: '7', numeroBeneficiaire: 1, statutCode: 'RE' };
  answer({ dossierMaladie, claimable });
  expect((await fetchData.getDetail(7)).data.claimable).toBe(false);
});
