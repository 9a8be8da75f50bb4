import { useImperativeHandle, useRef, useState } from 'react';
import { Platform, View } from 'react-native';
import MapView, { Marker as NativeMarker, PROVIDER_GOOGLE } from 'react-native-maps';
import type { MapProps, MarkerProps } from './types';

export function Map({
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
  useImperativeHandle(ref, () => {
    const ready = () => {
      if (!view.current) throw new Error('The map is gone');
      return view.current;
    };
    return {
      animateToRegion: (region, durationMs) => view.current?.animateToRegion(region, durationMs),
      animateCamera: (camera, duration) => view.current?.animateCamera(camera, { duration }),
      fitToCoordinates: (points, options) => view.current?.fitToCoordinates(points, options),
      async getCamera() {
        // Apple's map tells the altitude in place of the zoom.
        const { center, heading, pitch, zoom = 0, altitude } = await ready().getCamera();
        return { center, heading, pitch, zoom, altitude };
      },
      getBoundaries: async () => ready().getMapBoundaries(),
      takeSnapshot: async (options) => ready().takeSnapshot({ ...options, format: 'jpg', result: 'file' }),
    };
  }, []);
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
      onPanDrag={onPanDrag && (() => onPanDrag())}
      onRegionChange={(region, { isGesture }) => onRegionChange?.(region, !!isGesture)}
      onRegionChangeComplete={(region, { isGesture }) => onRegionChangeComplete?.(region, !!isGesture)}
      onUserLocationChange={({ nativeEvent: { coordinate } }) =>
        coordinate && onUserLocationChange?.(coordinate)
      }
    />
  );
}

export function Marker({ id, anchor = { x: 0.5, y: 1 }, onPress, children, ...props }: MarkerProps) {
  const [size, setSize] = useState({ width: 0, height: 0 });
  return (
    <NativeMarker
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
      <View onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>{children}</View>
    </NativeMarker>
  );
}
