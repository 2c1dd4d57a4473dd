import type { Adherent, Beneficiary, UserInfo } from '../src/core/server/records/member.ts';
import type { Account } from './identity/accounts.ts';
import type { World } from './world.ts';

export const demoPassword = 'Bienvenue2026';

type Person = Pick<Beneficiary, 'beneficiaryName' | 'sex' | 'birthDate' | 'type'>;

type DemoMember = {
  /** What this member is there to show. */
  shows: string;
  login: string;
  contractType: string;
  state?: string;
  family: Person[];
  account?: Partial<Account>;
};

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
    shows: 'complémentaire AMC AMO',
    login: '0600000003',
    contractType: 'AMC AMO',
    family: family('Hanane Idrissi', 'F', 'Omar Idrissi'),
  },
  {
    shows: 'contrat AMC CNSS',
    login: '0600000004',
    contractType: 'AMC CNSS',
    family: family('Mehdi Tazi', 'M', 'Sara Tazi', 'Rayan Tazi', 'Yasmine Tazi', 'Anas Tazi'),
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
    login: 'nora.sebti@exemple.ma',
    contractType: 'PDH',
    family: family('Nora Sebti', 'F', 'Hicham Sebti', 'Aya Sebti'),
  },
];

function recordOf({ login, contractType, state, family }: DemoMember, position: number): UserInfo {
  const adherentNumber = String(1001 + position);
  const principal = family[0]!;
  const adherent: Adherent = {
    name: principal.beneficiaryName,
    sex: principal.sex,
    phone: login,
    email: `membre${adherentNumber}@exemple.ma`,
    birthDate: principal.birthDate,
    adhesionDate: '01/01/2019',
    adherentNumber,
    contractNumber: 77_100 + position,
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
  return {
    adherent,
    beneficiaries: family.map((person, index) => ({
      ...person,
      adhesionDate: '01/01/2019',
      adherentNumber,
      beneficiaryNumber: String((1001 + position) * 10 + index),
      email: null,
      stateCode: 'EC',
    })),
    avatar: null,
  };
}

/** Lets the demo members in: a login, a password and a record each. */
export function seedMembers({ accounts, members }: World): void {
  demoMembers.forEach((member, position) => {
    const record = recordOf(member, position);
    const memberNumber = String(record.adherent.adherentNumber);
    members.set(memberNumber, record);
    accounts.all.push({
      login: member.login,
      password: demoPassword,
      memberNumber,
      ...member.account,
    });
  });
}
