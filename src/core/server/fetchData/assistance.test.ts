/*
 * Sends the three kinds of requests for help as one logged-in member and checks what reaches the
 * servers. A help request is judged by the reference in its answer, the SOS report and the wish to
 * be called back by their recorded body and headers. The main difference between those two is the
 * token: the first must carry it, the second must not.
 */
import { lastRequest, logIn } from '../../../../tools/jest/standIn';
import type { HelpRequest, ProspectRequest, SosCallRequest } from '../records/assistance';
import { fetchData } from '.';

const help: HelpRequest = {
  adherentNumber: '1003',
  category: 'A1',
  contractNumber: 77_102,
  name: 'Hanane Idrissi',
  type: 'INF',
  folderNumber: null,
  content: 'Quel est le délai de remboursement ?',
  phone: '0600000003',
  email: null,
  employer: 'Société Exemple',
  version: '1.0.0',
  newEmail: false,
  contactBy: 'PHONE',
};

const prospect: ProspectRequest = {
  product: 'MRH',
  name: 'Hanane Idrissi',
  phone: '0600000003',
  email: null,
  message: null,
};

// Needed for the last check, too: without a session, a missing token would say nothing about the
// call.
beforeAll(() => logIn('0600000003'));

test('every help request gets a reference of its own', async () => {
  const first = await fetchData.assistanceRequest(help);
  // Only the type differs, so the new reference can't come from another person or contract.
  const second = await fetchData.assistanceRequest({ ...help, type: 'REC' });
  expect(first.data).toBeTruthy();
  expect(second.data).not.toBe(first.data);
});

test('the SOS report names the member; a request to be called back never does', async () => {
  // The report is filled from the member's own record, under the French names that its address
  // takes.
  const { adherent, beneficiaries } = (await fetchData.getUserInfo()).data;
  const report: SosCallRequest = {
    adhesion: {
      numeroAdherent: adherent.adherentNumber,
      categorie: adherent.category,
      numeroContrat: adherent.contractNumber,
      typeContrat: adherent.contractType,
      nomAdherent: adherent.name,
      numeroMatricule: adherent.matricule,
      etatAdherent: adherent.adherentState,
      email: adherent.email,
      telephone: adherent.phone,
      situationFamiliale: adherent.familySituation,
      cin: adherent.cin,
      nomClient: adherent.client,
      nomIntermediaire: adherent.intermediate,
      dateAdhesion: adherent.adhesionDate,
      dateNaissance: adherent.birthDate,
      secondaryAddress: adherent.secondaryAddress,
      secondaryPhone: adherent.secondaryPhone,
    },
    beneficiaries: beneficiaries.map((one) => ({ nomBeneficiaire: one.beneficiaryName })),
    location: { longitude: '', latitude: '' },
  };
  await fetchData.sosCall(report);
  await fetchData.prospectingRequest(prospect);
  // The `$` ties the match to the end of the address.
  expect(lastRequest('/sos/call$')).toMatchObject({
    body: report,
    headers: { authorization: expect.stringMatching(/^Bearer /) },
  });
  const wish = lastRequest('/prospect$');
  // Fields that are null have to arrive as null, not be left out.
  expect(wish?.body).toEqual(prospect);
  expect(wish?.headers.authorization).toBeUndefined();
});
