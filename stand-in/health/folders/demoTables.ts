/*
 * Holds the fixed material for demo folders: the situations they stand in, the cares they are for
 * and the names of their documents. The situations of a kind come as one ordered list, and the
 * position in it decides the age of a folder, its care, its beneficiary and its documents. Where a
 * care and a situation both give a field, the situation wins, which is how a folder can go without
 * a doctor.
 */
import type { Folder, FolderKind, Payment } from './Folder.ts';

/** Where a folder stands. */
export type Situation = Pick<Folder, 'status'> &
  Partial<Pick<Folder, 'group' | 'motifs' | 'issuer' | 'counterVisit' | 'doctor'>> & {
    /**
     * The bank account is left out because it depends on the member; it is filled in when the
     * folder is made.
     */
    payment?: Omit<Payment, 'rib'>;
  };

const issuer = 'Lumo Assurance';
/**
 * Order matters, as the situations take slices: slice(2) asks for the report alone, slice(0, 1)
 * for the prescription alone.
 */
const requested = ['Ordonnance médicale', 'Facture originale du prestataire', 'Compte rendu'];
const late = 'Dossier reçu après le délai de dépôt prévu au contrat.';

/**
 * Six pairs, the three payees of "Virement" before those of "Chèque". The first one, "Virement" to
 * "Assuré", serves wherever an ordinary payment is needed; the other five each get a situation of
 * their own.
 */
const payments = ['Virement', 'Chèque'].flatMap((mode) =>
  ['Assuré', 'Client', 'Intermédiaire'].map((payee) => ({ mode, payee })),
);

/** Every status, with the special cases that the screens tell apart; newest first. */
const situations: Situation[] = [
  { status: 'EA' },
  { status: 'EA', doctor: null },
  { status: 'ET' },
  { status: 'CI_C', issuer, motifs: requested },
  { status: 'CV', counterVisit: 'CV_OFFICE' },
  { status: 'DR' },
  { status: 'RE', payment: payments[0] },
  { status: 'RJ_C', motifs: [late] },
  { status: 'CI_M', issuer, motifs: requested.slice(2) },
  { status: 'CR', issuer, motifs: requested.slice(0, 1) },
  { status: 'EV' },
  { status: 'AC' },
  { status: 'CV', counterVisit: 'CV_HOME' },
  { status: 'CV', counterVisit: 'CV_HOSPITAL' },
  { status: 'CV', counterVisit: 'CV_FOLDER' },
  { status: 'R_CV', counterVisit: 'CV_OFFICE' },
  { status: 'CI_C', motifs: requested.slice(1) },
  { status: 'CH' },
  { status: 'RJ_E' },
  { status: 'RJ', motifs: ['Soins non couverts par votre contrat.'] },
  ...payments.slice(1).map((payment): Situation => ({ status: 'RE', payment })),
];

/** What only one kind of folder tells apart. */
const ownSituations: Partial<Record<FolderKind, Situation[]>> = {
  FACTURE: [
    { status: 'RE', payment: { mode: 'Espèces', payee: 'Assuré' } },
    { status: 'CH', group: '5', payment: payments[0] },
    { status: 'ET', group: '3' },
  ],
  DEVIS: [{ status: 'EA', group: '6' }],
  AMC: [{ status: 'RE', group: '1', payment: payments[0] }],
};

/**
 * This object and the next recur many times in a list. Folders copy their fields but share the
 * nested motifs array, so replace that array in a folder rather than push to it.
 */
const reimbursed: Situation = { status: 'RE', payment: payments[0] };
const rejected: Situation = { status: 'RJ_C', motifs: [late] };

/** Those that a list can be filtered by and that are rare above: enough of them to page through. */
const older: Record<FolderKind, Situation[]> = {
  FACTURE: [reimbursed, rejected],
  DEVIS: [{ status: 'AC' }, rejected],
  AMC: [{ status: 'EA' }, reimbursed, rejected],
};

/**
 * Repeated ones go last and so become the oldest. For "FACTURE" that makes 25 common situations, 3
 * of its own and 10 times 2 older ones: 48 folders. "DEVIS" gets 46 and "AMC" 56.
 */
export const situationsOf = (kind: FolderKind): Situation[] => [
  ...situations,
  ...(ownSituations[kind] ?? []),
  ...Array.from({ length: 10 }, () => older[kind]).flat(),
];

type Care = Pick<Folder, 'nature' | 'pathology' | 'doctor' | 'services'>;

/**
 * Quotes use the second to the fourth of these, cut out by position below, so a care added or
 * moved among them changes what quotes are for. Folders of the same care share its services array.
 */
export const cares: Care[] = [
  {
    nature: 'MEDICALE',
    pathology: 'Angine',
    doctor: 'Amina Benjelloun',
    services: [
      { name: 'Consultation généraliste', fees: 250, base: 250, rate: 80 },
      { name: 'Médicaments', fees: 186.5, base: 160, rate: 70 },
    ],
  },
  {
    nature: 'OPTIQUE',
    pathology: null,
    doctor: 'Hicham Skalli',
    services: [
      { name: 'Monture', fees: 900, base: 500, rate: 100 },
      { name: 'Verres correcteurs', fees: 1400, base: 1200, rate: 80 },
    ],
  },
  {
    nature: 'DENTAIRE',
    pathology: null,
    doctor: 'Mohammed Abdellatif Benabdeljalil',
    services: [
      { name: 'Détartrage', fees: 400, base: 300, rate: 80 },
      { name: 'Couronne céramique', fees: 2500, base: 1800, rate: 80 },
    ],
  },
  {
    nature: 'MEDICALE',
    pathology: 'Lombalgie',
    doctor: 'Khadija Ouazzani',
    services: [{ name: 'Kinésithérapie, 10 séances', fees: 1500, base: 1000, rate: 80 }],
  },
  {
    nature: 'MEDICALE',
    pathology: null,
    doctor: 'Rachida El Amrani',
    services: [
      { name: 'Consultation spécialiste', fees: 400, base: 300, rate: 80 },
      { name: 'Échographie', fees: 600, base: 500, rate: 80 },
      { name: 'Analyses de laboratoire', fees: 780, base: 700, rate: 90 },
    ],
  },
];

/** The care that one asks a quote for. */
export const plannedCares = cares.slice(1, 4);

/** Names as members give them: long, without ending, in capitals, or none at all. */
export const documentNames = [
  'feuille de soins.pdf',
  'ordonnance du medecin traitant.pdf',
  'facture.jpg',
  'radio.12.03.png',
  'attestation',
  'RECU.PDF',
  'scan.jpeg',
  '',
];
