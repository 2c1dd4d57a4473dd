import { translate } from '../../core/i18n/translate';

/** For narrow places: the first `n` characters of a longer text. */
export const sliceName = (text: string, n: number) =>
  text.length <= n ? text : `${text.slice(0, n)}...`;

/** A file's name as it is shown: the ending of an Arabic one would jump over a number before it. */
export const readableName = (name: string) =>
  /[\u0600-\u06FF]/.test(name) ? name.replace(/(?<=[\d\u0660-\u0669])\.(?=\w+$)/, '\u200E.') : name;

/** A document without a name is called by its place in the list, which counts from 0. */
export function extractFileName(name: string | null | undefined, index: number) {
  if (!name) {
    const fileName = translate('dossier_documents_update_document_title', index + 1);
    return { fileName, extension: 'pdf' };
  }
  const dot = name.lastIndexOf('.');
  if (dot < 0) return { fileName: name.replace(/\s/g, ''), extension: 'pdf' };
  return { fileName: name.slice(0, dot).replace(/[.\s]/g, ''), extension: name.slice(dot + 1) };
}

/** The name of a document as lists show it: a long one keeps its start and its end. */
export function sliceFileName(name: string | null | undefined, n: number, index: number): string {
  const { fileName, extension } = extractFileName(name, index);
  const shown = fileName.length > n ? `${fileName.slice(0, n)}...${fileName.slice(-3)}` : fileName;
  return `${shown}.${extension || 'pdf'}`;
}
