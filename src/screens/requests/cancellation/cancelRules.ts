import { type TextKey, translate } from '../../../core/i18n/translate';
import type { PecStatusCode } from '../../../core/server/records/pec';
import { pecStatus } from '../../../core/tables/folders';

/** What a member can choose from, by the keys of the texts. */
export const motifs = [
  'entryError',
  'cancel_pec_motifs_2',
  'cancel_pec_motifs_3',
  'cancel_pec_motifs_4',
  'cancel_pec_motifs_5',
  'cancel_pec_motifs_6',
] as const satisfies TextKey[];

/** What he has to accept. */
export const conditions = [
  'cancel_pec_first_condition',
  'cancel_pec_second_condition',
] as const satisfies TextKey[];

export type Condition = (typeof conditions)[number];

export type CancelForm = {
  choosedMotif: (typeof motifs)[number] | null;
  /** Takes the place of a motif, or adds to it. */
  othersInput: string;
  accepted: readonly Condition[];
};

export const emptyForm: CancelForm = { choosedMotif: null, othersInput: '', accepted: [] };

/** The insurer reads the motif as the member saw it, in his language. */
export const motifOf = ({ choosedMotif, othersInput }: CancelForm) =>
  [choosedMotif && translate(choosedMotif), othersInput].filter(Boolean).join(' ');

export const canProgress = (form: CancelForm) =>
  motifOf(form) !== '' && conditions.every((condition) => form.accepted.includes(condition));

const untreated: PecStatusCode[] = [
  pecStatus.intermediaryOrEmployerApproval,
  pecStatus.underApprovalByCie,
];

/** What nobody has treated yet is cancelled at once; the rest is checked first. */
export const shouldBeCanceledAuto = (etatPec: PecStatusCode) => untreated.includes(etatPec);
