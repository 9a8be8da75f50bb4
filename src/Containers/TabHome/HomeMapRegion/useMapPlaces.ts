/*
 * Keeps what the map is limited to, asks for the matching places and returns them as pins. A
 * change of kind, filter, limits, currency or user runs the effect at the end, which replaces the
 * places or loads the top list. Moving the map only renews the `region` ref and, after a quiet
 * second, asks for more without replacing. Handlers read the current state through the `data` ref,
 * so a late call doesn't work with old values.
 */
import { useEffect, useMemo, useRef } from 'react';

import { checkIsFiltering, getNoFilter, toCurrency } from '@/Components/ModalFilter/filterValues';
import { LOCATION_KEY } from '@/Config/places';
import type { ChosenLimits } from '@/Containers/TabHome/LocationFilter';
import { useAskingUser } from '@/HOOK/useAskingUser';
import { useAppSelector } from '@/HOOK/useAppStore';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useDebounced } from '@/HOOK/useDebounced';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { usePagesLine } from '@/HOOK/usePagesLine';
import { t } from '@/Locales';
import { push, RequireLoginService, ROUTE_NAME } from '@/Navigation/service';
import { GeneralInformationSelectors } from '@/State/GeneralInformation';
import { HomeMapRegionSelectors } from '@/State/HomeMapRegion';
import type { Region } from '@/Utils/coordinates';
import { showInfoMessage } from '@/Utils/flashMessage';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';
import { LOCATION_MAP_FILTER, toMapFilter, type MapType } from './mapFilter';

/** Milliseconds without a movement until places are asked for: the map may still be moving on. */
const QUIET = 1000;
const { TOP, BOOKMARK, OTHER } = LOCATION_MAP_FILTER;

type OwnProps = Pick<Props, 'getMapLocations' | 'getTopLocations'> & { adId: number; initRegion?: Region };

/** The places on the map of a region, and what it is limited to. */
export const useMapPlaces = ({ adId, initRegion, getMapLocations, getTopLocations }: OwnProps) => {
  const currency = useAppSelector(GeneralInformationSelectors.selectCurrencyCodeSetting);
  const [state, setState] = useMergingState({
    selectedMapType: LOCATION_KEY.WHERE as MapType,
    selectedFilter: undefined as LOCATION_MAP_FILTER | undefined,
    chosen: getNoFilter(currency),
    /** Whether the places that came last are the saved ones. */
    areSaved: false,
    hasFailed: false,
  });
  const { selectedMapType, selectedFilter, chosen, areSaved, hasFailed } = state;
  // The effect below depends on this object. Built anew on each render it could set off a request
  // each time.
  const otherFilter = useMemo(() => toCurrency(chosen, currency), [chosen, currency]);
  const filtering = checkIsFiltering(otherFilter);

  const showTop = selectedFilter === TOP;
  const places = useAppSelector(
    HomeMapRegionSelectors.selectMapLocationsByAdId({ adId, showTop, mapLocationType: selectedMapType }),
  );
  const limit = useAppSelector(HomeMapRegionSelectors.selectMapLocationsCountByAdId(adId, selectedMapType));
  // Full once the count is reached: 30 of 30 places, for example. Without a count, or with 0, the
  // list is never full.
  const data = useDataToRef({ ...state, currency, otherFilter, isFull: !!limit && places.length >= limit });

  // A ref rather than state, so a move neither draws anew nor runs the effect.
  const region = useRef(initRegion);
  const isOpening = useRef(true);

  // GET_MAP_LOCATIONS is kept back; the caller gets only the other handlers.
  const { GET_MAP_LOCATIONS, ...handlers } = useHandlers({
    /** With `isRefresh` the places replace those that are there. */
    GET_MAP_LOCATIONS(isRefresh: boolean, tell?: (error: unknown) => void) {
      const { selectedFilter: filter, isFull } = data.current;
      // The effect loads the top list by itself, and a full list has nothing to gain from a move.
      // A refresh still goes through when full.
      if (filter === TOP || (isFull && !isRefresh)) return;
      getMapLocations({
        isRefresh,
        filter: toMapFilter({ ...data.current, adId, region: region.current }),
        callback(error, count) {
          // Only the effect passes `tell`; after a move or a retry the failure is just kept in
          // hasFailed.
          if (error) tell?.(error);
          // An empty map alone could as well be one that is still loading.
          else if (isRefresh && count === 0 && data.current.selectedFilter)
            showInfoMessage({ message: t('common.not.found') });
          // After an error areSaved stays as it was, because the places that came last are still
          // the ones it describes.
          setState({
            hasFailed: !!error,
            ...(!error && { areSaved: data.current.selectedFilter === BOOKMARK }),
          });
        },
      });
    },
    ON_REGION_CHANGE_COMPLETE(next: Region) {
      region.current = next;
      getSoon();
    },
    ON_CHANGE_MAP_TYPE: (type: MapType) => setState({ selectedMapType: type }),
    // TOP and BOOKMARK switch on and off and drop the limits either way. OTHER changes nothing
    // yet: it opens the filter screen, and ON_SELECT_LIMITS takes the result.
    ON_CHANGE_FILTER(filter: LOCATION_MAP_FILTER) {
      const toggle = () =>
        setState({
          selectedFilter: data.current.selectedFilter === filter ? undefined : filter,
          chosen: getNoFilter(data.current.currency),
        });
      if (filter === TOP) return toggle();
      if (filter === BOOKMARK) return void RequireLoginService.handle(toggle)();
      const { point: initMinAveragePoint, minPrice, maxPrice } = data.current.otherFilter;
      return push(ROUTE_NAME.LOCATION_FILTER, {
        initMinAveragePoint,
        initMinPrice: minPrice,
        initMaxPrice: maxPrice,
        onSelectValue: handlers.ON_SELECT_LIMITS,
      });
    },
    ON_SELECT_LIMITS({ minAveragePoint: point, ...prices }: ChosenLimits) {
      // Starts from the empty filter in the current currency, then lays the chosen point and
      // prices over it. If the outcome limits nothing, as with point 0 and the full price range,
      // the filter counts as unset.
      const limits = { ...getNoFilter(data.current.currency), point, ...prices };
      setState({ selectedFilter: checkIsFiltering(limits) ? OTHER : undefined, chosen: limits });
    },
  });
  // Declared after the handler that calls it, which works because the handler runs only after this
  // render.
  const getSoon = useDebounced(() => GET_MAP_LOCATIONS(false), QUIET);
  usePagesLine(hasFailed, () => GET_MAP_LOCATIONS(true));

  const userId = useAskingUser();
  // `region` is left out of the dependencies on purpose of the flow: moves go through getSoon
  // instead. userId is in the list only to ask again when the user changes.
  useEffect(() => {
    // At first the page in the sheet says it.
    const tell = isOpening.current ? undefined : tellFailure;
    isOpening.current = false;
    if (showTop) getTopLocations({ filter: { id: adId }, callback: tellFailure });
    else GET_MAP_LOCATIONS(true, tell);
  }, [
    selectedMapType,
    selectedFilter,
    showTop,
    otherFilter,
    adId,
    userId,
    getTopLocations,
    GET_MAP_LOCATIONS,
  ]);

  // Marked by what has arrived, not by what is chosen: right after BOOKMARK is pressed the old
  // places are still there and must not look saved.
  const pins = useMemo(
    () => (areSaved && !showTop ? places.map((place) => ({ ...place, isBookmarked: true })) : places),
    [places, areSaved, showTop],
  );
  return { selectedMapType, selectedFilter, filtering, pins, handlers };
};
