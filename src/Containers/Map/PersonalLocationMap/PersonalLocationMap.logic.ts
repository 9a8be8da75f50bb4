/*
 * Turns what happens on the map and in the sheet into requests, sheet movements and navigation. A
 * settled region asks for its places after a quiet second. A marker and a card of the list share
 * one way to the detail page, which takes along a callback that leads back to the place on this
 * map. The screen has to attach both returned refs, because without them the optional calls do
 * nothing.
 */
import { useRef } from 'react';

import type { MapPlace, MapRef } from '@/Components/Map';
import type { PlaceSheetRef } from '@/Components/PlaceSheet';
import type { Point, Region } from '@/Device/map/types';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useDebounced } from '@/HOOK/useDebounced';
import { useHandlers } from '@/HOOK/useHandlers';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { LatLng } from '@/Utils/coordinates';

import type { Props } from '.';

const QUIET_MS = 1000;

export const usePersonalLocationMapLogic = (props: Props) => {
  const data = useDataToRef(props);
  const sheet = useRef<PlaceSheetRef>(null);
  const map = useRef<MapRef>(null);
  /** Until an answer has come, the map may still hold places that are gone. */
  const isRefresh = useRef(true);

  const getPlacesSoon = useDebounced(({ latitude, longitude, ...deltas }: Region) => {
    const distance = LatLng.getDiagonalDistanceOfMap({ latitude, longitude, ...deltas });
    data.current.getMapPersonalLocations({
      isRefresh: isRefresh.current,
      coordinates: { latitude, longitude },
      distance: String(distance),
      // A failed request leaves the flag true, so the next one asks for a refresh again; the first
      // success turns it false for good. Error, success, success therefore send true, true, false.
      callback: (error) => void (isRefresh.current &&= !!error),
    });
  }, QUIET_MS);

  const handlers = useHandlers({
    ON_REGION_CHANGE_COMPLETE: (region: Region) => getPlacesSoon(region),
    ON_MAP_PRESS(_point: Point, hadCard: boolean) {
      if (hadCard) sheet.current?.lower();
      else sheet.current?.raise();
    },
    ON_MARKER_MODAL_PRESS: ({ id }: MapPlace) => handlers.ON_OPEN(id),
    // An undefined id, or 0, opens nothing.
    ON_OPEN(personalLocationId?: number) {
      if (!personalLocationId) return;
      const onPressMapButton = handlers.ON_PRESS_MAP_BUTTON;
      push(ROUTE_NAME.PERSONAL_LOCATION_DETAIL, { personalLocationId, onPressMapButton });
    },
    /** Called by the page of a place, which has closed itself. */
    ON_PRESS_MAP_BUTTON: (place: MapPlace) =>
      void requestAnimationFrame(() => {
        sheet.current?.lower();
        map.current?.selectLocation(place);
      }),
    ON_CREATE: () => push(ROUTE_NAME.CREATE_PERSONAL_LOCATION),
  });
  return { handlers, refs: { sheet, map } };
};
