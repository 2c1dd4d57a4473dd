import { useRef, useState } from 'react';
import { fetchData } from '../../core/server/fetchData';
import type { Position } from '../../core/server/records/finders';
import type { MapHandle, Region } from '../../platform/map/types';
import { type Coordinates, positionAt } from './pins';

/** In the middle of Morocco. */
export const defaultCentre: Position = {
  latitude: 31.792305849269,
  longitude: -7.080168000000015,
};

/** How much of a town shows at once, in degrees. */
const townDelta = 0.1;

export type MapMoves = {
  /** For the `PlacesMap`. */
  map: {
    /** Called when it stands; it has gone once the returned function is called. */
    stand: (handle: MapHandle) => () => void;
    onMove: (shown: Region) => void;
  };
  /** Where the recentre button leads: the member's position, or the centre of a town. */
  home: Position | null;
  /** The map has moved since the last recentring. */
  regionChanged: boolean;
  /** Coordinates that are none move nothing. */
  moveTo: (place: Coordinates, delta: number) => void;
  /** Shows the town around a position, which becomes `home`. */
  showAround: (position: Position) => void;
  /** Shows a town, unless it is not found or another place has been asked for by then. */
  showCity: (name: string, isHome: boolean) => Promise<void>;
  /** The town that is still looked for will not be shown. */
  forgetCity: () => void;
  /** For the recentre button. */
  setRegion: () => void;
};

/** Leads a map from place to place. */
export function useMapMoves(): MapMoves {
  const handle = useRef<MapHandle>(null);
  /** Asked for before the map stood. */
  const firstMove = useRef<Region>(null);
  const recentredOn = useRef<Position>(null);
  const lastPlace = useRef<object>(null);
  const lastMove = useRef<object>(null);
  const [home, setHome] = useState<Position | null>(null);
  const [regionChanged, setRegionChanged] = useState(false);

  const [map] = useState<MapMoves['map']>(() => ({
    stand(shown) {
      handle.current = shown;
      if (firstMove.current) shown.animateToRegion(firstMove.current);
      firstMove.current = null;
      return () => {
        handle.current = null;
      };
    },
    onMove(shown) {
      const isRecentred = recentredOn.current !== null && isCentredOn(shown, recentredOn.current);
      recentredOn.current = null;
      setRegionChanged(!isRecentred);
    },
  }));

  const moveTo: MapMoves['moveTo'] = (place, delta) => {
    const position = positionAt(place);
    if (!position) return;
    lastMove.current = {};
    const region = { ...position, latitudeDelta: delta, longitudeDelta: delta };
    if (handle.current) handle.current.animateToRegion(region);
    else firstMove.current = region;
  };

  return {
    map,
    home,
    regionChanged,
    moveTo,
    showAround(position) {
      lastPlace.current = {};
      setHome(position);
      moveTo(position, townDelta);
    },
    async showCity(name, isHome) {
      const asked = {};
      lastPlace.current = asked;
      lastMove.current = asked;
      const answer = await fetchData.geocodingApi(name).catch(() => null);
      const { lat, lng } = answer?.data.results[0]?.geometry.location ?? {};
      const centre = positionAt({ latitude: lat, longitude: lng });
      if (!centre || lastPlace.current !== asked) return;
      if (isHome) setHome(centre);
      // A pin that was pressed meanwhile stays in sight.
      if (lastMove.current === asked) moveTo(centre, townDelta);
    },
    forgetCity() {
      lastPlace.current = null;
    },
    setRegion() {
      const centre = home ?? defaultCentre;
      moveTo(centre, townDelta);
      recentredOn.current = centre;
      setRegionChanged(false);
    },
  };
}

const isCentredOn = (shown: Region, centre: Position) =>
  Math.abs(shown.latitude - centre.latitude) < shown.latitudeDelta / 20 &&
  Math.abs(shown.longitude - centre.longitude) < shown.longitudeDelta / 20;
