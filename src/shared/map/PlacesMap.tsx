import { persist } from '../../ui/layer/persist';
import { useLater } from '../../ui/layer/useLater';
import type { PlacesMapProps } from './PlacesMapProps';
import type { Coordinates } from './pins';

/** The map's code is the heaviest of its screens: it is loaded when a first one opens. */
const loadMap = () => persist(async () => (await import('./DrawnMap')).DrawnMap);

/** Places on a map that fills what it stands in. Those close together show as their number. */
export function PlacesMap<Place extends Coordinates>(props: PlacesMapProps<Place>) {
  const DrawnMap = useLater(loadMap);
  return DrawnMap && <DrawnMap {...props} />;
}
