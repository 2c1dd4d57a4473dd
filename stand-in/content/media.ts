import type { ContentMedia } from '../../src/core/server/records/content.ts';

/** A file of the folder uploads. */
export const media = (fileName: string): ContentMedia => ({
  data: { attributes: { url: `/uploads/${fileName}` } },
});
