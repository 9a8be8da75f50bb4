/*
 * Floats a down arrow above the bar, hidden until the owner of the ref calls setVisible. A text
 * set by setMessage appears beside the arrow and also becomes the button's accessibility label.
 * The state is kept here, so showing or hiding redraws this button and not the bar.
 */
import { useImperativeHandle, type Ref } from 'react';
import Animated, { type CSSAnimationKeyframes } from 'react-native-reanimated';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { useMergingState } from '@/HOOK/useMergingState';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t, type TextKey } from '@/Locales';
import { Colors, Size, TEXT_TYPE } from '@/Themes';

import type { ScrollButtonHandle } from '@/Containers/TabMessage/MessageDetail/types';
import { useStyles } from '../MessageInput.styles';

/**
 * Only the start is given; the animation ends at the element's own style, which is full size.
 */
const GROWN: CSSAnimationKeyframes = { from: { transform: [{ scale: 0 }] } };
const ENTERING = { animationName: GROWN, animationDuration: 300 } as const;

type Props = { ref?: Ref<ScrollButtonHandle>; onPress: () => void };

/** Brings back the newest message; says so when one has come in. */
export const ScrollFloatingButton = withMemo(({ ref, onPress }: Props) => {
  const { styles } = useStyles();
  const [{ isVisible, message }, setState] = useMergingState({
    isVisible: false,
    message: undefined as TextKey | undefined,
  });
  useImperativeHandle(
    ref,
    () => ({
      setVisible: (visible) => setState({ isVisible: visible }),
      // Kept apart from visibility: a text set while the button is hidden appears once it is
      // shown, and stays until another call replaces it.
      setMessage: (key) => setState({ message: key }),
    }),
    [setState],
  );

  // The handle stays usable while nothing is drawn, and the button grows in anew each time it
  // returns.
  if (!isVisible) return null;
  return (
    <Animated.View style={[styles.scrollPlace, ENTERING]}>
      <ButtonPreventDoubleClick
        style={[styles.scrollButton, !!message && styles.withMessage]}
        accessibilityLabel={t(message ?? 'control.scroll.to.newest')}
        onPress={onPress}
      >
        {!!message && (
          <KivText type={TEXT_TYPE.TIPS_1} color={Colors.white}>
            {t(message)}
          </KivText>
        )}
        <KivIcon name="down" size={Size.width15} color={Colors.white} />
      </ButtonPreventDoubleClick>
    </Animated.View>
  );
});
