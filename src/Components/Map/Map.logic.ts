import { useEffect, useImperativeHandle, useRef, useState } from 'react';

import { useMyPosition } from '@/Components/ModalAskLocationPermission/useMyPosition';
import { LOCATION_DELTA, SELECT_LOCATION_ON_MAP_DEFAULT } from '@/Constants/maps';
import type { MapHandle, Point, Region } from '@/Device/map/types';
import { useAppDispatch } from '@/HOOK/useAppStore';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { LocationActions } from '@/State/Location';
import { getDirections } from '@/Utils/directions';
import { MapHandler } from '@/Utils/mapHandler';
import { tellFailure } from '@/Utils/tellFailure';

import { readIds, toPlaceKey } from './placeKey';
import type { MapPlace, MapProps } from './types';
import { useFirstView } from './useFirstView';

const { latitudeDelta, longitudeDelta } = SELECT_LOCATION_ON_MAP_DEFAULT;
const WAY = [
  { key: 'travelmode', value: 'driving' },
  { key: 'dir_action', value: 'navigate' },
];

const assign = <Value>(ref: MapProps['mapRef'] | undefined, value: Value & (MapHandle | null)) => {
  if (typeof ref === 'function') ref(value);
  else if (ref) ref.current = value;
};

export const useMapLogic = (props: MapProps) => {
  const dispatch = useAppDispatch();
  const [map] = useState(() => new MapHandler());
  const [state, setState] = useMergingState({
    locationSelected: undefined as MapPlace | undefined,
    loadingLocationDetail: false,
  });
  const { locationSelected: pressed } = state;
  const pressedKey = pressed && toPlaceKey(pressed);
  const held = pressed && props.data?.find((place) => toPlaceKey(place) === pressedKey);
  // The place may be changed while its card is open. The details of one that were asked for tell more than its pin.
  const locationSelected = (!props.needGetLocationDetail && held) || pressed;
  const { isLocating, withMyPosition, renderPermissionQuestion } = useMyPosition();
  const lastRegion = useRef<Region>(undefined);
  const data = useDataToRef({ ...props, locationSelected });
  const firstView = useFirstView(map, props);

  const [assignMap] = useState(() => (view: MapHandle | null) => {
    map.assignRef(view);
    data.current.mapHandler?.assignRef(view);
    assign(data.current.mapRef, view);
  });

  const handlers = useHandlers({
    ON_PRESS_LOCATION_MARKER(place: MapPlace) {
      const { locationSelected, onPressMarker, needGetLocationDetail } = data.current;
      const { latitude, longitude } = place;
      firstView.end();
      map.animateToRegion({ latitude, longitude, ...LOCATION_DELTA });
      if (onPressMarker) return onPressMarker(place);
      const key = toPlaceKey(place);
      if (locationSelected && toPlaceKey(locationSelected) === key) return;
      setState({ locationSelected: place, loadingLocationDetail: !!needGetLocationDetail });
      if (!needGetLocationDetail) return;
      dispatch(
        LocationActions.getLocationByIdWithTypeRequest({
          ...readIds(place),
          callback: (error, detail) => {
            const selected = data.current.locationSelected;
            // The user has gone on to another place, or closed the card.
            if (!selected || toPlaceKey(selected) !== key) return;
            setState({ locationSelected: detail, loadingLocationDetail: false });
            tellFailure(error);
          },
        }),
      );
    },
    ON_MAP_PRESS(point: Point) {
      const { locationSelected, initialRegion, onMapPress } = data.current;
      onMapPress?.(point, !!locationSelected);
      const region = lastRegion.current;
      if (!locationSelected) map.animateToRegion(initialRegion);
      else if (region)
        map.animateToRegion({
          ...region,
          latitudeDelta: region.latitudeDelta * 2,
          longitudeDelta: region.longitudeDelta * 2,
        });
      setState({ locationSelected: undefined, loadingLocationDetail: false });
    },
    ON_MAP_READY() {
      data.current.onMapReady?.();
      firstView.begin();
    },
    ON_CHANGE_USER_LOCATION: (point: Point) => firstView.noteUser(point),
    ON_REGION_CHANGE(region: Region, byHand: boolean) {
      lastRegion.current = region;
      if (byHand) firstView.end();
      data.current.onRegionChange?.(region, byHand);
    },
    ON_PRESS_MY_LOCATION: () =>
      withMyPosition(({ latitude, longitude }) => {
        firstView.end();
        map.animateToRegion({ latitude, longitude, latitudeDelta, longitudeDelta });
      }),
    ON_DIRECTION: () =>
      withMyPosition((source) =>
        getDirections({ source, destination: data.current.locationSelected, params: WAY }),
      ),
  });

  useImperativeHandle(props.ref, () => ({ selectLocation: handlers.ON_PRESS_LOCATION_MARKER }), [handlers]);

  // A place that has left the map takes its card with it.
  const isGone = !!pressed && !held;
  useEffect(() => {
    if (isGone) setState({ locationSelected: undefined, loadingLocationDetail: false });
    // oxlint-disable-next-line react/exhaustive-deps -- a place beside the list may be selected from outside
  }, [props.data]);

  return { state: { ...state, locationSelected }, isLocating, handlers, renderPermissionQuestion, assignMap };
};
