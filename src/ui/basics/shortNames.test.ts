/*
 * Checks how names are shortened and how a document's name is split into file name and extension.
 */
import { extractFileName, sliceFileName, sliceName } from './shortNames';

// The first text has exactly 10 characters and stays whole; the eleventh brings the dots.
test.each([
  ['exactement', 'exactement'],
  ['exactement!', 'exactement...'],
])('%s is cut after 10 characters', (text, cut) => expect(sliceName(text, 10)).toBe(cut));

test.each([
  [
    'compte rendu hospitalisation 2023.pdf',
    ['compterenduhospitalisation2023', 'pdf'],
    'compterenduhospitali...023.pdf',
    'compterend...023.pdf',
  ],
  ['mon scan.final.PDF', ['monscanfinal', 'PDF'], 'monscanfinal.PDF', 'monscanfin...nal.PDF'],
  ['ordonnance\u00a0\t', ['ordonnance', 'pdf'], 'ordonnance.pdf', 'ordonnance.pdf'],
  ['', ['Document 3', 'pdf'], 'Document 3.pdf', 'Document 3.pdf'],
  [null, ['Document 3', 'pdf'], 'Document 3.pdf', 'Document 3.pdf'],
  ['.pdf', ['', 'pdf'], '.pdf', '.pdf'],
  ['report.', ['report', ''], 'report.pdf', 'report.pdf'],
])('the document %j', (name, [fileName, extension], long, short) => {
  // Index 2 is the third place in the list, hence "Document 3" for an empty or null name.
  expect(extractFileName(name, 2)).toEqual({ fileName, extension });
  expect([sliceFileName(name, 20, 2), sliceFileName(name, 10, 2)]).toEqual([long, short]);
});
