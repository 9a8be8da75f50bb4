import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { usePages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { FollowActions, FollowSelectors } from '@/State/Follow';

import { PeopleScreen, type PeopleRoute } from '../follow/PeopleScreen';
import { FollowRequestItem } from './FollowRequestItem';

/** Everybody who wants to follow the user. */
export const ListFollowRequests = withMemo(({ route }: PeopleRoute) => {
  const dispatch = useAppDispatch();
  const requests = useAppSelector(FollowSelectors.selectFollowerRequest);
  const total = useAppSelector(FollowSelectors.selectTotalFollowerRequest);
  const accepted = useAppSelector(FollowSelectors.selectAcceptedRequestCount);
  const pages = usePages({
    rows: requests,
    hasMore: requests.length - accepted < total,
    ask: ({ offset, callback }) => dispatch(FollowActions.getFollowerRequestRequest({ offset, callback })),
  });
  return (
    <PeopleScreen
      route={route}
      pages={pages}
      heading={t(
        total === 1
          ? 'profile.follow.has.number.follow.request'
          : 'profile.follow.has.number.follow.requests',
        {
          number: total,
        },
      )}
      renderPerson={(request) => <FollowRequestItem item={request} indexEntering={request.indexAnimation} />}
    />
  );
});
