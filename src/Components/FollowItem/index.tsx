import { useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { Avatar } from '@/Components/Avatar';
import { ButtonFollow } from '@/Components/ButtonFollow';
import { ButtonRejectFollow } from '@/Components/ButtonRejectFollow';
import { KivImage } from '@/Components/KivImage';
import { NameBadge } from '@/Components/NameBadge';
import type { EMOTICON_TYPE } from '@/Config/emoticons';
import { FOLLOW_LIST_TYPE, FOLLOW_STATUS } from '@/Config/follow';
import { REACTION_JSON } from '@/Constants/reactions';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { ProfileSelectors } from '@/State/Profile';

import { getPersonEntering } from './entering';
import { useStyles } from './styles';

export type FollowItemProps = {
  userId: number;
  /** `FOLLOWER` in the signed-in user's own list of followers, who can be removed there. */
  typeList?: FOLLOW_LIST_TYPE;
  isProfileOwnerList?: boolean;
  /** Position in its page, for the delay with which it appears. */
  indexAnimation?: number;
  /** How the user has reacted. */
  emoticonType?: EMOTICON_TYPE;
};

/** A user in a list of people, with the way to follow them. */
export const FollowItem = withMemo((props: FollowItemProps) => {
  const { userId, typeList = FOLLOW_LIST_TYPE.FOLLOWING, isProfileOwnerList } = props;
  const { styles } = useStyles();
  const user = useAppSelector(ProfileSelectors.selectUserById(userId));
  const picture = useAppSelector(ProfileSelectors.selectUserPictureById(userId));
  const ownerId = useAppSelector(ProfileSelectors.selectCurrentUserId);
  const [entering] = useState(() => getPersonEntering(props.indexAnimation));
  const reaction = REACTION_JSON[props.emoticonType ?? ''];

  const buttons =
    typeList === FOLLOW_LIST_TYPE.FOLLOWER ? (
      <>
        {user?.followStatusOfMe === FOLLOW_STATUS.NONE && (
          <ButtonFollow userId={userId} buttonStyle={styles.follow} />
        )}
        <ButtonRejectFollow userId={userId} />
      </>
    ) : (
      <ButtonFollow userId={userId} isProfileOwnerList={isProfileOwnerList} />
    );

  return (
    <Animated.View style={[styles.row, entering]}>
      <View>
        <Avatar avatar={picture} userId={userId} size={33} />
        {reaction && (
          <View style={styles.reaction}>
            <KivImage source={reaction.source} accessibilityLabel={t(reaction.name)} style={styles.face} />
          </View>
        )}
      </View>
      <NameBadge
        name={user?.name ?? ''}
        userId={userId}
        userLabel={user?.label}
        numberOfLines={2}
        containerStyle={styles.name}
      />
      {userId !== ownerId && buttons}
    </Animated.View>
  );
});
