import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import type { useShareMultipleMediaLayout } from '@/HOOK/useShareMultipleMediaLayout';

export type MediaViewer = ReturnType<typeof useShareMultipleMediaLayout>;

type FrameProps = { index: number; style: StyleProp<ViewStyle>; children: ReactNode };

function FadingFrame({ viewer, index, style, children }: FrameProps & { viewer: MediaViewer }) {
  const fade = viewer.animatedStyle(index);
  return (
    <Animated.View ref={viewer.assignRef(index)} collapsable={false} style={[style, fade]}>
      {children}
    </Animated.View>
  );
}

/**
 * The place of one medium. A viewer that opens from there hides it meanwhile; without one it is a plain view,
 * which costs a list of posts much less.
 */
export const MediaFrame = ({ viewer, index, style, children }: FrameProps & { viewer?: MediaViewer }) =>
  viewer ? (
    <FadingFrame viewer={viewer} index={index} style={style}>
      {children}
    </FadingFrame>
  ) : (
    <View style={style}>{children}</View>
  );
