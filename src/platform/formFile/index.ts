import type { AppendFile } from './types';

export const appendFile: AppendFile = async (form, field, { uri, type, name }) => {
  // The phone's forms take a file by its place and read it while they are sent.
  form.append(field, { uri, type, name } as unknown as Blob);
};
