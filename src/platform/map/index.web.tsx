/*
 * Draws a map with Leaflet and lets React draw what stands on it. `MapSurface` makes the map in a
 * layout effect, keeps it in state and hands it down by context, so markers are rendered only once
 * it exists. Each marker gives Leaflet an element to place and fills that element through a
 * portal. Moves come back as regions through `onRegionChange`.
 */
import {
  map as createMap,
  divIcon,
  type Handler,
  type LatLngBounds,
  type Map as LeafletMap,
  marker,
  polygon,
} from 'leaflet';
import {
  createContext,
  use,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { createPortal } from 'react-dom';
import { Pressable } from 'react-native';
import { land, landBounds } from './land';
import { mapStyles } from './mapStyles';
import type { MapMarker as MarkerType, Region, MapSurface as SurfaceType } from './types';

const CurrentMap = createContext<LeafletMap | null>(null);

/**
 * The south-west and north-east corners. Latitude 33 and longitude -7 with deltas of 2 and 4 give
 * [32, -9] and [34, -5].
 */
const boundsOf = (region: Region): [number, number][] => {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  return [
    [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
    [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
  ];
};

const regionOf = (bounds: LatLngBounds): Region => ({
  latitude: bounds.getCenter().lat,
  longitude: bounds.getCenter().lng,
  latitudeDelta: bounds.getNorth() - bounds.getSouth(),
  longitudeDelta: bounds.getEast() - bounds.getWest(),
});

/** Land and sea only: it needs no key and no network. */
export const MapSurface: SurfaceType = ({ ref, name, initialRegion, onRegionChange, children }) => {
  const element = useRef<HTMLElement>(null);
  const [map, setMap] = useState<LeafletMap | null>(null);
  // Kept from the first render: the effect below depends on it, and a new region object from the
  // parent would otherwise tear the map down and build it again.
  const [first] = useState(initialRegion);
  // Calls the latest `onRegionChange` without making the effect depend on it.
  const tell = useEffectEvent((region: Region) => onRegionChange(region));

  useLayoutEffect(() => {
    const container = element.current!;
    const made = createMap(container, {
      zoomControl: false,
      attributionControl: false,
      zoomSnap: 0,
      maxZoom: 21,
      maxBounds: landBounds,
      maxBoundsViscosity: 1,
    });
    // There is nothing around the land that it knows.
    made.setMinZoom(made.getBoundsZoom(landBounds, true));
    // Gives the map its first view, without which `getBounds` throws. It comes after the smallest
    // zoom is set, so that this limit already holds for it.
    made.fitBounds(boundsOf(first));
    polygon(land, {
      stroke: false,
      fillColor: '#F3F1EA',
      fillOpacity: 1,
      interactive: false,
    }).addTo(made);
    made.on('moveend', () => tell(regionOf(made.getBounds())));
    /** A finger that moves the map may start and end on the same marker. */
    const ignoreMoves = (event: MouseEvent) => {
      const { moved } = made.dragging as Handler & { moved: () => boolean };
      // A click made by the keyboard has a `detail` of 0 and passes, even if the last drag moved
      // the map.
      if (event.detail > 0 && moved.call(made.dragging)) event.stopPropagation();
    };
    // Listens in the capture phase, to stop the click before it reaches the marker inside.
    container.addEventListener('click', ignoreMoves, true);
    setMap(made);
    // The first view was set before anybody listened to "moveend", so it is told by hand.
    tell(regionOf(made.getBounds()));
    return () => {
      container.removeEventListener('click', ignoreMoves, true);
      made.remove();
    };
  }, [first]);

  useImperativeHandle(
    ref,
    () => ({
      animateToRegion: (region) => map?.flyToBounds(boundsOf(region), { duration: 0.5 }),
    }),
    [map],
  );
  return (
    <>
      <style>{mapStyles}</style>
      {/* The map counts from the left in every language. */}
      <section ref={element} aria-label={name} dir="ltr" className="map" />
      {map && <CurrentMap value={map}>{children}</CurrentMap>}
    </>
  );
};

export const MapMarker: MarkerType = (props) => {
  const { latitude, longitude, name, onPress, isPin, children } = props;
  const map = use(CurrentMap);
  // One element for the marker's whole life: when the effect below replaces the Leaflet marker,
  // the new one takes over the same element with what React has drawn in it.
  const [element] = useState(() => document.createElement('div'));
  const isButton = onPress !== undefined;
  useEffect(() => {
    if (!map) return;
    const icon = divIcon({
      html: element,
      className: isPin ? 'map-pin' : 'map-middle',
      iconSize: [0, 0],
    });
    // Leaflet only places it; focus and presses belong to the `Pressable` inside. Leaflet stacks
    // markers by their height on the screen, and the offset lifts those that can be pressed above
    // the others.
    const shown = marker([latitude, longitude], {
      icon,
      keyboard: false,
      interactive: false,
      zIndexOffset: isButton ? 10_000 : 0,
    });
    shown.addTo(map);
    return () => {
      shown.remove();
    };
  }, [map, element, latitude, longitude, isPin, isButton]);
  return createPortal(
    isButton ? (
      <Pressable role="button" aria-label={name} onPress={onPress}>
        {children}
      </Pressable>
    ) : (
      children
    ),
    element,
  );
};
