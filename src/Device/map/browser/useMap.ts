import type L from 'leaflet';
import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import type { View } from 'react-native';
import type { MapHandle, MapProps } from '../types';
import { SEA } from '../sea';
import { makeBaseLayer } from './baseLayer';
import { makeHandle } from './makeHandle';
import { makeMap } from './makeMap';
import { boundsOf, isRegion } from './region';
import { showUser } from './showUser';

/** Makes the map inside the box and keeps it in step with the properties. */
export function useMap(props: MapProps) {
  const {
    ref,
    region,
    dark = false,
    liteMode,
    scrollEnabled = true,
    zoomEnabled = true,
    showsUserLocation,
  } = props;
  const box = useRef<View>(null);
  const latest = useRef(props);
  const [made, setMade] = useState<ReturnType<typeof makeMap>>();
  const map = made?.map;
  useEffect(() => {
    latest.current = props;
  });

  useEffect(() => {
    const fresh = makeMap(box.current as unknown as HTMLElement, () => latest.current);
    setMade(fresh);
    return fresh.remove;
  }, []);

  useImperativeHandle<MapHandle | null, MapHandle | null>(
    ref as Ref<MapHandle | null>,
    () =>
      made ? makeHandle(made.map, () => (latest.current.dark ? SEA.dark : SEA.light), made.byProgram) : null,
    [made],
  );
  useEffect(() => {
    if (map) latest.current.onReady?.();
  }, [map]);

  useEffect(() => {
    if (!map) return undefined;
    // Set here because Leaflet's own style sheet wins over the classes of the view.
    map.getContainer().style.background = dark ? SEA.dark : SEA.light;
    let layer: L.Layer | undefined;
    let isGone = false;
    void makeBaseLayer(dark).then((ready) => {
      if (!isGone) layer = ready.addTo(map);
    });
    return () => {
      isGone = true;
      layer?.remove();
    };
  }, [map, dark]);

  useEffect(() => {
    if (!map) return;
    const canScroll = scrollEnabled && !liteMode;
    const canZoom = zoomEnabled && !liteMode;
    map.dragging[canScroll ? 'enable' : 'disable']();
    for (const zooming of [map.touchZoom, map.scrollWheelZoom, map.doubleClickZoom]) {
      zooming[canZoom ? 'enable' : 'disable']();
    }
  }, [map, scrollEnabled, zoomEnabled, liteMode]);

  useEffect(
    () =>
      map && showsUserLocation
        ? showUser(map, (point) => latest.current.onUserLocationChange?.(point))
        : undefined,
    [map, showsUserLocation],
  );

  const { latitude, longitude, latitudeDelta, longitudeDelta } = region ?? {};
  useEffect(() => {
    const wanted = latest.current.region;
    if (!made || !wanted || !isRegion(wanted)) return;
    made.byProgram();
    made.map.fitBounds(boundsOf(wanted), { animate: false });
  }, [made, latitude, longitude, latitudeDelta, longitudeDelta]);

  return { box, map };
}
