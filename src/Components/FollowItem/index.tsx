import { View } from 'react-native';

import { Avatar } from '@/Components/Avatar';
import { ButtonFollow } from '@/Components/ButtonFollow';
import type { PictureInput } from '@/Components/KivImage';
import { NameBadge } from '@/Components/NameBadge';
import type { EMOTICON_TYPE } from '@/Config/emoticons';
import type { FOLLOW_LIST_TYPE } from '@/Config/follow';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { ProfileSelectors } from '@/State/Profile';
import { KivStyleSheet } from '@/Themes';

export type FollowItemProps = {
  userId: number;
  /** `FOLLOWER` in the signed-in user's own list of followers, who can be removed there. */
  typeList?: FOLLOW_LIST_TYPE;
  isProfileOwnerList?: boolean;
  /** Position in its page, for the delay with which it appears. */
  indexEntering?: number;
  /** How the user has reacted. */
  emoticonType?: EMOTICON_TYPE;
};

const styles = KivStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12, padding: 12 },
  name: { flex: 1 },
});

/** A user with the way to follow them. Holds the place of the row with reactions and removal. */
export const FollowItem = withMemo(({ userId, isProfileOwnerList }: FollowItemProps) => {
  const user = useAppSelector(ProfileSelectors.selectUserById(userId));
  const ownerId = useAppSelector(ProfileSelectors.selectCurrentUserId);
  return (
    <View style={styles.row}>
      <Avatar avatar={user?.avatar as PictureInput} userId={userId} size={33} />
      <NameBadge
        name={user?.name ?? ''}
        userId={userId}
        userLabel={user?.label}
        numberOfLines={1}
        containerStyle={styles.name}
      />
      {userId !== ownerId && <ButtonFollow userId={userId} isProfileOwnerList={isProfileOwnerList} />}
    </View>
  );
});
