/*
 * Makes up prior approvals for a member, so that the screens have something to show. Position 0 is
 * the newest: the first positions walk through a fixed table of situations, and the rest repeat a
 * few settled ones. Each approval starts from general values chosen by position, and its situation
 * is laid over them last.
 */
import type { UserInfo } from '../../../src/core/server/records/member.ts';
import { daysSince, kindsOf, type Sources, turn } from '../folders/demo.ts';
import { cares } from '../folders/demoTables.ts';
import { form } from './forms.ts';
import type { PriorApproval } from './PriorApproval.ts';

/**
 * Only the status is required. Other fields given here replace the general values.
 */
type Situation = Pick<PriorApproval, 'status'> & Partial<PriorApproval>;

/**
 * Spreading a situation copies only the reference, so the approvals of different members share
 * this array. Replace it on an approval rather than editing it in place.
 */
const askedFor = ['Ordonnance médicale', 'Compte rendu opératoire', 'Devis détaillé'];

/** Every status, with the special cases that the screens tell apart; newest first. */
const situations: Situation[] = [
  { status: '1', services: [] },
  { status: '2' },
  { status: '7', askedFor, canUpload: true },
  { status: '5' },
  { status: '8', counterVisit: 'CV_OFFICE' },
  { status: '6', motif: 'Soins non couverts par votre contrat.' },
  { status: '10' },
  { status: '7', askedFor: askedFor.slice(2) },
  { status: 'a' },
  { status: '9' },
  { status: '3', services: [] },
  { status: '8', counterVisit: 'CV_HOME' },
  { status: '8', counterVisit: 'CV_HOSPITAL' },
  { status: '8', counterVisit: 'CV_FOLDER' },
  { status: '4' },
  { status: 'Complément d’information reçus' },
  { status: 'soumis pour MAJ affiliation 4/838' },
  { status: 'Rapport mc_recu' },
  { status: '5', pathology: null, city: null, email: null },
];

/** Those whose status is rare above. */
const older: Situation[] = [
  { status: '5' },
  { status: 'a' },
  { status: '6', motif: 'Soins non couverts par votre contrat.' },
];

/**
 * The order matters: approvals at even positions take the first four, those at odd positions take
 * all five, including 'Autres'.
 */
const documents = [
  { kind: 'Prescription Médicale', name: 'ordonnance du médecin.pdf' },
  { kind: 'CIN Assuré', name: 'CIN recto.pdf' },
  { kind: 'CIN Assuré', name: 'CIN verso.pdf' },
  { kind: 'Devis', name: 'devis.pdf' },
  { kind: 'Autres', name: 'compte rendu.pdf' },
];

/** What a member has asked for in the last months: nothing without a running health contract. */
export function demoApprovals(
  { clock, nextNumber }: Sources,
  member: UserInfo,
  amount = 50,
): PriorApproval[] {
  // Returns before a number is drawn or a date is worked out.
  if (!kindsOf(member).includes('FACTURE')) return [];
  const { phone, email } = member.adherent;
  // nextNumber is called without its object, so it must not depend on this. It supplies both the
  // approval numbers and the document ids.
  return Array.from({ length: amount }, (_, position) => {
    // The table has 19 entries, so positions 0 to 18 use it and position 19 is the first to fall
    // back on older.
    const situation = situations[position] ?? turn(older, position);
    // The status date lies halfway between the request and today: with an age of 9, the request is
    // 9 days old and its status 4, since the half is rounded down.
    const age = daysSince(position);
    // Fees are summed from these services before the situation is applied. Approvals with status
    // '1' or '3' therefore show no lines but still have an amount.
    const { doctor, pathology, services } = turn(cares, position);
    return {
      number: String(nextNumber()),
      requested: clock.day(-age),
      treated: clock.day(-Math.floor(age / 2)),
      beneficiary: turn(member.beneficiaries, position),
      provider: turn(form.prestataires, position).typePrestataire,
      city: turn(['Casablanca', 'Rabat', 'Marrakech', 'Fès'], position),
      doctor: doctor ?? 'Samira Naciri',
      pathology,
      fees: services.reduce((total, { fees }) => total + fees, 0),
      services,
      phone,
      email: email ?? null,
      // The last kind shows only where there is one.
      documents: documents
        .slice(0, position % 2 ? 5 : 4)
        .map((document) => ({ id: nextNumber(), ...document })),
      motif: null,
      askedFor: [],
      canUpload: false,
      counterVisit: null,
      claimable: position % 3 !== 2,
      ...situation,
    };
  });
}
