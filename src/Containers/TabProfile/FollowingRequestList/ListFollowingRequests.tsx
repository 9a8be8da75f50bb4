import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { usePages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { FollowActions, FollowSelectors } from '@/State/Follow';

import { PeopleScreen, type PeopleRoute } from '../follow/PeopleScreen';
import { PersonRow } from '../follow/PersonRow';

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
      heading={t('profile.follow.follow.up.request')}
      renderPerson={({ following, indexAnimation }) => (
        <PersonRow userId={following.id ?? 0} indexAnimation={indexAnimation} />
      )}
    />
  );
});
