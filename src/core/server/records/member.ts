import type { Sum } from '../../i18n/money';
import { countable, flag, id, list, orElse, readable, record, spare, text } from '../shapes';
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
  sex?: Sex | null;
  /** Also the login. */
  phone: string;
  email?: string | null;
  birthDate?: string | null;
  adhesionDate?: string | null;
  adherentNumber: string | number;
  contractNumber: string | number;
  category: string | number;
  contractType: string;
  contractTypeMobile?: string | null;
  /** "En cours", "Garantie suspendue" or another state. */
  adherentState?: string | null;
  /** The employer. */
  client?: string | null;
  /** The broker who advises the contract. */
  intermediate?: string | null;
  matricule?: string | null;
  familySituation?: string | null;
  cin?: string | null;
  secondaryAddress?: string | null;
  secondaryPhone?: string | null;
};

export type Beneficiary = {
  beneficiaryName: string;
  type?: 'Adhérent principal' | 'Conjoint' | 'Enfant' | null;
  sex?: Sex | null;
  birthDate?: string | null;
  adhesionDate?: string | null;
  adherentNumber?: string | number;
  beneficiaryNumber: string;
  email?: string | null;
  /** "EC" or absent: active. */
  stateCode?: string | null;
};

/** Counters and bank account of the health contract. */
export type PdhDashboard = {
  factureCount?: number | null;
  devisCount?: number | null;
  pecCount?: number | null;
  total?: number | null;
  notQualifiedFiles?: NotQualifiedFile[] | null;
  rib: RibSummary | null;
  modifyRib: boolean;
};

/** A deposited claim that nobody has looked at yet. */
export type NotQualifiedFile = {
  doctor?: string | null;
  fees?: Sum;
  receptionDate?: string | null;
  adherentName?: string | null;
  declarationNumber?: string | number | null;
};

/** Counters and bank account of the complementary-cover contract. */
export type AmcDashboard = {
  countFiledRecords?: number | null;
  countCurrentRecords?: number | null;
  countReimbursedRecords?: number | null;
  missingDocumentsAlert: boolean;
  rib: RibSummary | null;
  modifyRib: boolean;
};

const said = orElse(text, '');
const dashboard = { rib: orElse(ribSummary, null), modifyRib: flag };

/** Of what the phone has stored, too. */
export const memberShape = record<UserInfo>({
  adherent: record<Adherent>({
    adherentNumber: id,
    name: said,
    phone: said,
    contractType: said,
    ...readable(
      'sex',
      'email',
      'birthDate',
      'adhesionDate',
      'contractTypeMobile',
      'adherentState',
      'client',
      'intermediate',
      'matricule',
      'familySituation',
      'cin',
      'secondaryAddress',
      'secondaryPhone',
    ),
  }),
  beneficiaries: orElse(
    list(
      record<Beneficiary>({
        beneficiaryName: said,
        beneficiaryNumber: said,
        ...readable('type', 'sex', 'birthDate', 'adhesionDate', 'email', 'stateCode'),
      }),
    ),
    [],
  ),
  avatar: orElse(text, null),
  pdhDashboard: spare(
    record<PdhDashboard>({
      ...dashboard,
      ...countable('factureCount', 'devisCount', 'pecCount', 'total'),
      notQualifiedFiles: spare(
        list(record<NotQualifiedFile>(readable('doctor', 'receptionDate', 'adherentName'))),
      ),
    }),
  ),
  amcDashboard: spare(
    record<AmcDashboard>({
      ...dashboard,
      ...countable('countFiledRecords', 'countCurrentRecords', 'countReimbursedRecords'),
      missingDocumentsAlert: flag,
    }),
  ),
});
