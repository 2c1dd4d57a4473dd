import Supercluster from 'supercluster';
import type { Position } from '../../core/server/records/finders';
import type { Region } from '../../platform/map/types';

/** Pins that stand too close together to be pressed one by one. */
type Cluster = Position & {
  id: number;
  count: number;
  /** Shows them apart. */
  region: Region;
};

/** Where even neighbours stand apart. Those in one house are drawn side by side. */
const lastZoom = 18;
const besideOneAnother = 0.0001;

/** Each pin with the point to draw it at. */
function pointsOf<Pin extends Position>(pins: readonly Pin[]) {
  const houses = new Map<string, number>();
  return pins.map((pin) => {
    const house = `${pin.latitude} ${pin.longitude}`;
    const neighbours = houses.get(house) ?? 0;
    houses.set(house, neighbours + 1);
    const coordinates = [pin.longitude + neighbours * besideOneAnother, pin.latitude];
    return {
      type: 'Feature' as const,
      properties: { pin },
      geometry: { type: 'Point' as const, coordinates },
    };
  });
}

/**
 * Sorts pins once for a map as wide as `width`; the result tells, quickly, what to draw of them where
 * the map is.
 */
export function clusterer<Pin extends Position>(pins: readonly Pin[], width: number) {
  const settings = { radius: 44, extent: 256, maxZoom: lastZoom };
  const index = new Supercluster<{ pin: Pin }>(settings).load(pointsOf(pins));
  /** How many degrees show at a zoom. Each one halves them, from the whole earth on. */
  const deltaAt = (zoom: number) => (360 * width) / 256 / 2 ** zoom;

  return ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region) => {
    const [north, east] = [latitudeDelta / 2, longitudeDelta / 2];
    const inSight = index.getClusters(
      [longitude - east, latitude - north, longitude + east, latitude + north],
      Math.max(0, Math.round(Math.log2(deltaAt(0) / longitudeDelta))),
    );
    const clusters: Cluster[] = [];
    const single: Pin[] = [];
    for (const { geometry, properties } of inSight) {
      const [across, up] = geometry.coordinates as [number, number];
      const point = { latitude: up, longitude: across };
      if ('pin' in properties) {
        single.push({ ...properties.pin, ...point });
        continue;
      }
      const { cluster_id: id, point_count: count } = properties;
      const delta = deltaAt(index.getClusterExpansionZoom(id));
      const region = { ...point, latitudeDelta: delta, longitudeDelta: delta };
      clusters.push({ id, ...point, count, region });
    }
    return { clusters, single };
  };
}
