import { useImperativeHandle, useRef, useState, type Ref, type RefObject } from 'react';
import { Image, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import Animated, { clamp, interpolate, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Images, Metrics } from '@/Themes';

import { useStyles } from './styles';

type ScrollEvent = NativeSyntheticEvent<Pick<NativeScrollEvent, 'contentOffset'>>;

export type ButtonScrollToTopRef = {
  /** To be called from the scroll handler of the list. */
  onScroll: (event: ScrollEvent) => void;
};

type ScrollableList = { scrollToOffset: (target: { offset: number; animated?: boolean }) => void };

type ButtonScrollToTopProps = {
  ref?: Ref<ButtonScrollToTopRef>;
  listRef: RefObject<ScrollableList | null>;
};

const SHOWN_BELOW = (Metrics.screenHeight * 3) / 2;

/** Floats over a long list and slides in when the user turns back up. */
export const ButtonScrollToTop = withMemo(({ ref, listRef }: ButtonScrollToTopProps) => {
  const { styles } = useStyles();
  const [isVisible, setIsVisible] = useState(false);
  /** How far the user has turned back up: 0 while scrolling down, -50 at the most. */
  const turn = useSharedValue(0);
  // Reading a shared value here would wait for the other thread at every scroll event.
  const latest = useRef({ offset: 0, turn: 0 });

  useImperativeHandle(
    ref,
    () => ({
      onScroll: ({ nativeEvent }) => {
        const { y } = nativeEvent.contentOffset;
        const { current } = latest;
        latest.current = { offset: y, turn: clamp(current.turn + y - current.offset, -50, 0) };
        turn.set(latest.current.turn);
        setIsVisible(y > SHOWN_BELOW);
      },
    }),
    [turn],
  );

  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(turn.get(), [-60, -20], [0, 100]) }],
  }));

  if (!isVisible) return null;
  return (
    <Animated.View style={[styles.container, slide]}>
      <ButtonPreventDoubleClick
        accessibilityLabel={t('control.scroll.to.top')}
        onPress={() => listRef.current?.scrollToOffset({ offset: 0, animated: true })}
      >
        <Image source={Images.btnScrollToTop} style={styles.picture} />
      </ButtonPreventDoubleClick>
    </Animated.View>
  );
});
