import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import type { PecDetail, PecDocument, PecStatusCode } from '../../../core/server/records/pec';
import { pecStatus } from '../../../core/tables/folders';
import { counterVisitType } from '../kit/cards/counterVisit';
import type { Letter } from '../kit/cards/letters';

/** The member has to go and see the insurer's medical adviser. */
export const isOfficeVisit = ({ etatPec, lastCorrespondence }: PecDetail): boolean =>
  etatPec === pecStatus.againstVisit &&
  lastCorrespondence?.counterVisitType === counterVisitType.office;

const letters: Partial<Record<PecStatusCode, Letter>> = {
  [pecStatus.granted]: {
    title: 'pec_detail_remboursed_correspondence_letter_title',
    name: 'pec_detail_remboursed_correspondence_letter_description',
    event: AnalyticsTags.pecAgreementLetter,
  },
  [pecStatus.rejectedByBO]: {
    title: 'pec_detail_rejected_correspondence_letter_title',
    name: 'pec_detail_rejected_correspondence_letter_description',
    event: AnalyticsTags.rejectLetter,
  },
  [pecStatus.againstVisit]: {
    title: 'pec_detail_against_visit_correspondence_letter_title',
    name: 'pec_detail_against_visit_correspondence_letter_description',
    event: AnalyticsTags.againstVisitLetter,
  },
};

/** What the member can download. A counter-visit brings a letter only when he has to go there. */
export const letterOf = (detail: PecDetail): Letter | undefined =>
  detail.etatPec === pecStatus.againstVisit && !isOfficeVisit(detail)
    ? undefined
    : letters[detail.etatPec];

/** The kinds of documents as the servers name them: shown so in every language. */
const documentType = {
  prescription: 'Prescription Médicale',
  cin: 'CIN Assuré',
  devis: 'Devis',
  other: 'Autres',
} as const;

const { other, ...known } = documentType;
const kinds: readonly string[] = Object.values(known);

export type DocumentGroup = { label: string; documents: PecDocument[] };

/** The documents of a request by their kind. Only the last group goes when it is empty. */
export function documentGroups(all?: PecDocument[] | null): DocumentGroup[] {
  const documents = all ?? [];
  const groups = kinds.map((label) => ({
    label,
    documents: documents.filter(({ libelle }) => libelle === label),
  }));
  const others = documents.filter(({ libelle }) => !kinds.includes(libelle ?? ''));
  return others.length > 0 ? [...groups, { label: other, documents: others }] : groups;
}
