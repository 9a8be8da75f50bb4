/*
 * Holds the state of a search with three tabs that share one text field. Typing changes `text` at
 * once, while `keyword` follows after a pause and is given to the open tab only. Another tab takes
 * over the latest keyword when it is shown, so hidden tabs do not search with each change.
 */
import { useRef } from 'react';

import type { KivInputSearchRef } from '@/Components/KivInputSearch';
import { INDEX_TAB_COMMUNITY, SEARCH_COMMUNITY } from '@/Config/community';
import { RECENT_SEARCH_TYPE } from '@/Config/recentSearches';
import { useDebounced } from '@/HOOK/useDebounced';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import type { ScreenOf } from '@/Navigation/service';

/** Milliseconds without typing until the search starts: longer than a pause between two words. */
const PAUSE = 500;

export type Props = ScreenOf<'SEARCH_COMMUNITY'>;

/** In the order of `INDEX_TAB_COMMUNITY`. */
export const TABS = [
  {
    key: SEARCH_COMMUNITY.SEARCH_USER,
    title: 'community.search.user',
    placeholder: 'community.search.search.user',
    recentSearch: RECENT_SEARCH_TYPE.SEARCH_USER_COMMUNITY,
  },
  {
    key: SEARCH_COMMUNITY.SEARCH_POST,
    title: 'community.search.post',
    placeholder: 'community.search.search.post',
    recentSearch: RECENT_SEARCH_TYPE.SEARCH_POST_COMMUNITY,
  },
  {
    key: SEARCH_COMMUNITY.SEARCH_LOCATION,
    title: 'community.search.location',
    placeholder: 'community.search.search.location',
    recentSearch: RECENT_SEARCH_TYPE.SEARCH_LOCATION_COMMUNITY,
  },
] as const;

export const useSearchCommunityLogic = ({ route: { params = {} } }: Props) => {
  // `start` also indexes `TABS` below, so it has to be one of its positions.
  const { index: start = INDEX_TAB_COMMUNITY.SEARCH_USER, textSearch = '' } = params;
  const field = useRef<KivInputSearchRef>(null);
  const [state, setState] = useMergingState({
    index: start,
    /** What stands in the field. */
    text: textSearch,
    /** What was searched last: a tab takes it over when it is shown. */
    keyword: textSearch,
    keywordsOfTabs: { [TABS[start].key]: textSearch } as Partial<Record<SEARCH_COMMUNITY, string>>,
  });

  // The tab is read when the pause is over, not when the key was pressed: after a quick change of
  // tab, the keyword goes to the one now open.
  const search = useDebounced((keyword: string) => {
    setState(({ index, keywordsOfTabs }) => ({
      keyword,
      keywordsOfTabs: { ...keywordsOfTabs, [TABS[index].key]: keyword },
    }));
    field.current?.saveRecentSearch({ keyword });
  }, PAUSE);

  const handlers = useHandlers({
    // With "lake" searched under users, opening posts gives "lake" to posts as well. If "river" is
    // then searched there, users keep "lake" until that tab is shown again.
    ON_SET_INDEX: (index: number) =>
      setState(({ keyword, keywordsOfTabs }) => ({
        index,
        keywordsOfTabs: { ...keywordsOfTabs, [TABS[index].key]: keyword },
      })),
    ON_SEARCH_POSTS: () => handlers.ON_SET_INDEX(INDEX_TAB_COMMUNITY.SEARCH_POST),
    // The field must show each letter at once, so only the search waits.
    ON_CHANGE_TEXT_SEARCH(text: string) {
      setState({ text });
      search(text);
    },
  });
  return { state, handlers, field };
};
