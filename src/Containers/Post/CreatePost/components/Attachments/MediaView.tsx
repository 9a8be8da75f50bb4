import { View } from 'react-native';

import { MediaLayout } from '@/Components/MediaLayout';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { push, ROUTE_NAME } from '@/Navigation/service';
import type { MediaItem } from '@/Utils/mediaItem';
import { useState } from 'react';

import { useStyles } from './styles';

type MediaViewProps = {
  medias: readonly MediaItem[];
  /** Gets the place of the one that was taken out. Without it the pictures only show. */
  onDelete?: (index: number) => void;
};

/** The photos and videos of the post; a press lists them all, to take some out. */
export const MediaView = withMemo((props: MediaViewProps) => {
  const { styles } = useStyles();
  const data = useDataToRef(props);
  const [ON_VIEW_MEDIA] = useState(() => (initializeIndexImage: number) => {
    const { medias, onDelete } = data.current;
    if (onDelete) push(ROUTE_NAME.MEDIA_VIEW_ALL, { initializeIndexImage, medias, onDelete });
  });
  return (
    <View style={styles.medias}>
      <MediaLayout mediaList={props.medias} onPress={ON_VIEW_MEDIA} />
    </View>
  );
});
