/*
 * Cuts the media to one row of thumbnails and notes on the last of them how many are left over.
 */
import { View } from 'react-native';

import { MediaItem } from '@/Components/MediaLayout/MediaItem';
import { Overflow } from '@/Components/MediaLayout/Overflow';
import type { LayoutMedia } from '@/Components/MediaLayout/types';
import { useShareMultipleMediaLayout } from '@/HOOK/useShareMultipleMediaLayout';
import { withMemo } from '@/HOOK/wrappers/withMemo';

import { useStyles } from '../styles';

/**
 * With seven media the fourth thumbnail carries a count of 3; with exactly four it carries none.
 */
const SHOWN = 4;

/** The first media of a review in a row; a press opens the viewer, which has all of them. */
export const Medias = withMemo(({ medias }: { medias?: readonly LayoutMedia[] | null }) => {
  const { styles } = useStyles();
  // Called before the early return, since hooks must run in the same order on each render; hence
  // the empty list for null.
  const viewer = useShareMultipleMediaLayout({ medias: medias ?? [] });
  if (!medias?.length) return null;
  return (
    <View style={styles.medias}>
      {medias.slice(0, SHOWN).map((media, index) => (
        <View key={String(index)} style={styles.thumbnail}>
          <MediaItem media={media} index={index} viewer={viewer}>
            {index === SHOWN - 1 && medias.length > SHOWN && <Overflow count={medias.length - SHOWN} />}
          </MediaItem>
        </View>
      ))}
    </View>
  );
});
