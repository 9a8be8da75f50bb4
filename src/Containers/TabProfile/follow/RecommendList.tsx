/*
 * Shows the first few suggested people above a link to the whole list. Unlike the sections for
 * requests, it offers that link whenever there is anybody to show, even for a single person.
 */
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { FollowActions, FollowSelectors } from '@/State/Follow';

import { FollowSection, SHOWN, useSectionPeople, type FollowSectionProps } from './FollowSection';
import { PersonRow } from './PersonRow';

/** Whom the user might follow. */
export const RecommendList = withMemo(({ userId, pulls = 0 }: FollowSectionProps) => {
  const dispatch = useAppDispatch();
  const people = useAppSelector(FollowSelectors.selectSuggestUserFollow);
  // Runs again once the list has been emptied, so new suggestions can take the place of those
  // dealt with.
  useSectionPeople(people, pulls, () => void dispatch(FollowActions.getSuggestUserFollowListRequest({})));
  // Returning null hides the heading too.
  if (people.length === 0) return null;
  return (
    <FollowSection
      title={t('profile.follow.recommend.list')}
      onSeeAll={() => push(ROUTE_NAME.FOLLOW_RECOMMEND_LIST, { userId })}
    >
      {people.slice(0, SHOWN).map(({ id, indexAnimation }) => (
        <PersonRow key={id} userId={id} indexAnimation={indexAnimation} />
      ))}
    </FollowSection>
  );
});
