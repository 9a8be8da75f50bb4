/*
 * Wraps its children in a pressable area with a ripple drawn over them. A tap goes through the
 * gesture from `useRipple`, a screen reader's action goes straight to the handler, and both end in
 * the same `onPress`. The outer view carries the ref and the layout callback, while the inner one
 * takes the gesture and clips the ripple.
 */
import type { ReactNode } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

import type { AnimatedViewStyle, ViewAnimations } from '@/Components/KivText';
import { useColors } from '@/HOOK/useColors';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { withMemo } from '@/HOOK/wrappers/withMemo';

import { useRipple } from './useRipple';

type TouchableRippleProps = ViewAnimations & {
  onPress?: () => void;
  children?: ReactNode;
  /** The style of the inner view, which cuts the ripple off at its edge. */
  style?: AnimatedViewStyle;
  /**
   * Despite its name this styles the outer view, around the one that `style` applies to.
   */
  contentContainerStyle?: AnimatedViewStyle;
  /**
   * Falls back to a colour of the current theme when left out.
   */
  rippleBackgroundColor?: string;
  onLayout?: (event: LayoutChangeEvent) => void;
  accessibilityLabel?: string;
};

/** A pressable on which a ripple spreads from the touched point. */
export const TouchableRipple = withMemo((props: TouchableRippleProps) => {
  // What is left in `rest`, such as the accessibility label and the animations, goes to the inner
  // view.
  const { onPress, children, style, contentContainerStyle, rippleBackgroundColor, onLayout, ...rest } = props;
  const { azureRadiance02 } = useColors();
  const data = useDataToRef({ onPress });
  // Looks `onPress` up at the moment of the press instead of capturing it, and does nothing if
  // there is none.
  const { PRESS } = useHandlers({ PRESS: () => data.current.onPress?.() });
  const { containerRef, tap, rippleStyle } = useRipple(PRESS);

  // `collapsable={false}` keeps Android from flattening the outer view away, which would leave the
  // ref without a native view. On the inner view `overflow` comes after `style`, so a caller
  // cannot undo the clipping. The ripple lies last, above the children, and lets touches through.
  return (
    <Animated.View ref={containerRef} style={contentContainerStyle} onLayout={onLayout} collapsable={false}>
      <GestureDetector gesture={tap}>
        <Animated.View
          accessible
          accessibilityRole="button"
          accessibilityActions={[{ name: 'activate' }]}
          onAccessibilityAction={PRESS}
          {...rest}
          style={[style, { overflow: 'hidden' }]}
        >
          {children}
          <Animated.View
            pointerEvents="none"
            style={[
              {
                position: 'absolute',
                top: 0,
                left: 0,
                backgroundColor: rippleBackgroundColor ?? azureRadiance02,
              },
              rippleStyle,
            ]}
          />
        </Animated.View>
      </GestureDetector>
    </Animated.View>
  );
});
