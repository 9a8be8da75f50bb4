import { useState } from 'react';

import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { usePages } from '@/HOOK/usePages';
import { useSearchText } from '@/Components/KivInputSearch/useSearchText';
import { getPlaceKey } from '@/State/Location';
import { isEqual } from '@/Utils/isEqual';

import type { Props } from '.';
import type { SystemPlace } from '../types';

/** Whether the place is among them: the same one may carry another `id` of its own. */
export const checkSelected = (place: SystemPlace, list: readonly SystemPlace[]) =>
  list.some((one) => isEqual(getPlaceKey(one), getPlaceKey(place)));

export const useChooseTavuroLocationLogic = (props: Props) => {
  const { navigation, route, locationSearch, totalLocationSearch, getLocationSearch } = props;
  const { currentLocationList, onChooseLocation, includeMyLocationRequested } = route.params;
  const [selectedLocationList, setSelected] = useState<SystemPlace[]>(currentLocationList);
  const [q, ON_CHANGE_TEXT_SEARCH] = useSearchText();

  const pages = usePages(
    {
      rows: (q ? locationSearch : selectedLocationList) as readonly SystemPlace[],
      hasMore: !!q && locationSearch.length < totalLocationSearch,
      isNeeded: !!q,
      ask: ({ offset, callback }) => getLocationSearch({ q, offset, includeMyLocationRequested, callback }),
    },
    [q],
  );

  const data = useDataToRef({ navigation, onChooseLocation, selectedLocationList });
  const handlers = useHandlers({
    ON_SUBMIT() {
      const {
        navigation: screen,
        onChooseLocation: answer,
        selectedLocationList: locationList,
      } = data.current;
      if (!screen.isFocused()) return;
      answer?.({ locationList });
      screen.goBack();
    },
    ON_PRESS_LOCATION_ITEM: (place: SystemPlace) =>
      setSelected((former) =>
        checkSelected(place, former)
          ? former.filter((one) => !checkSelected(one, [place]))
          : [...former, place],
      ),
  });
  return { selectedLocationList, isSearch: !!q, pages, handlers: { ...handlers, ON_CHANGE_TEXT_SEARCH } };
};
