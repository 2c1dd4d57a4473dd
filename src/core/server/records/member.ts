import { flag, id, list, optional, orElse, record, text } from '../shapes';
import { type RibSummary, ribSummary } from './rib';

/** What the health API says of the logged-in member (`fetchData.getUserInfo`). */
export type UserInfo = {
  adherent: Adherent;
  /** Every person covered by the contract, the member included. */
  beneficiaries: Beneficiary[];
  /** Profile picture as base64 JPEG. */
  avatar: string | null;
  pdhDashboard?: PdhDashboard | null;
  amcDashboard?: AmcDashboard | null;
};

/** "A": not given. */
export type Sex = 'F' | 'M' | 'A';

export type Adherent = {
  name: string;
  sex: Sex;
  /** Also the login. */
  phone: string;
  email?: string | null;
  birthDate?: string;
  adhesionDate?: string;
  adherentNumber: string | number;
  contractNumber: string | number;
  category: string | number;
  contractType: string;
  contractTypeMobile?: string;
  /** "En cours", "Garantie suspendue" or another state. */
  adherentState?: string;
  /** The employer. */
  client?: string;
  /** The broker who advises the contract. */
  intermediate?: string;
  matricule?: string;
  familySituation?: string;
  cin?: string;
  secondaryAddress?: string | null;
  secondaryPhone?: string | null;
};

export type Beneficiary = {
  beneficiaryName: string;
  type: 'Adhérent principal' | 'Conjoint' | 'Enfant';
  sex: Sex;
  birthDate?: string;
  adhesionDate?: string;
  adherentNumber?: string | number;
  beneficiaryNumber: string;
  email?: string | null;
  /** "EC" or absent: active. */
  stateCode?: string;
};

/** Counters and bank account of the health contract. */
export type PdhDashboard = {
  factureCount: number;
  devisCount: number;
  pecCount: number;
  total?: number;
  notQualifiedFiles: NotQualifiedFile[] | null;
  rib: RibSummary | null;
  modifyRib: boolean;
};

/** A deposited claim that nobody has looked at yet. */
export type NotQualifiedFile = {
  doctor?: string;
  fees: number;
  receptionDate: string;
  adherentName: string;
  declarationNumber: string | number;
};

/** Counters and bank account of the complementary-cover contract. */
export type AmcDashboard = {
  countFiledRecords: number;
  countCurrentRecords: number;
  countReimbursedRecords: number;
  missingDocumentsAlert: boolean;
  rib: RibSummary | null;
  modifyRib: boolean;
};

const rib = orElse(ribSummary, null);

/** Of what the phone has stored, too. */
export const memberShape = record<UserInfo>({
  adherent: record<Adherent>({ adherentNumber: id }),
  beneficiaries: orElse(list(record<Beneficiary>({ beneficiaryName: orElse(text, '') })), []),
  pdhDashboard: optional(
    record<PdhDashboard>({
      notQualifiedFiles: orElse(list(record<NotQualifiedFile>({ declarationNumber: id })), null),
      rib,
      modifyRib: flag,
    }),
  ),
  amcDashboard: optional(record<AmcDashboard>({ rib, modifyRib: flag })),
});
