/*
 * Shows the first few people who ask to follow the user, each with buttons to answer. Those
 * buttons act on the store, and this section reads its rows from there.
 */
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { FollowActions, FollowSelectors } from '@/State/Follow';

import { FollowRequestItem } from './FollowRequestItem';
import { FollowSection, SHOWN, useSectionPeople, type FollowSectionProps } from './FollowSection';

/** Who wants to follow the user. */
export const RequestFollowList = withMemo(({ userId, pulls = 0 }: FollowSectionProps) => {
  const dispatch = useAppDispatch();
  const requests = useAppSelector(FollowSelectors.selectFollowerRequest);
  useSectionPeople(requests, pulls, () => void dispatch(FollowActions.getFollowerRequestRequest({})));
  // Hides the heading as well, but only after the hooks have run, as their order must not change
  // between renders.
  if (requests.length === 0) return null;
  const seeAll = () => push(ROUTE_NAME.FOLLOW_REQUEST_LIST, { userId });
  // Counts the loaded requests: with 4 of them, three are shown and the link appears.
  return (
    <FollowSection
      title={t('profile.follow.follow.request')}
      onSeeAll={requests.length > SHOWN ? seeAll : undefined}
    >
      {requests.slice(0, SHOWN).map((request) => (
        <FollowRequestItem key={request.id} item={request} />
      ))}
    </FollowSection>
  );
});
