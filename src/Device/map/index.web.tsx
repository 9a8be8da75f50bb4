import 'leaflet/dist/leaflet.css';
import { StyleSheet, View } from 'react-native';
import { MapContext } from './browser/Marker';
import { useMap } from './browser/useMap';
import type { MapProps } from './types';

export { Marker } from './browser/Marker';

/** The browser's map neither turns nor tilts. */
export function Map(props: MapProps) {
  const { box, map } = useMap(props);
  const { pointerEvents, style, children } = props;
  return (
    <View style={[styles.frame, style]} pointerEvents={pointerEvents}>
      <View ref={box} testID="map" style={styles.map} />
      <MapContext.Provider value={map ?? null}>{map && children}</MapContext.Provider>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  // Leaflet numbers its layers into the hundreds; they must not rise above what lies over the map.
  map: { ...StyleSheet.absoluteFill, zIndex: 0 },
});
