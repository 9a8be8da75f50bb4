import { useState } from 'react';
import { View } from 'react-native';

import { EmptyState } from '@/Components/EmptyState';
import { FollowItem } from '@/Components/FollowItem';
import { KivInputSearch } from '@/Components/KivInputSearch';
import { KivList } from '@/Components/KivList';
import { KivText } from '@/Components/KivText';
import { FOLLOW_LIST_TYPE, FOLLOW_TAB } from '@/Config/follow';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { usePages } from '@/HOOK/usePages';
import { useSharedRows } from '@/HOOK/useSharedRows';
import { useSearchText } from '@/Components/KivInputSearch/useSearchText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { FollowActions as A, FollowSelectors as S, getSearchKey } from '@/State/Follow';
import { Images, Metrics, Size, TEXT_TYPE } from '@/Themes';

import { FollowingRequestList } from '../follow/FollowingRequestList';
import { RecommendList } from '../follow/RecommendList';
import { RequestFollowList } from '../follow/RequestFollowList';

const useStyles = getStylesHook(() => ({
  tab: { flex: 1 },
  field: { marginHorizontal: 12, marginVertical: 8 },
  rows: { flexGrow: 1, _paddingBottom: Metrics.bottomTabBarHeight + Size.width20 },
  title: { marginHorizontal: 12, marginVertical: 8 },
  picture: { height: 130 },
}));

const SIDES = {
  [FOLLOW_TAB.FOLLOWER]: {
    ask: A.getFollowerListRequest,
    clear: A.clearDataFollowerSearch,
    selectList: S.selectFollowerList,
    selectTotal: S.selectTotalFollower,
    selectFound: S.selectFollowerSearchList,
    selectFoundTotal: S.selectToTalFollowerSearch,
    selectFoundKey: S.selectFollowerSearchKey,
    title: 'profile.follow.follower.list',
    empty: 'profile.follow.empty.follower.data.description',
  },
  [FOLLOW_TAB.FOLLOWING]: {
    ask: A.getFollowingListRequest,
    clear: A.clearDataFollowingSearch,
    selectList: S.selectFollowingList,
    selectTotal: S.selectTotalFollowing,
    selectFound: S.selectFollowingSearchList,
    selectFoundTotal: S.selectToTalFollowingSearch,
    selectFoundKey: S.selectFollowingSearchKey,
    title: 'profile.follow.following.list',
    empty: 'profile.follow.empty.following.data.description',
  },
} as const;

const noRows: readonly never[] = [];

type Props = { side: FOLLOW_TAB; userId: number; isOwner: boolean };

/** Those who follow a user, or whom the user follows; the owner sees the open requests above. */
export const FollowTab = withMemo(({ side, userId, isOwner }: Props) => {
  const { styles } = useStyles();
  const { ask, clear, selectList, selectTotal, title, empty, ...found } = SIDES[side];
  const isFollowers = side === FOLLOW_TAB.FOLLOWER;
  const dispatch = useAppDispatch();
  const [q, ON_CHANGE_TEXT] = useSearchText();
  const [pulls, setPulls] = useState(0);
  const list = useAppSelector(selectList(userId));
  const total = useAppSelector(selectTotal(userId)) ?? 0;
  const foundList = useAppSelector(found.selectFound);
  const foundTotal = useAppSelector(found.selectFoundTotal);
  const foundKey = useAppSelector(found.selectFoundKey);
  // The whole app has only one list of search results: open screens take turns with it.
  const { rows, isNeeded } = useSharedRows(
    q ? foundList : (list ?? noRows),
    !q || foundKey === getSearchKey({ targetUserId: userId, q }),
    q ? () => dispatch(clear()) : undefined,
  );

  const pages = usePages(
    {
      rows,
      hasMore: rows.length < (q ? foundTotal : total),
      isNeeded,
      ask({ offset, isRefresh, callback }) {
        if (isRefresh) setPulls((count) => count + 1);
        dispatch(ask({ targetUserId: userId, offset, ...(q && { q }), callback }));
      },
    },
    [q, userId],
  );

  const header = isOwner && !q && (
    <>
      {isFollowers ? (
        <RequestFollowList userId={userId} pulls={pulls} />
      ) : (
        <>
          <RecommendList userId={userId} pulls={pulls} />
          <FollowingRequestList userId={userId} pulls={pulls} />
        </>
      )}
      <KivText type={TEXT_TYPE.HEADING_4} accessibilityRole="header" style={styles.title}>
        {t(title)}
      </KivText>
    </>
  );
  return (
    <View style={styles.tab}>
      <KivInputSearch
        placeholder={t('profile.follow.enter.user.name')}
        onChangeText={ON_CHANGE_TEXT}
        containerStyle={styles.field}
      />
      <KivList
        pages={pages}
        ListHeaderComponent={header || undefined}
        renderItem={({ item }) => (
          <FollowItem
            userId={item.id}
            indexAnimation={item.indexAnimation}
            typeList={isFollowers && isOwner ? FOLLOW_LIST_TYPE.FOLLOWER : FOLLOW_LIST_TYPE.FOLLOWING}
            isProfileOwnerList={!isFollowers && isOwner}
          />
        )}
        ListEmptyComponent={
          <EmptyState
            image={q ? Images.people_not_found : Images.empty_data}
            imageStyle={styles.picture}
            text={t(q ? 'common.not.found' : isOwner ? empty : 'common.no.data')}
            textType={TEXT_TYPE.TITLE_1}
          />
        }
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={styles.rows}
      />
    </View>
  );
});
