import L from 'leaflet';
import { dev } from '@/Device/dev';
import type { MapHandle } from '../types';
import { boundsOf, fromLeaflet, isRegion, toLeaflet, toPadding } from './region';
import { takeSnapshot } from './takeSnapshot';

const CLOSEST_FIT = 16;

/** `beforeMove` runs before each movement that comes from the program. */
export function makeHandle(map: L.Map, sea: () => string, beforeMove: () => void): MapHandle {
  const move = (operation: string, given: unknown, run: () => void) => {
    dev.record('map', operation, given);
    beforeMove();
    run();
  };
  return {
    animateToRegion(region, durationMs = 500) {
      if (!isRegion(region)) return;
      move('animateToRegion', region, () =>
        map.flyToBounds(boundsOf(region), { duration: durationMs / 1000 }),
      );
    },
    animateCamera(camera, durationMs = 500) {
      const center = camera.center ? toLeaflet(camera.center) : map.getCenter();
      move('animateCamera', camera, () =>
        map.flyTo(center, camera.zoom ?? map.getZoom(), { duration: durationMs / 1000 }),
      );
    },
    fitToCoordinates(points, { edgePadding, animated = true } = {}) {
      if (!points.length) return;
      move('fitToCoordinates', points, () =>
        map.fitBounds(L.latLngBounds(points.map(toLeaflet)), {
          animate: animated,
          maxZoom: CLOSEST_FIT,
          ...(edgePadding && toPadding(edgePadding)),
        }),
      );
    },
    getCamera: async () => ({
      center: fromLeaflet(map.getCenter()),
      heading: 0,
      pitch: 0,
      zoom: map.getZoom(),
    }),
    async getBoundaries() {
      const bounds = map.getBounds();
      return { northEast: fromLeaflet(bounds.getNorthEast()), southWest: fromLeaflet(bounds.getSouthWest()) };
    },
    takeSnapshot: (options) => takeSnapshot(map.getContainer(), sea(), options),
  };
}
