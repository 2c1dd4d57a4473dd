import type { AppendFile } from './types';

/** What React Native's forms send, which the types of browsers don't know. */
type PhoneForm = FormData & {
  getParts: () => { uri?: string; headers: Record<string, string> }[];
};

/**
 * As browsers send a file's name. Theirs have no slashes, which servers take for folders: Android also
 * gives names of its clouds, such as "Devis 12/2026.pdf".
 */
const sentName = (name: string) =>
  name.replace(/[/\\]/g, '_').replace(/["\r\n]/g, (character) => encodeURI(character));

export const appendFile: AppendFile = async (form, field, { uri, type, name }) => {
  const phoneForm = form as PhoneForm;
  const getParts = phoneForm.getParts.bind(form);
  // The phone's forms take a file by its place and read it while they are sent.
  form.append(field, { uri, type } as unknown as Blob);
  // Left to them the name would be escaped like an address, and members would read it like that.
  phoneForm.getParts = () =>
    getParts().map((part) => {
      if (part.uri !== uri) return part;
      const disposition = `${part.headers['content-disposition']}; filename="${sentName(name)}"`;
      return { ...part, headers: { ...part.headers, 'content-disposition': disposition } };
    });
};
