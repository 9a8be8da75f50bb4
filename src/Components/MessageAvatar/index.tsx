import { View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { KivImage, type KivImageProps } from '@/Components/KivImage';
import type { AnimatedViewStyle, ViewAnimations } from '@/Components/KivText';
import { TouchableScale } from '@/Components/TouchableScale';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Images, Styles } from '@/Themes';
import { isAnimatedStyle } from '@/Utils/animatedStyle';

import { validSource } from './validSource';

const useStyles = getStylesHook({
  box: { backgroundColor: Colors.white },
  online: {
    ...Styles.circle(13),
    position: 'absolute',
    top: 2,
    right: -2,
    zIndex: 3,
    borderWidth: 1,
    _borderColor: Colors.white,
    backgroundColor: Colors.harlequin,
  },
});

type Props = Omit<KivImageProps, 'style' | 'fallback'> &
  ViewAnimations & {
    /** Its size, as a rule a circle; for the picture and what is around it. */
    style?: StyleProp<ImageStyle>;
    containerStyle?: AnimatedViewStyle;
    onPress?: () => void;
    showOnlineStatus?: boolean;
    onlineStatusStyle?: StyleProp<ViewStyle>;
    onlyShowDefaultAvatar?: boolean;
  };

/** The round picture of a person. Without one, or when it does not load, the app's own stands there. */
export const MessageAvatar = withMemo((props: Props) => {
  const { styles } = useStyles();
  const { source, style, containerStyle, onPress, entering, exiting, ...rest } = props;
  const { showOnlineStatus, onlineStatusStyle, onlyShowDefaultAvatar, ...picture } = rest;
  const shown = !onlyShowDefaultAvatar && validSource(source) ? source : Images.avatarDefault;
  const box = { entering, exiting, style: [styles.box, style as ViewStyle, containerStyle] };
  const content = (
    <>
      <KivImage {...picture} source={shown} fallback={Images.avatarDefault} style={style} />
      {showOnlineStatus && !onlyShowDefaultAvatar && <View style={[styles.online, onlineStatusStyle]} />}
    </>
  );
  if (onPress)
    return (
      <TouchableScale {...box} accessibilityLabel={t('common.view.profile')} onPress={onPress}>
        {content}
      </TouchableScale>
    );
  // Lists hold hundreds of pictures, and one that can move costs several plain ones.
  if (entering || exiting || isAnimatedStyle(box.style))
    return <Animated.View {...box}>{content}</Animated.View>;
  return <View style={box.style as StyleProp<ViewStyle>}>{content}</View>;
});
