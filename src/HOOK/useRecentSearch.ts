import { useEffect, useRef } from 'react';

import type { RECENT_SEARCH_TYPE } from '@/Config/recentSearches';
import { RecentSearchActions, RecentSearchSelectors, type RecentSearchEntry } from '@/State/RecentSearch';
import { isEqual } from '@/Utils/isEqual';

import { useAppDispatch, useAppSelector } from './useAppStore';
import { useDataToRef } from './useDataToRef';
import { useHandlers } from './useHandlers';
import { useMergingState } from './useMergingState';

type Options = {
  type: RECENT_SEARCH_TYPE;
  /** The text in the search field. */
  keySearch: string;
};

/** Former searches are offered while the empty search field has the focus. */
export const useRecentSearch = ({ type, keySearch }: Options) => {
  const dispatch = useAppDispatch();
  const [{ focus }, setState] = useMergingState({ focus: false });
  const recentSearches = useAppSelector(RecentSearchSelectors.selectRecentSearchByType(type), isEqual);
  const data = useDataToRef({ type, recentSearches });
  /** What was saved of the text that is being typed: at each pause only a piece of it is there. */
  const piece = useRef('');
  useEffect(() => {
    if (!keySearch) piece.current = '';
  }, [keySearch]);

  const change = (search: RecentSearchEntry, isDelete: boolean) =>
    dispatch(
      RecentSearchActions.saveOrDeleteRecentSearch({ data: search, searchType: data.current.type, isDelete }),
    );

  const recentSearchHandlers = useHandlers({
    /** A piece gives way to the longer text. What the user had searched for before stays. */
    ON_SAVE_RECENT_SEARCH(search: RecentSearchEntry) {
      const { keyword } = search;
      const former = piece.current;
      if (former.startsWith(keyword)) return;
      if (former && keyword.startsWith(former)) change({ keyword: former }, true);
      const isKnown = data.current.recentSearches.some((known) => known.keyword === keyword);
      piece.current = isKnown ? '' : keyword;
      change(search, false);
    },
    ON_FOCUS: () => setState({ focus: true }),
    ON_BLUR: () => setState({ focus: false }),
  });
  return {
    visibilityRecent: keySearch === '' && recentSearches.length > 0 && focus,
    recentSearchType: type,
    recentSearchHandlers,
  };
};
