import { View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

import { withMemo } from '@/HOOK/wrappers/withMemo';

import { ResizableImage } from './ResizableImage';
import { useStyles } from './styles';
import type { GalleryProps } from './types';
import { useGalleryLogic } from './useGalleryLogic';

export type { GalleryRef } from './types';
export { useFlight } from './useFlight';

/** Pages that are drawn on each side of the one that is shown. */
const REACH = 2;

/** Photos and videos side by side on the whole screen, under the fingers. */
export const Gallery = withMemo((props: GalleryProps) => {
  const { styles } = useStyles();
  const { room, pitch, pages, shown, currentIndex, gesture, handlers, stripStyle } = useGalleryLogic(props);
  return (
    <GestureDetector gesture={gesture}>
      <View collapsable={false} style={styles.fill} onLayout={handlers.ON_LAYOUT}>
        <Animated.View style={stripStyle}>
          {props.data.map(
            (item, index) =>
              Math.abs(index - shown) <= REACH && (
                // oxlint-disable-next-line react/no-array-index-key -- a post may show a picture twice
                <View key={index} style={[styles.page, room, { left: index * pitch }]}>
                  <ResizableImage
                    item={item}
                    index={index}
                    isShown={index === shown}
                    page={pages[index]}
                    room={room}
                    currentIndex={currentIndex}
                    flight={props.flight}
                  />
                </View>
              ),
          )}
        </Animated.View>
      </View>
    </GestureDetector>
  );
});
