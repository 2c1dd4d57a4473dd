/*
 * Draws places as pins and gathers neighbouring ones into clusters for the region in view. Each
 * region that the surface reports is stored, and clusters and single pins are worked out from it
 * again. Selected places go round that step and are drawn as pins of their own. Pressing a cluster
 * moves the map to the cluster's region, which comes back as a new report.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { disc } from '../../core/theme/disc';
import { font } from '../../core/theme/fonts';
import { windowDimensions } from '../../core/theme/windowDimensions';
import { MapMarker, MapSurface } from '../../platform/map';
import type { MapHandle, Region } from '../../platform/map/types';
import { clusterer } from './clusters';
import type { PlacesMapProps } from './PlacesMapProps';
import { type Coordinates, pinsOf } from './pins';
import { UserMarker } from './UserMarker';
import { defaultCentre } from './useMapMoves';

export function DrawnMap<Place extends Coordinates>(props: PlacesMapProps<Place>) {
  const { moves, places, nameOf, isSelected, Drawing, onPinPress, user } = props;
  const { stand, onMove } = moves.map;
  const surface = useRef<MapHandle>(null);
  const [shown, setShown] = useState<Region | null>(null);
  const stands = shown !== null;
  // The surface is handed over once its first region is known; what `stand` returns serves as the
  // effect's clean-up.
  useEffect(() => {
    if (stands && surface.current) return stand(surface.current);
  }, [stands, stand]);

  const pins = useMemo(() => pinsOf(places).map((pin, number) => ({ ...pin, number })), [places]);
  // A selected place stays in sight: it joins no cluster.
  const selection = pins.map(({ place }) => (isSelected(place) ? 1 : 0)).join('');
  // With the second of three pins selected, `selection` is "010". A string compares by value, so
  // the clusterer is built again only when the pins or the selection change, even if `isSelected`
  // is a new function at each render.
  const drawingIn = useMemo(
    () =>
      clusterer(
        pins.filter(({ number }) => selection[number] === '0'),
        windowDimensions.width,
      ),
    [pins, selection],
  );
  // A move of the map repeats only this step. Before the first region it yields nothing.
  const { clusters, single } = useMemo(
    () => (shown ? drawingIn(shown) : { clusters: [], single: [] }),
    [drawingIn, shown],
  );
  const selected = pins.filter(({ number }) => selection[number] === '1');

  return (
    <MapSurface
      ref={surface}
      name={translate('map_name')}
      initialRegion={{ ...(moves.home ?? defaultCentre), latitudeDelta: 8, longitudeDelta: 1 }}
      onRegionChange={(region) => {
        setShown(region);
        // Still false for the region that opens the map, so `onMove` hears only of later ones.
        if (stands) onMove(region);
      }}
    >
      {clusters.map(({ id, count, region, ...middle }) => (
        <MapMarker
          key={`${id} ${count}`}
          {...middle}
          name={String(count)}
          onPress={() => surface.current?.animateToRegion(region)}
        >
          <View style={styles.cluster}>
            <Text allowFontScaling={false} style={styles.count}>
              {count}
            </Text>
          </View>
        </MapMarker>
      ))}
      {user && (
        <MapMarker {...user}>
          <UserMarker />
        </MapMarker>
      )}
      {[...single, ...selected].map(({ place, number, ...point }) => (
        <MapMarker
          key={`${number} ${selection[number]} ${nameOf(place)}`}
          {...point}
          name={nameOf(place)}
          onPress={() => onPinPress(place)}
          isPin
        >
          <Drawing place={place} isSelected={selection[number] === '1'} />
        </MapMarker>
      ))}
    </MapSurface>
  );
}

const styles = StyleSheet.create({
  cluster: {
    ...disc(40, color.forestGreen),
    borderWidth: 3,
    borderColor: color.greenWithOpacity,
  },
  count: { ...font.semiBold, fontSize: 15, color: color.white },
});
