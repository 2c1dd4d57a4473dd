/*
 * Follows places from raw coordinates to what a map draws: `positionAt` accepts or rejects them,
 * `pinsOf` drops those without a position, and `clusterer` groups the rest for a region. The
 * cluster tests share one list of clinics and one index, which they ask about different regions.
 */
import { clusterer } from './clusters';
import { pinsOf, positionAt } from './pins';

test.each([
  [
    { latitude: 33.5, longitude: '-7.6' },
    { latitude: 33.5, longitude: -7.6 },
  ],
  [
    { latitude: ' 33.5 ', longitude: 0 },
    { latitude: 33.5, longitude: 0 },
  ],
  [{ latitude: '', longitude: '-7.6' }, null],
  [{ latitude: null, longitude: -7.6 }, null],
  [{ longitude: -7.6 }, null],
  [{ latitude: '33,5', longitude: '-7,6' }, null],
  [{ latitude: 133.5, longitude: -7.6 }, null],
])('%j is a position or none', (coordinates, position) => {
  expect(positionAt(coordinates)).toEqual(position);
});

describe('clusters', () => {
  const clinic = (name: string, latitude: unknown, longitude: unknown) => ({
    name,
    latitude,
    longitude,
  });
  // The 300 stand on a grid where no two share a point, since 17 and 23 repeat together only after
  // 391. The next two share one house, once as numbers and once as texts. The last has no
  // position, which leaves 302.
  const clinics = [
    ...Array.from({ length: 300 }, (_, index) =>
      clinic(`${index}`, 33.5 + (index % 17) * 0.004, -7.6 + (index % 23) * 0.005),
    ),
    clinic('upstairs', 33.7, -7.2),
    clinic('downstairs', '33.7', '-7.2'),
    clinic('nowhere', '', ''),
  ];
  const drawingIn = clusterer(pinsOf(clinics), 390);
  const town = { latitude: 33.55, longitude: -7.4, latitudeDelta: 1, longitudeDelta: 0.6 };

  test('hold every place that has a position', () => {
    const { clusters, single } = drawingIn(town);
    expect(clusters.length).toBeGreaterThan(1);
    const inClusters = clusters.reduce((sum, { count }) => sum + count, 0);
    expect(inClusters + single.length).toBe(302);
    const elsewhere = drawingIn({ ...town, latitude: 30 });
    expect(elsewhere).toEqual({ clusters: [], single: [] });
  });

  test('part when they are pressed, down to neighbours in one house', () => {
    // Names in a set, because regions opened one after another may overlap and show a clinic
    // twice.
    const seen = new Set<string>();
    const open = (region: typeof town) => {
      const { clusters, single } = drawingIn(region);
      for (const { place } of single) seen.add(place.name);
      for (const cluster of clusters) {
        // Only what a press has brought into view: it is smaller than what showed before.
        if (cluster.region.longitudeDelta < region.longitudeDelta) open(cluster.region);
        else throw new Error(`${cluster.count} places stay together`);
      }
    };
    open(town);
    expect(seen.size).toBe(302);
  });
});
