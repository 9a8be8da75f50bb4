import { useLayoutEffect, useState } from 'react';
import Animated, { useAnimatedStyle, useDerivedValue, type SharedValue } from 'react-native-reanimated';

import { withMemo } from '@/HOOK/wrappers/withMemo';
import { readRecord } from '@/Utils/json';
import { isVideo, type MediaItem } from '@/Utils/mediaItem';

import { fitInto, getPose, type Size } from '../motion';
import type { Page } from '../page';
import { useStyles } from '../styles';
import type { GalleryProps } from '../types';
import type { Flight } from '../useFlight';
import { Photo } from './Photo';
import { Video } from './Video';

type Props = {
  item: MediaItem;
  index: number;
  /** On the strip; with `loop` a medium comes again and again. */
  place: number;
  isShown: boolean;
  page: Page;
  room: Size;
  currentIndex: SharedValue<number>;
  flight: Flight;
  renderItem?: GalleryProps['renderItem'];
};

/** A square until the picture itself tells its size. */
const getOwnSize = ({ metadata, width, height }: MediaItem): Size => {
  const own = readRecord<Partial<Size>>(metadata);
  const size = { width: own.width || width || 0, height: own.height || height || 0 };
  return size.width > 0 && size.height > 0 ? size : { width: 1, height: 1 };
};

/** One medium of the gallery, where the fingers have put it, or on its way from or to its tile. */
export const ResizableImage = withMemo((props: Props) => {
  const { item, index, place, isShown, page, room, currentIndex, flight, renderItem } = props;
  const { styles } = useStyles();
  const [ownSize, setOwnSize] = useState(() => getOwnSize(item));
  const size = fitInto(ownSize, room);
  const { width, height } = size;
  useLayoutEffect(() => page.size.set({ width, height }), [page, width, height]);

  const pose = useDerivedValue(() => {
    const isCurrent = currentIndex.get() === place;
    return getPose({
      size: { width, height },
      room,
      zoom: { x: page.x.get(), y: page.y.get(), scale: page.scale.get() },
      tile: isCurrent ? flight.animationSpec?.get() : null,
      progress: isCurrent ? flight.getProgress() : 1,
    });
  });
  const boxStyle = useAnimatedStyle(() => {
    const { x, y, box, opacity } = pose.get();
    return {
      opacity,
      transform: [{ translateX: x }, { translateY: y }, { scaleX: box.x }, { scaleY: box.y }],
    };
  });
  const pictureStyle = useAnimatedStyle(() => {
    const { x, y } = pose.get().picture;
    return { transform: [{ scaleX: x }, { scaleY: y }] };
  });

  const content = isVideo(item) ? (
    <Video item={item} isShown={isShown} />
  ) : (
    <Photo item={item} index={index} onSize={setOwnSize} />
  );
  return (
    <Animated.View style={[styles.box, size, boxStyle]}>
      <Animated.View style={[styles.fill, pictureStyle]}>
        {renderItem ? renderItem({ item, index, setImageDimensions: setOwnSize }) : content}
      </Animated.View>
    </Animated.View>
  );
});
