import type { StyleProp, ViewStyle } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivImage, type PictureInput } from '@/Components/KivImage';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, RequireLoginService, ROUTE_NAME } from '@/Navigation/service';
import { Images, Size, Styles } from '@/Themes';
import { getCurrentUserId } from '@/Utils/currentUser';

import { useStyles } from './styles';

type AvatarProps = {
  avatar?: PictureInput;
  /** Outer diameter in lengths of the design. */
  size?: number;
  /** Whose profile a press opens. */
  userId?: number | null;
  containerStyle?: StyleProp<ViewStyle>;
  /** Without the ring the picture stands alone, in its own size. */
  showBorder?: boolean;
  disabled?: boolean;
  /** Called before the profile opens. */
  onPress?: () => void;
};

const circle = (size?: number) => !!size && Styles.circle(Size.sizeWidth(size));

/** The round picture of a user; a press opens the profile, or asks a guest to sign in. */
export const Avatar = withMemo((props: AvatarProps) => {
  const { styles } = useStyles();
  const { avatar, size, userId, containerStyle, showBorder = true, disabled = false, onPress } = props;

  const openProfile = () => {
    if (!getCurrentUserId()) return RequireLoginService.show();
    if (!userId) return;
    onPress?.();
    push(ROUTE_NAME.OTHER_PROFILE, { userId, isGoBack: true });
  };

  return (
    <ButtonPreventDoubleClick
      style={showBorder && [styles.container, containerStyle, circle(size)]}
      onPress={openProfile}
      disabled={disabled}
      // A button that is off would take the presses that are meant for the row around it.
      accessibilityRole={disabled ? 'none' : undefined}
      accessibilityLabel={disabled ? undefined : t('common.view.profile')}
    >
      <KivImage
        source={avatar || Images.avatarDefault}
        fallback={Images.avatarDefault}
        style={[styles.avatar, circle(size && size - 4)]}
      />
    </ButtonPreventDoubleClick>
  );
});
