import L from 'leaflet';
import type { Point } from '../types';
import { toLeaflet } from './region';

/** Shows and follows the user once the page may read the position; it never asks for that itself. */
export function showUser(map: L.Map, onMove: (point: Point) => void) {
  const dot = L.circleMarker([0, 0], {
    radius: 7,
    weight: 3,
    color: 'white',
    fillColor: '#1a73e8',
    fillOpacity: 1,
    interactive: false,
  });
  let watch: number | undefined;
  const end = new AbortController();
  void navigator.permissions?.query({ name: 'geolocation' }).then((permission) => {
    const follow = () => {
      if (end.signal.aborted || watch !== undefined || permission.state !== 'granted') return;
      watch = navigator.geolocation.watchPosition(({ coords: { latitude, longitude } }) => {
        const point = { latitude, longitude };
        dot.setLatLng(toLeaflet(point)).addTo(map);
        onMove(point);
      });
    };
    // It lives as long as the page, and with it whatever listens to it.
    permission.addEventListener('change', follow, { signal: end.signal });
    follow();
  });
  return () => {
    end.abort();
    if (watch !== undefined) navigator.geolocation.clearWatch(watch);
    dot.remove();
  };
}
