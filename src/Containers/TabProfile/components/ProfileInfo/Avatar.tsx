import { View, type StyleProp, type ViewStyle } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivButton } from '@/Components/KivButton';
import { Loading } from '@/Components/Loading';
import { MessageAvatar } from '@/Components/MessageAvatar';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { HIT_SLOP } from '@/Constants/press';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { ProfileSelectors, type StoredMedia } from '@/State/Profile';
import { Colors } from '@/Themes';

import { useStyles } from './styles';

type Props = {
  userId: number;
  /** Whether a press changes it. */
  isOwner: boolean;
  isNotAvailable?: boolean;
  ringStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
};

/** The large round picture of a profile; its owner changes it here. */
export const Avatar = withMemo(({ userId, isOwner, isNotAvailable = false, ringStyle, onPress }: Props) => {
  const { styles } = useStyles();
  const isOwn = useAppSelector(ProfileSelectors.selectCurrentUserId) === userId;
  const avatar = useAppSelector(ProfileSelectors.selectUserAvatarById(userId)) as StoredMedia | null;
  const isUpdating = useAppSelector(ProfileSelectors.selectLoadingUpdateAvatar) && isOwn;
  const picture = isNotAvailable ? undefined : avatar;
  const label = t(isOwner ? 'user.change.avatar' : 'user.view.avatar.lower');
  return (
    <View>
      <ButtonPreventDoubleClick
        ignoreHitSlop
        disabled={isUpdating || isNotAvailable || (!isOwner && !avatar)}
        style={[styles.ring, ringStyle]}
        accessibilityLabel={label}
        onPress={onPress}
      >
        <MessageAvatar source={picture?.urlOptimize} pictureBlur={picture?.urlBlur} style={styles.avatar} />
        <Loading isLoading={isUpdating} color={Colors.white} style={styles.avatarLoading} />
      </ButtonPreventDoubleClick>
      {isOwner && !isUpdating && !isNotAvailable && (
        <KivButton
          type={BUTTON_TYPE.SOLID_SMALL}
          isOnlyIcon
          icon="camera"
          color={Colors.gray}
          textColor={Colors.white}
          iconStyle={styles.cameraIcon}
          hitSlop={HIT_SLOP}
          style={styles.camera}
          accessibilityLabel={label}
          onPress={onPress}
        />
      )}
    </View>
  );
});
