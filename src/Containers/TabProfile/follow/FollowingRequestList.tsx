/*
 * Shows the first few people whose answer is still awaited, and nothing at all when there are
 * none. The rows come from the store, which the request dispatched here is meant to fill.
 */
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { FollowActions, FollowSelectors } from '@/State/Follow';

import { FollowSection, SHOWN, useSectionPeople, type FollowSectionProps } from './FollowSection';
import { PersonRow } from './PersonRow';

/** Whom the user has asked, without an answer so far. */
export const FollowingRequestList = withMemo(({ userId, pulls = 0 }: FollowSectionProps) => {
  const dispatch = useAppDispatch();
  const requests = useAppSelector(FollowSelectors.selectFollowingRequest);
  const total = useAppSelector(FollowSelectors.selectTotalFollowingRequest);
  // `void` drops what `dispatch` returns, since React would take a value returned from an effect
  // as its cleanup.
  useSectionPeople(requests, pulls, () => void dispatch(FollowActions.getFollowingRequestRequest({})));
  // Stands after the hooks, so an empty section still asks.
  if (requests.length === 0) return null;
  const seeAll = () => push(ROUTE_NAME.FOLLOW_FOLLOWING_REQUEST_LIST, { userId });
  // The total decides, not the rows at hand: 3 gives no link, 4 does.
  return (
    <FollowSection
      title={t('profile.follow.follow.up.request')}
      onSeeAll={total > SHOWN ? seeAll : undefined}
    >
      {requests.slice(0, SHOWN).map(({ following, indexAnimation }) => (
        <PersonRow key={following.id} userId={following.id ?? 0} indexAnimation={indexAnimation} />
      ))}
    </FollowSection>
  );
});
