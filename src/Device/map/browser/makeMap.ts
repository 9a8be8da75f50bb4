import L from 'leaflet';
import type { MapProps, Region } from '../types';
import { boundsOf, fromLeaflet, regionOf } from './region';

/** Where a map opens that is told no region. */
const VIETNAM: Region = { latitude: 16, longitude: 106, latitudeDelta: 16, longitudeDelta: 10 };

/** `props` gives the newest properties, whose listeners are told what happens on the map. */
export function makeMap(element: HTMLElement, props: () => MapProps) {
  const map = L.map(element, {
    attributionControl: false,
    zoomControl: false,
    zoomSnap: 0,
    minZoom: 1,
    maxZoom: 19,
    keyboard: false,
  });
  const start = () =>
    map.fitBounds(boundsOf(props().region ?? props().initialRegion ?? VIETNAM), { animate: false });

  let isByHand = false;
  const listeners = new AbortController();
  const byHand = () => {
    isByHand = true;
  };
  const byProgram = () => {
    isByHand = false;
  };
  element.addEventListener('pointerdown', byHand, { signal: listeners.signal });
  element.addEventListener('wheel', byHand, { signal: listeners.signal, passive: true });
  map.on('click', ({ latlng }) => props().onPress?.(fromLeaflet(latlng)));
  map.on('drag', () => props().onPanDrag?.());
  map.on('move', () => props().onRegionChange?.(regionOf(map), isByHand));
  map.on('moveend', () => props().onRegionChangeComplete?.(regionOf(map), isByHand));

  // As on phones, the first region is told like any other.
  start();

  let hadRoom = element.clientWidth > 0;
  const observer = new ResizeObserver(() => {
    // The screen is hidden or on its way out.
    if (!element.clientWidth) return;
    byProgram();
    map.invalidateSize({ pan: false });
    // A map made inside a hidden screen could not fit its region yet.
    if (hadRoom) return;
    hadRoom = true;
    start();
  });
  observer.observe(element);

  return {
    map,
    /** To be called before each movement that comes from the program. */
    byProgram,
    remove() {
      observer.disconnect();
      listeners.abort();
      map.remove();
      // A timer of Leaflet's would still end the zoom that was under way, on a map without its panes.
      Object.assign(map, { _animatingZoom: false });
    },
  };
}
