import { FollowItem } from '@/Components/FollowItem';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { usePages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { FollowActions, FollowSelectors } from '@/State/Follow';

import { PeopleScreen, type PeopleRoute } from '../follow/PeopleScreen';

/** Everybody whom the user has asked, without an answer so far. */
export const ListFollowingRequests = withMemo(({ route }: PeopleRoute) => {
  const dispatch = useAppDispatch();
  const requests = useAppSelector(FollowSelectors.selectFollowingRequest);
  const total = useAppSelector(FollowSelectors.selectTotalFollowingRequest);
  const pages = usePages({
    rows: requests,
    hasMore: requests.length < total,
    ask: ({ offset, callback }) => dispatch(FollowActions.getFollowingRequestRequest({ offset, callback })),
  });
  return (
    <PeopleScreen
      route={route}
      pages={pages}
      renderPerson={({ following, indexAnimation }) => (
        <FollowItem userId={following.id ?? 0} indexEntering={indexAnimation} />
      )}
    />
  );
});
