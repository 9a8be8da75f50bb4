import { useEffect, useRef } from 'react';

import { LOCATION_DELTA } from '@/Constants/maps';
import type { Point } from '@/Device/map/types';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { Size } from '@/Themes';
import { LatLng } from '@/Utils/coordinates';
import type { MapHandler } from '@/Utils/mapHandler';

import { readPoints } from './placeKey';
import type { MapProps } from './types';

const USER_DELTA = { latitudeDelta: 0.54, longitudeDelta: 0.54 };
const EDGE = Size.width30;
/** What the button at the right edge takes of the map, and others that stand above it. */
const BUTTONS = Size.width52;
/** A pin stands above its point, and some room above the pin. */
const PIN = 52;

/**
 * Moves a map that has just opened to what it is about: its places, or the user. Both may come late, so it waits
 * for them until the user has moved the map.
 */
export const useFirstView = (map: MapHandler, props: MapProps) => {
  const data = useDataToRef(props);
  const isWaiting = useRef(false);
  const user = useRef<Point>(undefined);

  const { begin, end, show, noteUser } = useHandlers({
    begin() {
      isWaiting.current = true;
      show();
    },
    end: () => void (isWaiting.current = false),
    noteUser(point: Point) {
      user.current = point;
      if (data.current.disableAutoFitToCoordinates) show();
    },
    show() {
      if (!isWaiting.current) return;
      const {
        disableAutoFitToCoordinates,
        initialRegion,
        coveredTop = 0,
        minBottomSheetHeight = 0,
      } = data.current;
      if (disableAutoFitToCoordinates) {
        if (initialRegion) return end();
        if (!LatLng.validate(user.current)) return;
        const { latitude, longitude } = user.current;
        map.animateToRegion({ latitude, longitude, ...USER_DELTA });
        return end();
      }
      const points = readPoints(data.current);
      const [first] = points;
      if (!first) return;
      const { latitude, longitude } = first;
      // Phones would zoom all the way in on a single point.
      if (points.every((point) => LatLng.equal(point, first)))
        map.animateToRegion({ latitude, longitude, ...LOCATION_DELTA });
      else
        map.fitToCoordinates(points, {
          edgePadding: {
            top: PIN + coveredTop,
            right: EDGE + ((data.current.showBtnMyLocation ?? true) ? BUTTONS : 0),
            bottom: EDGE + minBottomSheetHeight,
            left: EDGE,
          },
        });
      end();
    },
  });
  const { viewKey } = props;
  const shownKey = useRef(viewKey);
  useEffect(() => {
    if (shownKey.current === viewKey) return;
    shownKey.current = viewKey;
    begin();
  }, [viewKey, begin]);
  useEffect(show, [props.data, props.coordinates, props.disableAutoFitToCoordinates, show]);
  return { begin, end, noteUser };
};
