import { useEffect, type ReactNode } from 'react';
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { FlashHost } from '@/Components/FlashMessage/FlashHost';
import { useMeantPress } from '@/HOOK/useMeantPress';
import { t } from '@/Locales';
import { Colors, Metrics } from '@/Themes';
import { addModalFlashHost } from '@/Utils/flashMessage';

import { KeyboardSpace } from './KeyboardSpace';
import { contentStyle, runIn, runOut, type AnimationIn, type AnimationOut } from './motions';
import { styles } from './styles';
import { SwipeDown } from './SwipeDown';

export type ModalLook = {
  animationIn?: AnimationIn;
  animationOut?: AnimationOut;
  backdropColor?: string;
  /** The style of the area around the content, which fills the screen and centres the content in both directions. */
  style?: StyleProp<ViewStyle>;
  /** Moves the content up with the keyboard. */
  avoidKeyboard?: boolean;
  /** Lets the content be pulled down; far enough, `onSwipeComplete` is called. */
  swipeDirection?: 'down';
  onSwipeComplete?: () => void;
  children?: ReactNode;
};

type Props = ModalLook & { isVisible: boolean; onBackdrop?: () => void; onHidden: () => void };

/** What an open modal draws: the dimmed screen, the content, and its own banners over both. */
export function ModalView({
  isVisible,
  animationIn = 'bounceIn',
  animationOut = 'bounceOut',
  backdropColor = Colors.black06,
  style,
  avoidKeyboard,
  swipeDirection,
  onSwipeComplete,
  children,
  onBackdrop,
  onHidden,
}: Props) {
  const progress = useSharedValue(0);
  const pressBeside = useMeantPress(onBackdrop);
  const animation = isVisible ? animationIn : animationOut;

  useEffect(() => {
    const reportEnd = (finished?: boolean) => {
      'worklet';
      if (finished) scheduleOnRN(onHidden);
    };
    progress.set(isVisible ? runIn(animationIn) : runOut(reportEnd));
    // oxlint-disable-next-line react/exhaustive-deps -- only a change of the visibility starts a motion
  }, [isVisible]);

  const movingStyle = useAnimatedStyle(() => contentStyle(animation, progress.get(), Metrics.screenHeight));
  const dimStyle = useAnimatedStyle(() => ({ opacity: Math.min(1, progress.get()) }));

  const content = (
    <Animated.View style={[styles.content, style, movingStyle]} pointerEvents="box-none">
      {children}
    </Animated.View>
  );
  return (
    // On its way out a dialog takes no more presses, and the screen beneath is usable at once.
    <View
      style={styles.fill}
      pointerEvents={isVisible ? 'box-none' : 'none'}
      role="dialog"
      aria-modal={isVisible}
    >
      <Animated.View style={[styles.fill, { backgroundColor: backdropColor }, dimStyle]}>
        <Pressable
          testID="modal-backdrop"
          style={styles.fill}
          onPress={pressBeside}
          accessible={!!pressBeside}
          accessibilityRole="button"
          accessibilityLabel={t('common.close')}
        />
      </Animated.View>
      {swipeDirection ? <SwipeDown onSwipe={onSwipeComplete}>{content}</SwipeDown> : content}
      {avoidKeyboard && <KeyboardSpace />}
      {isVisible && <FlashHost register={addModalFlashHost} />}
    </View>
  );
}
