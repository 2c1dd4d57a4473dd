import type { RemoveAllCopies, RemoveCopies } from './types';

export const removeCopies: RemoveCopies = (files) => {
  for (const { uri } of files) URL.revokeObjectURL(uri.replace(/#.*/, ''));
};

/** A browser keeps them no longer than the page. */
export const removeAllCopies: RemoveAllCopies = () => undefined;
