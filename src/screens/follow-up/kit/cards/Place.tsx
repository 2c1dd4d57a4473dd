import { IconText } from './IconText';

/** A town, as the value of a `ValueRow`. */
export const Place = ({ name }: { name?: string | null }) => (
  <IconText icon="map-marker" text={name} />
);
