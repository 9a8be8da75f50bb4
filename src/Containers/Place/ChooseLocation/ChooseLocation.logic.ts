import { useState } from 'react';

import type { PlaceRecord } from '@/Components/CardLocation';
import { useSearchText } from '@/Components/KivInputSearch/useSearchText';
import { LOCATION_TAB } from '@/Config/placeLists';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { useHandlers } from '@/HOOK/useHandlers';
import { usePages } from '@/HOOK/usePages';
import { push, RequireLoginService, ROUTE_NAME } from '@/Navigation/service';
import { LocationActions, LocationSelectors } from '@/State/Location';

export const useChooseLocationLogic = () => {
  const dispatch = useAppDispatch();
  const [q, ON_CHANGE_TEXT_SEARCH, search] = useSearchText();
  const [type, setType] = useState<LOCATION_TAB>(LOCATION_TAB.ALL);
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

  const handlers = useHandlers({
    ON_CHANGE_TEXT_SEARCH,
    ON_CHANGE_CATEGORY(selectedCategory: LOCATION_TAB) {
      const show = () => setType(selectedCategory);
      // The other two are lists of the user's own.
      if (selectedCategory === LOCATION_TAB.ALL) show();
      else void RequireLoginService.handle(show)();
    },
    ON_PRESS_CARD_LOCATION: (place: PlaceRecord) => push(ROUTE_NAME.CREATE_LOCATION_REVIEW, { data: place }),
  });
  return { keyword: q, selectedCategory: type, pages, handlers, search };
};
