import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Platform, View } from 'react-native';
import MapView, { Marker as NativeMarker, PROVIDER_GOOGLE, type MapMarker } from 'react-native-maps';
import { canDrawMaps, MapPlaceholder } from './MapPlaceholder';
import { takeSnapshot } from './takeSnapshot';
import type { MapProps, MarkerProps } from './types';
import { useMover } from './useMover';

function NativeMap({
  ref,
  dark,
  onReady,
  onPress,
  onPanDrag,
  onRegionChange,
  onRegionChangeComplete,
  onUserLocationChange,
  ...props
}: MapProps) {
  const view = useRef<MapView>(null);
  const mover = useMover(props.region);
  useImperativeHandle(ref, () => {
    const ready = () => {
      if (!view.current) throw new Error('The map is gone');
      return view.current;
    };
    return {
      animateToRegion(region, durationMs) {
        mover.noteProgram();
        view.current?.animateToRegion(region, durationMs);
      },
      animateCamera(camera, duration) {
        mover.noteProgram();
        view.current?.animateCamera(camera, { duration });
      },
      fitToCoordinates(points, options) {
        mover.noteProgram();
        view.current?.fitToCoordinates(points, options);
      },
      async getCamera() {
        // Apple's map tells the altitude in place of the zoom.
        const { center, heading, pitch, zoom = 0, altitude } = await ready().getCamera();
        return { center, heading, pitch, zoom, altitude };
      },
      getBoundaries: async () => ready().getMapBoundaries(),
      takeSnapshot: async (options) => takeSnapshot(ready(), options),
    };
  }, [mover]);
  return (
    <MapView
      ref={view}
      provider={Platform.OS === 'android' ? PROVIDER_GOOGLE : undefined}
      userInterfaceStyle={dark ? 'dark' : 'light'}
      showsMyLocationButton={false}
      toolbarEnabled={false}
      showsCompass={false}
      {...props}
      onMapReady={onReady}
      onPress={(event) => onPress?.(event.nativeEvent.coordinate)}
      onPanDrag={() => {
        mover.noteHand();
        onPanDrag?.();
      }}
      onRegionChange={(region, details) => onRegionChange?.(region, mover.isHand(details))}
      onRegionChangeComplete={(region, details) => onRegionChangeComplete?.(region, mover.isHand(details))}
      onUserLocationChange={({ nativeEvent: { coordinate } }) =>
        coordinate && onUserLocationChange?.(coordinate)
      }
    />
  );
}

export const Map = canDrawMaps() ? NativeMap : MapPlaceholder;

export function Marker({ id, anchor = { x: 0.5, y: 1 }, loaded, onPress, children, ...props }: MarkerProps) {
  const marker = useRef<MapMarker>(null);
  useEffect(() => {
    if (loaded) marker.current?.redraw();
  }, [loaded]);
  const [size, setSize] = useState({ width: 0, height: 0 });
  return (
    <NativeMarker
      ref={marker}
      identifier={id}
      anchor={anchor}
      // Apple's map knows no anchor: it lays the middle of the content on the coordinate.
      centerOffset={{ x: (0.5 - anchor.x) * size.width, y: (0.5 - anchor.y) * size.height }}
      {...props}
      onPress={(event) => {
        event.stopPropagation();
        onPress?.();
      }}
    >
      {/* Were it flattened away, iOS would lay the marker beside its place. */}
      <View collapsable={false} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
        {children}
      </View>
    </NativeMarker>
  );
}
