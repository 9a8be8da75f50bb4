import { useEffect } from 'react';
import Animated, {
  FadeIn,
  FadeOut,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import typing from '@/../assets/generated/typing.json';
import { Lottie } from '@/Device/lottie';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { MessageSelectors } from '@/State/Message';
import { Size } from '@/Themes';

import { useStyles } from './styles';
import { Typers } from './Typers';

const TYPING_VIEW_HEIGHT = Size.width50;
const GAP = Size.width7;

/** Shows who is writing at the moment. */
export const MessageTyping = withMemo(({ conversationCode }: { conversationCode?: string }) => {
  const { styles } = useStyles();
  const typers = useAppSelector(MessageSelectors.selectTypingUsers(conversationCode));
  const isTyping = !!conversationCode && typers.length > 0;
  const isTypingSharedValue = useSharedValue(false);
  useEffect(() => isTypingSharedValue.set(isTyping), [isTyping, isTypingSharedValue]);

  const containerStyle = useAnimatedStyle(() => {
    const isShown = isTypingSharedValue.get();
    return {
      height: withTiming(isShown ? TYPING_VIEW_HEIGHT : 0),
      opacity: withTiming(isShown ? 1 : 0),
      paddingBottom: isShown ? GAP : 0,
    };
  });

  return (
    <Animated.View style={[styles.container, containerStyle]}>
      <Typers typers={typers} />
      {isTyping && (
        <Animated.View testID="typing" entering={FadeIn} exiting={FadeOut} style={styles.bubble}>
          <Lottie source={typing} style={styles.animation} />
        </Animated.View>
      )}
    </Animated.View>
  );
});
