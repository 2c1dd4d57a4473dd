/*
 * Describes the demo people and turns them into the records that the servers work with. The server
 * calls seedMembers once on a new world, before it listens. People with a login get a record, a
 * bank account and an account to log in with; newcomers get just a record, which registration can
 * find. The tables hold what differs between people, and recordOf fills in the rest.
 */
import type { Adherent, Beneficiary, UserInfo } from '../src/core/server/records/member.ts';
import type { BankStory } from './health/account/bankAccounts.ts';
import type { Account } from './identity/accounts.ts';
import type { World } from './world.ts';

/**
 * Shared by the seeded members, and printed by the dev tool next to their logins.
 */
export const demoPassword = 'Bienvenue2026';

/**
 * What the tables say of a person; numbers, dates of joining and state codes are added by
 * recordOf.
 */
type Person = Pick<Beneficiary, 'beneficiaryName' | 'sex' | 'birthDate' | 'type'>;

type Insured = {
  /** What this member is there to show. */
  shows: string;
  contractType: string;
  /**
   * "En cours" when not given.
   */
  state?: string;
  /**
   * The principal member comes first: recordOf copies the name, sex and birth date of that entry
   * into the contract holder, and can't work with an empty family.
   */
  family: Person[];
};

type DemoMember = Insured & {
  /**
   * Also the phone number in the member's record, even where the account logs in with something
   * else.
   */
  login: string;
  /**
   * Laid over the usual account last, so what is given here wins.
   */
  account?: Partial<Account>;
  /** How the requests to change the bank account went. */
  bank?: BankStory;
  /** How many there are, when it is not the usual number. */
  priorApprovals?: number;
};

/**
 * Builds a family in the order principal, spouse, children. The spouse gets the other sex;
 * children alternate, beginning with a girl. Their birth dates come from their position: the first
 * is born 10/06/2012, the second 11/06/2013. This works for up to eight children, as a ninth would
 * get the year 20110.
 */
const family = (name: string, sex: 'F' | 'M', spouse: string, ...children: string[]): Person[] => [
  { beneficiaryName: name, sex, birthDate: '14/03/1984', type: 'Adhérent principal' },
  {
    beneficiaryName: spouse,
    sex: sex === 'F' ? 'M' : 'F',
    birthDate: '02/09/1983',
    type: 'Conjoint',
  },
  ...children.map(
    (child, index): Person => ({
      beneficiaryName: child,
      sex: index % 2 ? 'M' : 'F',
      birthDate: `1${index}/06/201${index + 2}`,
      type: 'Enfant',
    }),
  ),
];

/**
 * The position in this list gives the member number: the first is 1001, the tenth 1010. A new
 * entry anywhere but at the end therefore renumbers those after it.
 */
export const demoMembers: DemoMember[] = [
  {
    shows: 'contrat santé, avec conjoint et enfants',
    login: '0600000001',
    contractType: 'PDH',
    family: family('Salma Bennani', 'F', 'Youssef Bennani', 'Lina Bennani', 'Adam Bennani'),
  },
  {
    shows: 'complémentaire AMC CNOPS',
    login: '0600000002',
    contractType: 'AMC CNOPS',
    family: family('Karim Alaoui', 'M', 'Nadia Alaoui', 'Inès Alaoui'),
  },
  {
    shows: 'complémentaire AMC AMO, nouveau RIB en attente',
    login: '0600000003',
    contractType: 'AMC AMO',
    family: family('Hanane Idrissi', 'F', 'Omar Idrissi'),
    bank: 'waiting',
  },
  {
    shows: 'contrat AMC CNSS, nouveau RIB refusé',
    login: '0600000004',
    contractType: 'AMC CNSS',
    family: family('Mehdi Tazi', 'M', 'Sara Tazi', 'Rayan Tazi', 'Yasmine Tazi', 'Anas Tazi'),
    bank: 'refused',
  },
  {
    shows: 'contrat VER IZUV',
    login: '0600000005',
    contractType: 'VER IZUV',
    family: family('Leïla Fassi', 'F', 'Amine Fassi'),
  },
  {
    shows: 'garantie suspendue',
    login: '0600000006',
    contractType: 'PDH',
    state: 'Garantie suspendue',
    family: family('Rachid Berrada', 'M', 'Zineb Berrada'),
  },
  {
    shows: 'contrat résilié : l’accès est refusé',
    login: '0600000007',
    contractType: 'PDH',
    state: 'Résilié',
    family: family('Samir Chraibi', 'M', 'Hind Chraibi'),
  },
  {
    shows: 'mot de passe temporaire, à changer',
    login: '0600000008',
    contractType: 'PDH',
    family: family('Imane Lahlou', 'F', 'Driss Lahlou'),
    account: { isTemporary: true },
  },
  {
    shows: 'ancienne connexion par e-mail, à remplacer par un téléphone',
    login: '0600000009',
    contractType: 'PDH',
    family: family('Nora Sebti', 'F', 'Hicham Sebti', 'Aya Sebti'),
    account: { login: 'nora.sebti@exemple.ma', phone: '0600000009' },
  },
  {
    shows: 'contrat santé, avec 1 000 prises en charge',
    login: '0600000010',
    contractType: 'PDH',
    family: family('Zakaria Filali', 'M', 'Houda Filali', 'Malak Filali', 'Ziad Filali'),
    priorApprovals: 1000,
  },
];

/**
 * Insured people who have no account yet. The first one registers with the birth date 14/03/1984
 * and either the affiliation number 2001, the HR number M2001 or the identity card AB2001.
 */
const demoNewcomers: (Insured & { number: number })[] = [
  {
    shows: 'contrat santé',
    number: 2001,
    contractType: 'PDH',
    family: family('Ghita Mansouri', 'F', 'Othmane Mansouri', 'Ilyas Mansouri'),
  },
  {
    shows: 'complémentaire AMC CNOPS',
    number: 2002,
    contractType: 'AMC CNOPS',
    family: family('Hamza Kettani', 'M', 'Meryem Kettani'),
  },
  {
    shows: 'complémentaire AMC AMO, garantie suspendue',
    number: 2003,
    contractType: 'AMC AMO',
    state: 'Garantie suspendue',
    family: family('Soukaina Rami', 'F', 'Bilal Rami'),
  },
];

function recordOf(insured: Insured, number: number, phone = ''): UserInfo {
  const { contractType, state, family } = insured;
  const adherentNumber = String(number);
  const principal = family[0]!;
  const adherent: Adherent = {
    name: principal.beneficiaryName,
    sex: principal.sex,
    phone,
    email: `membre${adherentNumber}@exemple.ma`,
    birthDate: principal.birthDate,
    adhesionDate: '01/01/2019',
    adherentNumber,
    contractNumber: 76_099 + number,
    category: 'A1',
    contractType,
    contractTypeMobile: contractType,
    adherentState: state ?? 'En cours',
    client: 'Société Exemple',
    intermediate: 'Courtier Exemple',
    matricule: `M${adherentNumber}`,
    familySituation: 'Marié(e)',
    cin: `AB${adherentNumber}`,
    secondaryAddress: null,
    secondaryPhone: null,
  };
  // Beneficiary numbers are the member number with the position as a last digit: in family 1001
  // the principal is 10010, the spouse 10011 and the first child 10012. An eleventh person would
  // get 10020, the principal's number in family 1002.
  return {
    adherent,
    beneficiaries: family.map((person, index) => ({
      ...person,
      adhesionDate: '01/01/2019',
      adherentNumber,
      beneficiaryNumber: String(number * 10 + index),
      email: null,
      stateCode: 'EC',
    })),
    avatar: null,
  };
}

/** Fills the servers: a record for everyone, and for the members a login and a bank account. */
export function seedMembers({ accounts, approvalCounts, bankAccounts, members }: World): void {
  // Newcomers get no login or bank account here, which leaves them free to register. Their numbers
  // are fixed in the table and must stay clear of those that count up from 1001.
  for (const newcomer of demoNewcomers) {
    members.set(String(newcomer.number), recordOf(newcomer, newcomer.number));
  }
  demoMembers.forEach((member, position) => {
    const record = recordOf(member, 1001 + position, member.login);
    const memberNumber = String(record.adherent.adherentNumber);
    // The key is text, the same as the account's memberNumber, by which the world gets from a
    // token to this record.
    members.set(memberNumber, record);
    bankAccounts.open(memberNumber, member.bank ?? 'changed');
    // Keyed by the record object, not by its number, so it must be the very object that was put
    // into members.
    if (member.priorApprovals) approvalCounts.set(record, member.priorApprovals);
    // The member's own account fields come last. Nora Sebti's login thus becomes her e-mail
    // address, while her phone number goes into phone; Accounts.find accepts either.
    accounts.all.push({
      login: member.login,
      password: demoPassword,
      memberNumber,
      ...member.account,
    });
  });
}
