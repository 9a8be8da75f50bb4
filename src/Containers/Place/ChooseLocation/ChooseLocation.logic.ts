import { useRef } from 'react';

import type { KivInputSearchRef } from '@/Components/KivInputSearch';
import type { PlaceRecord } from '@/Components/CardLocation';
import { LOCATION_TAB } from '@/Config/placeLists';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { useDebounced } from '@/HOOK/useDebounced';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { usePages } from '@/HOOK/usePages';
import { push, RequireLoginService, ROUTE_NAME } from '@/Navigation/service';
import { LocationActions, LocationSelectors } from '@/State/Location';

const QUIET_MS = 500;

export const useChooseLocationLogic = () => {
  const dispatch = useAppDispatch();
  const search = useRef<KivInputSearchRef>(null);
  const [state, setState] = useMergingState({
    /** What was searched for: typing changes it after a pause. */
    keyword: '',
    selectedCategory: LOCATION_TAB.ALL as LOCATION_TAB,
  });
  const { keyword: q, selectedCategory: type } = state;
  const rows = useAppSelector(LocationSelectors.selectListLocation)[type];
  const count = useAppSelector(LocationSelectors.selectCount(type));
  const pages = usePages(
    {
      rows,
      hasMore: rows.length < count,
      ask: ({ offset, isRefresh: refreshing, callback }) =>
        dispatch(LocationActions.getLocationRequest({ type, offset, q, refreshing, callback })),
    },
    [type, q],
  );

  const searchSoon = useDebounced((text: string) => {
    const keyword = text.trim();
    setState({ keyword });
    if (keyword) search.current?.saveRecentSearch({ keyword });
  }, QUIET_MS);
  const handlers = useHandlers({
    ON_CHANGE_TEXT_SEARCH: (text: string) => searchSoon(text),
    ON_CHANGE_CATEGORY(selectedCategory: LOCATION_TAB) {
      const show = () => setState({ selectedCategory });
      // The other two are lists of the user's own.
      if (selectedCategory === LOCATION_TAB.ALL) show();
      else void RequireLoginService.handle(show)();
    },
    ON_PRESS_CARD_LOCATION: (place: PlaceRecord) => push(ROUTE_NAME.CREATE_LOCATION_REVIEW, { data: place }),
  });
  return { state, pages, handlers, search };
};
