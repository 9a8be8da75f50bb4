import type { ReactNode } from 'react';
import type { ImageStyle, StyleProp } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { Media } from '@/Components/Media';

import { getMediaName } from './getMediaName';
import { MediaFrame, type MediaViewer } from './MediaFrame';
import { useStyles } from './styles';
import type { LayoutMedia } from './types';

type Props = {
  media: LayoutMedia;
  index: number;
  /** Opens the viewer from the place of the tile, and hides the tile meanwhile. */
  viewer?: MediaViewer;
  /** Takes the place of the viewer. */
  onPress?: (index: number) => void;
  /** Part of the space that the tiles of a row or column share. */
  share?: number;
  mediaStyle?: StyleProp<ImageStyle>;
  children?: ReactNode;
};

/** One tile of a layout. */
export function MediaItem({ media, index, viewer, onPress, share = 1, mediaStyle, children }: Props) {
  const { styles, dynamicColors } = useStyles();
  return (
    <MediaFrame viewer={viewer} index={index} style={{ flex: share }}>
      <ButtonPreventDoubleClick
        ignoreHitSlop
        accessibilityLabel={getMediaName(media, index)}
        style={styles.fill}
        onPress={viewer?.onPressMedia(index) ?? (() => onPress?.(index))}
      >
        <Media
          url={media.urlBackground || media.url}
          urlBlur={media.urlBlur}
          // A play mark under the number of further media would make it hard to read.
          resourceType={children ? undefined : media.resourceType}
          mediaStyle={[styles.fill, { backgroundColor: media.color ?? dynamicColors.silver }, mediaStyle]}
        >
          {children}
        </Media>
      </ButtonPreventDoubleClick>
    </MediaFrame>
  );
}
