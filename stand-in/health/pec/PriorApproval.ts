/*
 * Defines a prior approval as it is stored, and the two shapes in which it is shown: a short
 * summary for lists and a full detail for one request. Both derive the label and the granted
 * amount from the status and the service lines, so neither is stored and a change of status shows
 * at once. The functions here only read the approval; creating and changing it happens elsewhere.
 */
import type { CounterVisitType } from '../../../src/core/server/records/folders.ts';
import type { Beneficiary, UserInfo } from '../../../src/core/server/records/member.ts';
import type {
  PecCorrespondence,
  PecDetail,
  PecMobileStatus,
  PecStatusCode,
  PecSummary,
} from '../../../src/core/server/records/pec.ts';
import { reimbursed, type Service } from '../folders/Folder.ts';

export type PriorApproval = {
  /**
   * Kept as text, and lookups convert the number they are given with String before comparing.
   */
  number: string;
  status: PecStatusCode;
  /** "DD/MM/YYYY": of the request, and of its status. */
  requested: string;
  /**
   * Must be set again whenever the status changes: the count of requests in progress uses this
   * date to tell recent ones.
   */
  treated: string;
  beneficiary: Beneficiary;
  provider: string;
  city: string | null;
  doctor: string;
  pathology: string | null;
  /**
   * The amount stated for the request. It stands on its own, as services may be empty while this
   * is not.
   */
  fees: number;
  /** Lines of the quote; none before the insurer has read it. */
  services: Service[];
  phone: string;
  email: string | null;
  documents: { id: number; name: string; kind: string }[];
  /** Why it was rejected. */
  motif: string | null;
  /** The documents asked for, and whether the app may send them. */
  askedFor: string[];
  canUpload: boolean;
  counterVisit: CounterVisitType | null;
  /** The member may ask for help with it. */
  claimable: boolean;
};

/**
 * Some codes are whole phrases rather than digits, and must match character for character. The
 * Record type requires a label for each code.
 */
const labels: Record<PecStatusCode, string> = {
  '1': 'En attente de l’employeur',
  '2': 'En cours d’étude par la compagnie',
  '3': 'Rejetée par l’employeur',
  '4': 'Délai dépassé',
  '5': 'Accordée',
  '6': 'Rejetée par la compagnie',
  '7': 'Complément d’information',
  '8': 'Contre-visite',
  '9': 'Annulation en cours',
  '10': 'Documents reçus',
  a: 'Annulée',
  'Complément d’information reçus': 'Complément d’information reçus',
  'soumis pour MAJ affiliation 4/838': 'Mise à jour de l’affiliation',
  'Rapport mc_recu': 'Rapport du médecin conseil reçu',
};

/**
 * Only the statuses that end a request are listed. Both kinds of rejection, '3' and '6', fall into
 * group '4'.
 */
const closedGroups: Partial<Record<PecStatusCode, PecMobileStatus>> = {
  '5': '2',
  a: '3',
  '3': '4',
  '6': '4',
};

/**
 * A status missing from the table counts as in progress: '7' gives '1', and so does '9', while 'a'
 * gives '3'.
 */
export const groupOf = ({ status }: PriorApproval): PecMobileStatus => closedGroups[status] ?? '1';

/**
 * Null means that nothing has been decided in the member's favour, which differs from 0. With
 * status '5' and lines reimbursed at 280 and 100 the result is 380; with status '2' the same lines
 * give null.
 */
const granted = ({ status, services }: PriorApproval) =>
  status === '5' ? services.reduce((total, service) => total + reimbursed(service), 0) : null;

export const summary = (approval: PriorApproval): PecSummary => ({
  numeroDeclaration: approval.number,
  statut: approval.status,
  etatLibelle: labels[approval.status],
  montantAccorde: granted(approval),
  montantEnregiste: approval.fees,
  dateSaisie: approval.requested,
  libelleTypePrestataire: approval.provider,
  medecin: approval.doctor,
  nomBeneficiaire: approval.beneficiary.beneficiaryName,
});

const adviser = {
  medecin: 'Nabil Cherkaoui',
  adresseMedecin: '45, avenue Hassan II',
  villeMedecin: 'Rabat',
  telephoneMedecin: '05 37 20 61 15',
};

/**
 * There is a letter only if it has something to say: a reason, a counter-visit or documents asked
 * for. The adviser's details are added just for a counter-visit, as spreading null adds no fields.
 */
function letter({ motif, askedFor, counterVisit }: PriorApproval): PecCorrespondence | null {
  if (!motif && !counterVisit && askedFor.length === 0) return null;
  return {
    motif,
    detailCorrespondance: askedFor.map((name) => ({ motif: name })),
    counterVisitType: counterVisit,
    ...(counterVisit && adviser),
  };
}

/**
 * Without service lines, detailDeclarations is undefined, so JSON leaves the key out instead of
 * sending an empty list. Lines that do exist show their fees under any status, but their
 * reimbursement only under '5'. The beneficiary number is stored as text and sent as a number.
 */
export function detail(approval: PriorApproval, { adherent }: UserInfo): PecDetail {
  const { beneficiary, services, status } = approval;
  return {
    numeroDeclaration: approval.number,
    etatPec: status,
    etatLibelle: labels[status],
    dateEtatPec: approval.treated,
    dateDemande: approval.requested,
    numeroBeneficiaire: Number(beneficiary.beneficiaryNumber),
    malade: beneficiary.beneficiaryName,
    rang: beneficiary.type,
    libelleTypePrestataire: approval.provider,
    ville: approval.city,
    medecin: approval.doctor,
    pathologie: approval.pathology,
    frais: approval.fees,
    decompte: granted(approval),
    demandeur: adherent.name,
    name: adherent.name,
    telephone: approval.phone,
    email: approval.email,
    pecUpload: approval.canUpload,
    claimable: approval.claimable,
    detailDeclarations:
      services.length === 0
        ? undefined
        : services.map((service) => ({
            nomPrestation: service.name,
            fraisEngage: service.fees,
            decompte: status === '5' ? reimbursed(service) : null,
          })),
    documents: approval.documents.map(({ id, name, kind }) => ({
      libelle: kind,
      numeroDocument: id,
      nomDocument: name,
    })),
    lastCorrespondence: letter(approval),
  };
}
