import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import MapView, { Marker, PROVIDER_GOOGLE } from 'react-native-maps';
import type { MapMarker as MarkerType, MapSurface as SurfaceType } from './types';

const withoutBorders = [
  { featureType: 'administrative.country', stylers: [{ visibility: 'off' }] },
];

export const MapSurface: SurfaceType = ({ ref, name, initialRegion, onRegionChange, children }) => {
  const map = useRef<MapView>(null);
  useImperativeHandle(
    ref,
    () => ({ animateToRegion: (region) => map.current?.animateToRegion(region) }),
    [],
  );
  return (
    <MapView
      ref={map}
      provider={PROVIDER_GOOGLE}
      style={StyleSheet.absoluteFill}
      customMapStyle={withoutBorders}
      initialRegion={initialRegion}
      // Runs when the map stands, too.
      onRegionChangeComplete={(region) => onRegionChange(region)}
      accessibilityLabel={name}
      toolbarEnabled={false}
      // Who draws the marker says where its press leads.
      moveOnMarkerPress={false}
      rotateEnabled={false}
      pitchEnabled={false}
    >
      {children}
    </MapView>
  );
};

export const MapMarker: MarkerType = (props) => {
  const { latitude, longitude, name, onPress, isPin, children } = props;
  return (
    <Marker
      coordinate={{ latitude, longitude }}
      anchor={{ x: 0.5, y: isPin ? 1 : 0.5 }}
      accessibilityLabel={name}
      accessibilityRole={onPress && 'button'}
      onPress={onPress}
      tappable={Boolean(onPress)}
      zIndex={onPress ? 1 : 0}
      tracksViewChanges={false}
    >
      {children}
    </Marker>
  );
};
