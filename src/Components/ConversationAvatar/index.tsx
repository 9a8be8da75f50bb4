import { View, type StyleProp, type TextStyle } from 'react-native';
import Animated, { BounceIn, FadeOut } from 'react-native-reanimated';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { MessageAvatar } from '@/Components/MessageAvatar';
import { NumberBadge } from '@/Components/NumberBadge';
import { CONVERSATION_TYPE } from '@/Config/messages';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { ConversationRecord } from '@/State/Message';
import { ProfileSelectors } from '@/State/Profile';
import { Size, Styles } from '@/Themes';

import { useStyles } from './styles';

const DEFAULT_AVATAR_SIZE = Size.width45;

type Props = {
  conversation?: ConversationRecord;
  /** The diameter of the picture. */
  size?: number;
  onPress?: () => void;
  /** What the press does, for screen readers. */
  accessibilityLabel?: string;
  /** The style of the number of members. */
  textStyle?: StyleProp<TextStyle>;
  showOnlineStatus?: boolean;
  showGroupIcon?: boolean;
};

/** The picture of a conversation: the other person's, the group's own, or those of its first two members. */
export const ConversationAvatar = withMemo((props: Props) => {
  const { styles, dynamicColors } = useStyles();
  const { conversation, size = DEFAULT_AVATAR_SIZE, onPress, showOnlineStatus, showGroupIcon } = props;
  const currentUserId = useAppSelector(ProfileSelectors.selectCurrentUserId);
  const members = conversation?.members ?? [];
  const [first, second] = members.filter(({ id }) => id === undefined || id !== currentUserId);
  const ownPicture = conversation?.conversationAvatarTiny;
  const circle = Styles.circle(size);
  const half = { width: size / 2, height: size };

  const ring = [styles.ring, Styles.circle(size + Size.width4)];
  const picture = (
    <>
      {ownPicture || !second ? (
        <MessageAvatar source={ownPicture || first?.avatar.urlTiny} style={circle} />
      ) : (
        <View style={[styles.halves, circle]}>
          <MessageAvatar source={first?.avatar.urlTiny} style={half} />
          <View style={styles.divider} />
          <MessageAvatar source={second.avatar.urlTiny} style={half} />
        </View>
      )}
      {showGroupIcon && conversation?.conversationType === CONVERSATION_TYPE.GROUP && (
        <View style={styles.group}>
          <KivIcon name="group" size={Size.width12} color={dynamicColors.gray} />
        </View>
      )}
      {!ownPicture && members.length > 2 && (
        <NumberBadge
          value={members.length}
          containerStyle={[styles.count, Styles.circle(size * 0.45)]}
          textStyle={props.textStyle}
        />
      )}
      {showOnlineStatus && <Animated.View style={styles.online} entering={BounceIn} exiting={FadeOut} />}
    </>
  );
  if (!onPress) return <View style={ring}>{picture}</View>;
  return (
    <ButtonPreventDoubleClick style={ring} accessibilityLabel={props.accessibilityLabel} onPress={onPress}>
      {picture}
    </ButtonPreventDoubleClick>
  );
});
