import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { usePages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { FollowActions, FollowSelectors } from '@/State/Follow';

import { PeopleScreen, type PeopleRoute } from '../follow/PeopleScreen';
import { PersonRow } from '../follow/PersonRow';

/** Everybody whom the user might follow. */
export const ListRecommend = withMemo(({ route }: PeopleRoute) => {
  const dispatch = useAppDispatch();
  const people = useAppSelector(FollowSelectors.selectSuggestUserFollow);
  const pages = usePages({
    rows: people,
    ask({ offset, callback }) {
      const ignoreUserIds = offset > 0 ? people.map(({ id }) => id) : undefined;
      dispatch(FollowActions.getSuggestUserFollowListRequest({ ignoreUserIds, callback }));
    },
  });
  return (
    <PeopleScreen
      route={route}
      pages={pages}
      heading={t('profile.follow.recommend.list')}
      renderPerson={({ id, indexAnimation }) => <PersonRow userId={id} indexAnimation={indexAnimation} />}
    />
  );
});
