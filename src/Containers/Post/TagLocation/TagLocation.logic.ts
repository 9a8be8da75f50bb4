/*
 * Holds the state behind the choice of a place: the typed text, the chosen kind and the search
 * last asked for. Typing and choosing a kind both end in a new search, which the paging depends on
 * and spreads into the filter of its requests. The chosen place goes back through the route's
 * onSelect, and the screen closes.
 */
import { PAGE_LIMIT } from '@/Config/paging';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useDebounced } from '@/HOOK/useDebounced';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { usePages } from '@/HOOK/usePages';
import { goBack } from '@/Navigation/service';
import type { LocationSearchItem } from '@/State/Location';

import type { Props } from '.';
import { getWhere, LOCATION_TYPE } from './tabs';

type Search = { placeSearch?: { q: string }; where?: ReturnType<typeof getWhere> };

export const useTagLocationLogic = (props: Props) => {
  const { locationSearch, totalLocationSearch, getLocationSearch } = props;
  const [state, setState] = useMergingState({
    searchText: '',
    indexCategory: LOCATION_TYPE.ALL as LOCATION_TYPE,
    /** What the list was asked for last: typing changes it after a pause, a chip at once. */
    search: {} as Search,
  });
  const { searchText, indexCategory, search } = state;
  const data = useDataToRef({ ...props, searchText, indexCategory });

  const pages = usePages(
    {
      rows: locationSearch,
      hasMore: locationSearch.length < totalLocationSearch,
      ask: ({ offset, callback }) =>
        getLocationSearch({
          filter: {
            offset,
            limit: PAGE_LIMIT.MAX,
            ...search,
          },
          callback,
        }),
    },
    [search],
  );

  // The kind is read when the pause ends, not when the key is pressed. If a chip was pressed
  // meanwhile, it has already searched with the same text, and this late call sets equal values
  // instead of bringing the former kind back.
  const searchSoon = useDebounced(
    (q: string) => setState({ search: { placeSearch: { q }, where: getWhere(data.current.indexCategory) } }),
    300,
  );
  const handlers = useHandlers({
    ON_CHANGE_TEXT_SEARCH(text: string) {
      setState({ searchText: text });
      searchSoon(text);
    },
    ON_SELECT_CATEGORY: (id: LOCATION_TYPE) =>
      setState({
        indexCategory: id,
        search: { placeSearch: { q: data.current.searchText }, where: getWhere(id) },
      }),
    ON_SELECT(place: LocationSearchItem | Record<string, never>) {
      const { navigation, route } = data.current;
      // Two quick taps on two places are one choice.
      if (!navigation.isFocused()) return;
      route.params.onSelect(place);
      goBack();
    },
    // Taking the place back hands over an empty object by the same path as a choice, so it closes
    // the screen too.
    ON_REMOVE_SELECTED: () => handlers.ON_SELECT({}),
  });

  return { indexCategory, pages, handlers };
};
