/*
 * Ties the search text, the shared list of related users in the store and the paging together for
 * a screen that picks people. Typed text becomes the keyword after a short pause, and a new
 * keyword makes usePages start over.
 */
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { usePages } from '@/HOOK/usePages';
import { SHORT_PAUSE, useSearchText } from '@/Components/KivInputSearch/useSearchText';
import { useSharedRows } from '@/HOOK/useSharedRows';
import { RelatedUserActions, RelatedUsersSelectors, type RelatedUserEntry } from '@/State/RelatedUser';

/** The people that the user knows, or those of them whose names hold what is typed. */
export const useUserPicker = (isShown?: (user: RelatedUserEntry) => boolean) => {
  const [keyword, ON_CHANGE_TEXT_SEARCH] = useSearchText(SHORT_PAUSE);
  const dispatch = useAppDispatch();
  // Whether the rows in the store were asked for with this keyword; other screens may share them.
  const isOwn = useAppSelector(RelatedUsersSelectors.selectRelatedUserKeyword) === keyword;
  // Ends the paging: of a total of 45, 40 rows leave more to ask for and 45 do not. Rows are
  // counted before isShown leaves some out.
  const total = useAppSelector(RelatedUsersSelectors.selectRelatedUserTotal);
  const totalOfAll = useAppSelector(RelatedUsersSelectors.selectRelatedUserTotalOfCurrentUser);
  const { rows, isNeeded } = useSharedRows(useAppSelector(RelatedUsersSelectors.selectRelatedUsers), isOwn);
  const pages = usePages(
    {
      rows,
      isShown,
      hasMore: rows.length < total,
      isNeeded,
      ask: ({ offset, callback }) =>
        dispatch(RelatedUserActions.getRelatedUsersRequest({ q: keyword, offset, callback })),
    },
    [keyword],
  );
  return { pages, keyword, totalOfAll, ON_CHANGE_TEXT_SEARCH };
};
