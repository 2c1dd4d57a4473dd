import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import { helpAgentNumbers } from '../../../core/i18n/publisher';
import { fetchData } from '../../../core/server/fetchData';
import type { SosCallRequest } from '../../../core/server/records/assistance';
import type { UserInfo } from '../../../core/server/records/member';
import { storedMember } from '../../../core/session/memberRecord';
import { openUrl } from '../../../platform/links';
import { findPosition } from '../../../platform/position';

/** How long the phone may look for its position, so that the report still leaves before the call. */
const searchLimit = 8_000;

/** How long the report may keep the dialler waiting. */
const patience = 10_000;

/** What comes in time; null for what is late or fails. */
const inTime = <Answer>(answer: Promise<Answer>, limit: number) =>
  Promise.race([
    answer.catch(() => null),
    new Promise<null>((resolve) => setTimeout(resolve, limit, null)),
  ]);

/**
 * Calls the assistance, which first learns who is calling and from where. An emergency waits for
 * nothing: whatever fails, the dialler opens.
 */
export async function callSos(): Promise<void> {
  fireTag(AnalyticsTags.lumoSosCall);
  await inTime(report(), patience);
  void openUrl({ phone: helpAgentNumbers.sos });
}

/** A visitor has nothing to report. */
async function report(): Promise<void> {
  const member = await storedMember();
  if (!member) return;
  const caller = callerOf(member);
  // Never asks for access: the question would stand before the dialler.
  const position = await inTime(findPosition(false), searchLimit);
  const location = {
    longitude: String(position?.longitude ?? ''),
    latitude: String(position?.latitude ?? ''),
  };
  await fetchData.sosCall({ ...caller, location });
}

const callerOf = ({ adherent, beneficiaries }: UserInfo): Omit<SosCallRequest, 'location'> => ({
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
  beneficiaries: beneficiaries?.map(({ beneficiaryName }) => ({
    nomBeneficiaire: beneficiaryName,
  })),
});
