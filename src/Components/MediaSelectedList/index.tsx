import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useShareMultipleMediaLayout } from '@/HOOK/useShareMultipleMediaLayout';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { MediaItem as MediaRecord } from '@/Utils/mediaItem';

import { MediaItem } from './MediaItem';
import { useStyles } from './styles';

export type MediaSelectedListProps = {
  medias?: readonly MediaRecord[] | null;
  /** Gets the place of the tile; without it the tiles cannot be removed. */
  onRemoveImage?: (index: number) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

const none: readonly MediaRecord[] = [];

/** The photos and videos of a form or a detail view as tiles that open the viewer. */
export const MediaSelectedList = withMemo((props: MediaSelectedListProps) => {
  const { onRemoveImage, containerStyle } = props;
  const medias = props.medias ?? none;
  const { styles } = useStyles();
  const viewer = useShareMultipleMediaLayout({ medias });
  if (medias.length === 0) return null;
  return (
    <View style={[styles.container, containerStyle]}>
      {medias.map((media, index) => (
        <MediaItem
          key={media.id ?? media.uri ?? index}
          media={media}
          index={index}
          viewer={viewer}
          onRemoveImage={onRemoveImage}
        />
      ))}
    </View>
  );
});
