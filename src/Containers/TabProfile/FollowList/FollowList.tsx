import { useState } from 'react';
import { View } from 'react-native';

import { Header } from '@/Components/Header';
import { TabPages } from '@/Components/TabPages';
import { FOLLOW_TAB } from '@/Config/follow';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { ScreenOf } from '@/Navigation/service';
import { FollowSelectors } from '@/State/Follow';
import { ProfileSelectors } from '@/State/Profile';
import { Colors } from '@/Themes';
import { getLongName } from '@/Utils/textFormat';
import { toId } from '@/Utils/toId';

import { FollowTab } from './FollowTab';

const useStyles = getStylesHook({ screen: { flex: 1, backgroundColor: Colors.white } });

type Props = ScreenOf<'PROFILE_FOLLOW'>;

/** Who follows a user, and whom the user follows. */
export const FollowList = withMemo(({ route }: Props) => {
  const { styles } = useStyles();
  const userId = toId(route.params?.userId) ?? 0;
  const [index, setIndex] = useState(route.params?.isFollowing ? 1 : 0);
  const isOwner = useAppSelector(ProfileSelectors.selectCurrentUserId) === userId;
  const name = useAppSelector(ProfileSelectors.selectUserNameById(userId));
  const followers = useAppSelector(FollowSelectors.selectTotalFollower(userId));
  const followings = useAppSelector(FollowSelectors.selectTotalFollowing(userId));
  const routes = [
    { key: FOLLOW_TAB.FOLLOWER, title: t('common.followers'), count: followers },
    { key: FOLLOW_TAB.FOLLOWING, title: t('common.followings'), count: followings },
  ];
  return (
    <View style={styles.screen}>
      <Header title={getLongName({ text: name })} />
      <TabPages
        routes={routes}
        index={index}
        onChangeIndex={setIndex}
        renderScene={({ route: { key } }) => <FollowTab side={key} userId={userId} isOwner={isOwner} />}
      />
    </View>
  );
});
