/*
 * Holds the decisions about a request that its views share: whether the member has to visit a
 * doctor, which letter can be downloaded, and how the documents are grouped. They are plain
 * functions of the record. The rules on visits and letters are handed on to `statusRules`, which
 * the quote page uses for its visits as well.
 */
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import type { PecDetail, PecDocument, PecStatusCode } from '../../../core/server/records/pec';
import { pecStatus } from '../../../core/tables/folders';
import type { Letter } from '../kit/rules/letters';
import { isOfficeVisit, letterFor } from '../kit/rules/statusRules';

export const hasToVisit = ({ etatPec, lastCorrespondence }: PecDetail): boolean =>
  isOfficeVisit(etatPec, lastCorrespondence?.counterVisitType);

/**
 * Partial on purpose: a status with no entry here has no letter.
 */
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

/**
 * The visit type matters too: status 8 gives the "Convocation" letter for CV_OFFICE, but nothing
 * for CV_HOME or null.
 */
export const letterOf = ({ etatPec, lastCorrespondence }: PecDetail): Letter | undefined =>
  letterFor(letters, etatPec, lastCorrespondence?.counterVisitType);

/** The kinds of documents as the servers name them: shown so in every language. */
const documentType = {
  prescription: 'Prescription Médicale',
  cin: 'CIN Assuré',
  devis: 'Devis',
  other: 'Autres',
} as const;

/**
 * Sets the catch-all label apart, so that a kind added to `documentType` becomes a known group by
 * itself.
 */
const { other, ...known } = documentType;
/**
 * The order of the keys above is the order of the cards on the screen.
 */
const kinds: readonly string[] = Object.values(known);

type DocumentGroup = { label: string; documents: PecDocument[] };

/** The documents of a request by their kind. Only the last group goes when it is empty. */
export function documentGroups(all?: PecDocument[] | null): DocumentGroup[] {
  const documents = all ?? [];
  // Filtering keeps the documents in the order they came, and a kind without any gets an empty
  // list.
  const groups = kinds.map((label) => ({
    label,
    documents: documents.filter(({ libelle }) => libelle === label),
  }));
  // The exact complement of the filters above, so each document lands in one group and none is
  // lost. A missing `libelle` counts as unknown.
  const others = documents.filter(({ libelle }) => !kinds.includes(libelle ?? ''));
  return others.length > 0 ? [...groups, { label: other, documents: others }] : groups;
}
