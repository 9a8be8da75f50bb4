import { View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

import { Sticker } from '@/Components/lazyOnes';
import { CoverableView } from '@/Device/coverable';

import { useStyles } from '../CommentInput.styles';
import type { useAnimation } from '../useAnimation';

/** The stickers in the place of the keyboard; the strip at their top is for pulling them up and down. */
export function StickerPanel({ animation }: { animation: ReturnType<typeof useAnimation> }) {
  const { styles } = useStyles();
  return (
    <Animated.View style={[styles.panel, animation.animatedStyleContainerSticker]}>
      <CoverableView isCovered={!animation.isOpen} style={styles.stickers}>
        <Sticker onChooseSticker={animation.onChooseStickerInner} />
      </CoverableView>
      <GestureDetector gesture={animation.panGesture}>
        <View collapsable={false} style={styles.strip}>
          <View style={styles.handle} />
        </View>
      </GestureDetector>
    </Animated.View>
  );
}
