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
  const data = useDataToRef({ type });

  const recentSearchHandlers = useHandlers({
    ON_SAVE_RECENT_SEARCH: (search: RecentSearchEntry) =>
      dispatch(
        RecentSearchActions.saveOrDeleteRecentSearch({
          data: search,
          searchType: data.current.type,
          isDelete: false,
        }),
      ),
    ON_FOCUS: () => setState({ focus: true }),
    ON_BLUR: () => setState({ focus: false }),
  });
  return {
    visibilityRecent: keySearch === '' && recentSearches.length > 0 && focus,
    recentSearchType: type,
    recentSearchHandlers,
  };
};
