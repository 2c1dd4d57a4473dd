/*
 * Checks the pure functions behind a correction: what counts as a change, when it can be saved,
 * whom the claim is for, what is sent, and how an edit is undone or refused. The edits are plain
 * objects laid over one loaded claim with two documents, so no screen or server is involved. Most
 * cases turn on values that look different but mean the same, such as a number and its text.
 */
import type {
  AmcDocument,
  AmcSicknessFile,
} from '../../../../core/server/records/complementaryClaims';
import type { BenifitRecord } from '../../../../ui/beneficiaries/reorderBenifits';
import {
  type AmcEdit,
  amcUpdateFormValidator,
  canSave,
  editOf,
  hasChanged,
  isFor,
  payloadOf,
  undone,
  withoutDocument,
} from './amcEdit';

/**
 * Name and date are the same for all three, so only the id can tell them apart.
 */
const [first, second, third] = [1, 2, 3].map(
  (id): AmcDocument => ({ id, nomDocument: 'scan.pdf', dateEnregistrement: '03/02/2026' }),
) as [AmcDocument, AmcDocument, AmcDocument];

const file = {
  declarationNumber: '5000001',
  beneficiaryNumber: 10020,
  nature: 'DENTAIRE',
  doctor: 'Amina Benjelloun',
  consultationDate: '03/02/2026',
  costs: 350,
  documents: [first, second],
} as AmcSicknessFile;

/**
 * The number is text here but a number in the loaded claim, so the cases hold only if both are
 * turned into text before they are compared.
 */
const somebody = (beneficiaryNumber: string) => ({ beneficiaryNumber }) as BenifitRecord;
const nothing = { hasFiles: false, isMoving: false, fileIds: [] };
const arrived = { hasFiles: true, isMoving: false, fileIds: [9] };
/**
 * A file that is still on its way counts as a change but has no id yet, which is why it can't
 * stand in for a deleted document.
 */
const arriving = { hasFiles: true, isMoving: true, fileIds: [] };
const emptied = { documents: [], deleted: [first, second] };

// The last two columns are hasChanged and canSave. The day typed as 03-02-2026 becomes 03/02/2026
// and equals the loaded one, so nothing changed. With both documents gone there is a change, but
// saving waits until the new file has its id, 9; and new fees of 400 can't be saved either while a
// file is moving.
test.each<[string, Partial<AmcEdit>, added: typeof arrived, changed: boolean, savable: boolean]>([
  ['nothing was touched', {}, nothing, false, false],
  ['the same fees were typed', { engagedFees: '350' }, nothing, false, false],
  ['other fees were typed', { engagedFees: '350.50' }, nothing, true, true],
  ['the same day was typed', { consultationDate: '03-02-2026' }, nothing, false, false],
  ['another day was typed', { consultationDate: '04-02-2026' }, nothing, true, true],
  ['the same patient was chosen', { beneficiary: somebody('10020') }, nothing, false, false],
  ['another patient was chosen', { beneficiary: somebody('10021') }, nothing, true, true],
  ['a document goes', withoutDocument(editOf(file), first), nothing, true, true],
  ['no document is left', emptied, nothing, true, false],
  ['a new one replaces them', emptied, arrived, true, true],
  ['the new one is on its way', emptied, arriving, true, false],
  ['a further one is on its way', { engagedFees: '400' }, arriving, true, false],
])('when %s', (_, change, added, changed, savable) => {
  // Starts from the loaded documents, so a row that changes only the fees still has two of them
  // and passes the rule that one must remain.
  const edit = { ...editOf(file), ...change };
  expect([hasChanged(file, edit, added), canSave(file, edit, added)]).toEqual([changed, savable]);
});

test('the claim is for whom it names, and for the member by whatever number', () => {
  const member = { ...somebody('10020'), type: 'Adhérent principal' } as BenifitRecord;
  const child = { ...somebody('10022'), type: 'Enfant' } as BenifitRecord;
  // Returns everyone for whom isFor is true, so a case also fails when two people are marked at
  // once.
  const chosen = (change: Partial<AmcSicknessFile>, edit: Partial<AmcEdit> = {}) =>
    [member, child].filter((one) =>
      isFor({ ...file, ...change }, { ...editOf(file), ...edit }, one),
    );
  expect(chosen({ rank: 'Enfant', beneficiaryNumber: 10022 })).toEqual([child]);
  expect(chosen({ rank: 'Enfant', beneficiaryNumber: 7 })).toEqual([]);
  // Nobody here has the number 7, yet the member is found, because his rank is compared instead of
  // the number. A child with an unknown number, in the case above, is not found.
  expect(chosen({ rank: 'Adhérent principal', beneficiaryNumber: 7 })).toEqual([member]);
  // A picked beneficiary comes before the rank, or the member would stay marked after choosing the
  // child.
  expect(chosen({ rank: 'Adhérent principal' }, { beneficiary: child })).toEqual([child]);
});

test('the request holds what was changed, and the rest as it was loaded', () => {
  const loaded = {
    declarationNumber: '5000001',
    beneficiaryNumber: 10020,
    type: 'DENTAL',
    doctor: 'Amina Benjelloun',
    consultationDate: '03/02/2026',
    engagedFees: 350,
    idDocumentsToDelete: [],
    documents: [],
  };
  // Even without a change the nature is translated, from DENTAIRE to DENTAL, while the date and
  // the fees go back exactly as loaded.
  expect(payloadOf(file, editOf(file), [])).toEqual(loaded);

  const changed = {
    beneficiary: somebody('10021'),
    consultationDate: '04-02-2026',
    engagedFees: '350.50',
    documents: [],
    deleted: [second, first],
  };
  // The ids to delete follow the order in which the documents were taken out, 2 before 1. The
  // typed date gets slashes, and the fees stay the text that was typed.
  expect(payloadOf(file, changed, [8, 9])).toEqual({
    ...loaded,
    beneficiaryNumber: '10021',
    consultationDate: '04/02/2026',
    engagedFees: '350.50',
    idDocumentsToDelete: [2, 1],
    documents: [8, 9],
  });
  // A nature without a translation is sent as it is, and a loaded date is not reformatted whatever
  // its form, since only a typed one goes through the conversion.
  const unknown = { ...file, nature: 'THERMALE' as 'OPTIQUE', consultationDate: '2026-02-03' };
  expect(payloadOf(unknown, editOf(unknown), [])).toMatchObject({
    type: 'THERMALE',
    consultationDate: '2026-02-03',
  });
});

test('documents that were taken out come back at the end, and nothing else stays', () => {
  const edit = editOf({ ...file, documents: [first, second, third] });
  // Taking out 2 and then 1 leaves 3 kept and 2, 1 deleted. Undoing appends the deleted ones,
  // which gives 3, 2, 1, and drops the typed fees.
  const changed = { ...withoutDocument(withoutDocument(edit, second), first), engagedFees: '1' };
  expect(undone(changed)).toEqual({ documents: [third, second, first], deleted: [] });
  expect(editOf({ ...file, documents: null })).toEqual({ documents: [], deleted: [] });
});

// Undefined means untouched and is not checked, whereas an empty text was typed and is refused.
// Fees may have two decimals, so 12.500 fails, and .5 passes without a leading zero. A day that
// doesn't exist, 31 February, is refused, but a date years before the claim's own is accepted.
test.each([
  ['engagedFees', undefined, null],
  ['engagedFees', '', 'Ce champ est obligatoire'],
  ['engagedFees', '35.50.', expect.stringContaining('XX.XX')],
  ['engagedFees', '12.500', expect.stringContaining('XX.XX')],
  ['engagedFees', '.5', null],
  ['consultationDate', undefined, null],
  ['consultationDate', '', 'Ce champ est obligatoire'],
  ['consultationDate', '04-02', expect.any(String)],
  ['consultationDate', '31-02-2026', expect.any(String)],
  ['consultationDate', '04-02-2020', null],
] as const)('"%s" typed as "%s"', (field, text, fault) => {
  // Some expected faults are matchers such as expect.any, which toEqual understands and toBe would
  // not.
  expect(amcUpdateFormValidator(field, { ...editOf(file), [field]: text })).toEqual(fault);
});
