import { useState } from 'react';

import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { useDebounced } from '@/HOOK/useDebounced';
import { usePages } from '@/HOOK/usePages';
import { RelatedUserActions, RelatedUsersSelectors } from '@/State/RelatedUser';

/** As long as somebody pauses between two words. */
export const TYPING_PAUSE = 300;

/** The people that the user knows, or those of them whose names hold what is typed. */
export const useUserPicker = () => {
  const [keyword, setKeyword] = useState('');
  const dispatch = useAppDispatch();
  const users = useAppSelector(RelatedUsersSelectors.selectRelatedUsers);
  const total = useAppSelector(RelatedUsersSelectors.selectRelatedUserTotal);
  const totalOfAll = useAppSelector(RelatedUsersSelectors.selectRelatedUserTotalOfCurrentUser);
  const q = keyword.trim();
  const pages = usePages(
    {
      rows: users,
      hasMore: users.length < total,
      ask: ({ offset, callback }) =>
        dispatch(RelatedUserActions.getRelatedUsersRequest({ q, offset, callback })),
    },
    [q],
  );
  return { pages, keyword: q, totalOfAll, ON_CHANGE_TEXT_SEARCH: useDebounced(setKeyword, TYPING_PAUSE) };
};
