import { PAGE_LIMIT } from '@/Config/paging';
import { MENTION_TYPE } from '@/Config/posts';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { usePages } from '@/HOOK/usePages';
import { FriendActions, FriendSelectors, type FriendEntry } from '@/State/Friend';
import { LocationActions, LocationSelectors, type LocationSearchItem } from '@/State/Location';

import type { SuggestionProps } from './types';

/** The friends or the places that the typed keyword finds. */
export const useSuggestionLogic = ({ mentionType, valueMention: q = '' }: SuggestionProps) => {
  const isMentionUser = mentionType === MENTION_TYPE.USER;
  const dispatch = useAppDispatch();
  const friends = useAppSelector(FriendSelectors.selectFriendList);
  const totalFriends = useAppSelector(FriendSelectors.selectFriendTotal);
  const places = useAppSelector(LocationSelectors.selectLocationSearch);
  const totalPlaces = useAppSelector(LocationSelectors.selectTotalLocationSearch);

  const rows: readonly (FriendEntry | LocationSearchItem)[] = isMentionUser ? friends : places;
  const pages = usePages(
    {
      rows,
      hasMore: rows.length < (isMentionUser ? totalFriends : totalPlaces),
      ask({ offset, callback }) {
        if (isMentionUser) return dispatch(FriendActions.getFriendListRequest({ q, offset, callback }));
        const limit = offset === 0 ? PAGE_LIMIT.SINGLE : PAGE_LIMIT.MAX;
        const filter = { offset, limit, placeSearch: { q } };
        return dispatch(LocationActions.getLocationSearchRequest({ filter, callback }));
      },
    },
    [isMentionUser, q],
  );
  return { pages, isMentionUser };
};
