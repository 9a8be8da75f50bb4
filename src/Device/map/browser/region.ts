import L from 'leaflet';
import type { EdgePadding, Point, Region } from '../types';

export const toLeaflet = ({ latitude, longitude }: Point): L.LatLngTuple => [latitude, longitude];
export const fromLeaflet = ({ lat, lng }: L.LatLng): Point => ({ latitude: lat, longitude: lng });

export const boundsOf = ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region) =>
  L.latLngBounds(
    [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
    [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
  );

export function regionOf(map: L.Map): Region {
  const bounds = map.getBounds();
  return {
    ...fromLeaflet(map.getCenter()),
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  };
}

/** Leaflet throws at what the phones' maps ignore. */
export const isRegion = ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region) =>
  [latitude, longitude, latitudeDelta, longitudeDelta].every(Number.isFinite);

export const toPadding = ({ top, right, bottom, left }: EdgePadding): L.FitBoundsOptions => ({
  paddingTopLeft: [left, top],
  paddingBottomRight: [right, bottom],
});
