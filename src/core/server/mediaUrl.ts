import { AppConfig } from '../settings/AppConfig';
import type { ContentMedia } from './records/content';

/** The address of a picture or a film of the content server; undefined when there is none. */
export const mediaUrl = (media: ContentMedia | null | undefined) =>
  media?.data ? `${AppConfig.strapiUrl}${media.data.attributes.url}` : undefined;
