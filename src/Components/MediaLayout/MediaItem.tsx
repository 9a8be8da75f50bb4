import type { ReactNode } from 'react';
import type { ImageStyle, StyleProp } from 'react-native';
import Animated from 'react-native-reanimated';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { Media } from '@/Components/Media';
import type { useShareMultipleMediaLayout } from '@/HOOK/useShareMultipleMediaLayout';
import { useColors } from '@/HOOK/useColors';

import { getMediaName } from './getMediaName';
import { useStyles } from './styles';
import type { LayoutMedia } from './types';

type Props = {
  media: LayoutMedia;
  index: number;
  /** Opens the viewer from the place of the tile, and hides the tile meanwhile. */
  viewer: ReturnType<typeof useShareMultipleMediaLayout>;
  /** Part of the space that the tiles of a row or column share. */
  share?: number;
  mediaStyle?: StyleProp<ImageStyle>;
  children?: ReactNode;
};

/** One tile of a layout. */
export function MediaItem({ media, index, viewer, share = 1, mediaStyle, children }: Props) {
  const { styles } = useStyles();
  const { silver } = useColors();
  const fade = viewer.animatedStyle(index);
  return (
    <Animated.View ref={viewer.assignRef(index)} collapsable={false} style={[{ flex: share }, fade]}>
      <ButtonPreventDoubleClick
        ignoreHitSlop
        accessibilityLabel={getMediaName(media, index)}
        style={styles.fill}
        onPress={viewer.onPressMedia(index)}
      >
        <Media
          url={media.urlBackground || media.url}
          urlBlur={media.urlBlur}
          resourceType={media.resourceType}
          mediaStyle={[styles.fill, { backgroundColor: media.color ?? silver }, mediaStyle]}
        >
          {children}
        </Media>
      </ButtonPreventDoubleClick>
    </Animated.View>
  );
}
