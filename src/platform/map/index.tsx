import { createContext, use, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';
import MapView, { Marker, PROVIDER_GOOGLE } from 'react-native-maps';
import type { MapMarker as MarkerType, MapSurface as SurfaceType } from './types';

const withoutBorders = [
  { featureType: 'administrative.country', stylers: [{ visibility: 'off' }] },
];

/** Somebody listens to the phone's screen reader. */
const IsReadOut = createContext(false);

function useScreenReader(): boolean {
  const [isOn, setOn] = useState(false);
  useEffect(() => {
    const listening = AccessibilityInfo.addEventListener('screenReaderChanged', setOn);
    void AccessibilityInfo.isScreenReaderEnabled().then(setOn);
    return () => listening.remove();
  }, []);
  return isOn;
}

export const MapSurface: SurfaceType = ({ ref, name, initialRegion, onRegionChange, children }) => {
  const map = useRef<MapView>(null);
  const isReadOut = useScreenReader();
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
      // Like the app, whatever the phone's theme.
      userInterfaceStyle="light"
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
      <IsReadOut value={isReadOut}>{children}</IsReadOut>
    </MapView>
  );
};

export const MapMarker: MarkerType = (props) => {
  const { latitude, longitude, name, onPress, isPin, children } = props;
  return (
    <Marker
      coordinate={{ latitude, longitude }}
      anchor={{ x: 0.5, y: isPin ? 1 : 0.5 }}
      // What is read out of a marker. To everybody else a press would show it in a bubble.
      title={use(IsReadOut) ? name : undefined}
      onPress={onPress}
      tappable={Boolean(onPress)}
      zIndex={onPress ? 1 : 0}
      tracksViewChanges={false}
    >
      {/* Android measures a marker by its views: one that shows nothing itself would be left out, and
          with it the room that it keeps around the drawing. */}
      <View collapsable={false}>{children}</View>
    </Marker>
  );
};
