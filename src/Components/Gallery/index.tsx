import { View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

import { withMemo } from '@/HOOK/wrappers/withMemo';

import { getIndexAt } from './motion';
import { ResizableImage } from './ResizableImage';
import { useStyles } from './styles';
import type { GalleryProps } from './types';
import { useGalleryLogic } from './useGalleryLogic';

export type { GalleryItemProps, GalleryRef } from './types';
export { useFlight } from './useFlight';

/** Pages that are drawn on each side of the one that is shown. */
const REACH = 2;

/** Photos and videos side by side, under the fingers. */
export const Gallery = withMemo((props: GalleryProps) => {
  const { data, flight, renderItem, style } = props;
  const { styles } = useStyles();
  const logic = useGalleryLogic(props);
  const { room, pitch, pages, shown, currentIndex, ends, gesture, handlers, stripStyle } = logic;
  const places = Array.from({ length: 2 * REACH + 1 }, (_, step) => shown + step - REACH);
  return (
    <GestureDetector gesture={gesture}>
      <View collapsable={false} style={[styles.fill, style]} onLayout={handlers.ON_LAYOUT}>
        <Animated.View style={stripStyle}>
          {places
            .filter((place) => place >= ends.first && place <= ends.last)
            .map((place) => {
              const index = getIndexAt(place, data.length);
              return (
                <View key={place} style={[styles.page, room, { left: place * pitch }]}>
                  <ResizableImage
                    item={data[index]}
                    index={index}
                    place={place}
                    isShown={place === shown}
                    page={pages[index]}
                    room={room}
                    currentIndex={currentIndex}
                    flight={flight}
                    renderItem={renderItem}
                  />
                </View>
              );
            })}
        </Animated.View>
      </View>
    </GestureDetector>
  );
});
