/*
 * Works out which former searches to show and how tall their list may grow, and supplies the
 * handler that deletes one.
 */
import { IS_ANDROID } from '@/Constants/platform';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useKeyboard } from '@/HOOK/useKeyboard';
import type { RecentSearchEntry } from '@/State/RecentSearch';
import { Metrics, Size } from '@/Themes';

import type { RecentSearchViewProps } from './types';

/** What else stands above and below the list on a screen with a search field. */
const getTaken = () =>
  Metrics.headerHeight + Size.sizeHeight(130) + (IS_ANDROID ? Metrics.bottomTabBarHeight : 0);

export function useRecentSearchLogic(props: RecentSearchViewProps) {
  const data = useDataToRef(props);
  const [keyboardHeight] = useKeyboard();
  const { recentSearchList, filterText } = props;

  const handlers = useHandlers({
    // Reads the callback and the search type from data when it is called, not from the render that
    // made it.
    ON_DELETE_RECENT_SEARCH: (entry: RecentSearchEntry) =>
      data.current.saveOrDeleteRecentSearch({
        data: entry,
        isDelete: true,
        searchType: data.current.type,
      }),
  });

  // For the text "shoe", the entries "shoes" and "red shoe" stay while "shoe" itself drops out;
  // case matters. An open keyboard lowers maxHeight by its height.
  return {
    recentSearchListFilter: filterText
      ? recentSearchList.filter(({ keyword }) => keyword.includes(filterText) && keyword !== filterText)
      : recentSearchList,
    maxHeight: Metrics.screenHeight - keyboardHeight - getTaken(),
    handlers,
  };
}
