import type { ComponentType, ReactNode, Ref } from 'react';

type Point = { latitude: number; longitude: number };

/** What the map shows: its middle, and how far it reaches in degrees. */
export type Region = Point & { latitudeDelta: number; longitudeDelta: number };

export type MapHandle = {
  /** Moves the map so that it shows all of the region. */
  animateToRegion: (region: Region) => void;
};

/** A map that fills what it stands in. */
export type MapSurface = ComponentType<{
  ref?: Ref<MapHandle>;
  /** Read out. */
  name: string;
  initialRegion: Region;
  /** First tells what the map shows when it stands, then the end of each gesture and each move. */
  onRegionChange: (region: Region) => void;
  /** Markers. */
  children?: ReactNode;
}>;

/** A drawing at a point. A phone takes its picture once: another drawing needs another `key`. */
export type MapMarker = ComponentType<
  Point & {
    /** Read out. */
    name?: string;
    /** Without it, the marker lies under those that can be pressed. */
    onPress?: () => void;
    /** The point is at the foot of a pin, and in the middle of anything else. */
    isPin?: boolean;
    /** The drawing. */
    children: ReactNode;
  }
>;
