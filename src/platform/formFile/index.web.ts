/*
 * Loads the file back from its address as a blob, since a browser's form takes the content itself,
 * and appends it under the given name and type.
 */
import axios from 'axios';
import type { AppendFile } from './types';

export const appendFile: AppendFile = async (form, field, { uri, type, name }) => {
  const { data } = await axios.get<Blob>(uri, { responseType: 'blob' });
  form.append(field, new File([data], name, { type }));
};
