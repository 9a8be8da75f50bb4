import { useEffect, useRef, useState } from 'react';

import { useMyPosition } from '@/Components/ModalAskLocationPermission/useMyPosition';
import type { ChosenPoint } from '@/Components/PlaceForm';
import { SELECT_LOCATION_ON_MAP_DEFAULT } from '@/Constants/maps';
import { keyboard } from '@/Device/keyboard';
import { lifecycle } from '@/Device/lifecycle';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useDebounced } from '@/HOOK/useDebounced';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { goBack } from '@/Navigation/service';
import type { AddressHit } from '@/State/HomeSearch';
import { LatLng, type Coordinate, type Region } from '@/Utils/coordinates';
import { MapHandler } from '@/Utils/mapHandler';

import type { Props, SelectLocationOnMapParams } from '.';

const QUIET_MS = 500;
const FOLLOW_MS = 60_000;
const { latitudeDelta, longitudeDelta } = SELECT_LOCATION_ON_MAP_DEFAULT;
/** In metres; a map that is only zoomed hardly moves. */
const SAME_SPOT = 1;

/** The client for the server comes with the routines; a second way to it would put it into the first load. */
const findInfo = async (point: Coordinate) => (await import('@/State/effects')).getPositionInfo(point);

type Selected = NonNullable<SelectLocationOnMapParams['location']>;

const toRegion = ({ latitude, longitude }: Coordinate): Region => ({
  latitude,
  longitude,
  latitudeDelta,
  longitudeDelta,
});

export const useSelectLocationOnMapLogic = (props: Props) => {
  const [given] = useState<Selected>(() => props.route.params?.location ?? {});
  const [state, setState] = useMergingState({
    shouldRenderMap: false,
    /** Its results cover the map; empty while the map is used. */
    searchText: '',
    selectedLocation: given,
    /** The address of the point under the pin is still to come. */
    isFinding: false,
    isSubmitting: false,
  });
  const data = useDataToRef({ ...props, ...state });
  const { isLocating, withMyPosition, renderPermissionQuestion } = useMyPosition();
  const [map] = useState(() => new MapHandler());
  /** The point under the pin. An address that was asked for another one comes too late. */
  const chosen = useRef<ChosenPoint>(given);
  /** From when on the map may follow the device: never again once somebody has chosen a point. */
  const nextFollow = useRef(LatLng.validate(given) ? Infinity : 0);

  useEffect(() => lifecycle.nextFrame(() => setState({ shouldRenderMap: true })), [setState]);

  const findAddress = async (point: Coordinate) => {
    const found = { ...(await findInfo(point)), ...point };
    if (chosen.current === point) setState({ selectedLocation: found, isFinding: false });
    return found;
  };
  const findSoon = useDebounced((point: Coordinate) => {
    if (chosen.current === point) void findAddress(point);
  }, QUIET_MS);

  const goTo = ({ latitude, longitude }: Coordinate) => {
    const point = { latitude, longitude };
    chosen.current = point;
    setState({ isFinding: true });
    map.animateToRegion(toRegion(point));
    void findAddress(point);
  };

  const searchSoon = useDebounced((text: string) => setState({ searchText: text.trim() }), QUIET_MS);
  const handlers = useHandlers({
    ON_CHANGE_TEXT_SEARCH: searchSoon,
    ON_SELECT_LOCATION(result: AddressHit) {
      keyboard.dismiss();
      nextFollow.current = Infinity;
      chosen.current = result;
      setState({ searchText: '', selectedLocation: result, isFinding: false });
      if (LatLng.validate(result)) map.animateToRegion(toRegion(result));
    },
    ON_REGION_CHANGE({ latitude, longitude }: Region, byHand: boolean) {
      const point = { latitude, longitude };
      const former = chosen.current;
      if (!byHand || (LatLng.validate(former) && LatLng.getDistance(former, point) < SAME_SPOT)) return;
      nextFollow.current = Infinity;
      chosen.current = point;
      setState({ isFinding: true });
      findSoon(point);
    },
    ON_USER_LOCATION_CHANGE(point: Coordinate) {
      if (Date.now() < nextFollow.current) return;
      nextFollow.current = Date.now() + FOLLOW_MS;
      goTo(point);
    },
    ON_PRESS_MY_LOCATION() {
      const former = chosen.current;
      void withMyPosition((position) => {
        // Otherwise the user has moved on meanwhile.
        if (chosen.current !== former) return;
        nextFollow.current = Infinity;
        goTo(position);
      });
    },
    async ON_SUBMIT() {
      const { isFinding, selectedLocation, navigation, route } = data.current;
      let answer: ChosenPoint = selectedLocation;
      if (isFinding) {
        setState({ isSubmitting: true });
        answer = await findAddress(chosen.current as Coordinate);
        setState({ isSubmitting: false });
      }
      if (!navigation.isFocused()) return;
      route.params?.onSubmit?.(answer);
      goBack();
    },
  });

  const [initialRegion] = useState(() =>
    LatLng.validate(given) ? toRegion(given) : SELECT_LOCATION_ON_MAP_DEFAULT,
  );
  return {
    state,
    isLocating,
    handlers,
    renderPermissionQuestion,
    initialRegion,
    assignMap: map.assignRef,
  };
};
