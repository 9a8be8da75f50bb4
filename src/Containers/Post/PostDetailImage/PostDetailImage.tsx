/*
 * Renders a list whose header is the post and whose rows are its media. `useMediaColumn` provides
 * the list's props and handlers, and the one viewer that all rows share reports back to the column
 * through `SHOW_INDEX`. Column and viewer have to work on the same array, because a row is known
 * by its index in it.
 */
import { View } from 'react-native';

import { Header } from '@/Components/Header';
import { KivList } from '@/Components/KivList';
import { MediaItem } from '@/Components/MediaLayout/MediaItem';
import { PostDetailItem } from '@/Components/PostDetailItem';
import { getColumnRow, useMediaColumn } from '@/HOOK/useMediaColumn';
import { useShareMultipleMediaLayout } from '@/HOOK/useShareMultipleMediaLayout';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

import type { Props } from '.';
import { useStyles } from './PostDetailImage.styles';

/**
 * One array for all renders: a new `[]` each time would look like changed data to whatever
 * compares by identity.
 */
const none: NonNullable<Props['medias']> = [];

/** All media of a post one under the other, below the post itself. */
export const PostDetailImage = withMemo(({ medias, route: { params } }: Props) => {
  const { styles } = useStyles();
  const shown = medias ?? none;
  const { listProps, columnHandlers } = useMediaColumn(shown, params.initializeIndexImage);
  const viewer = useShareMultipleMediaLayout({ medias: shown, onShowIndex: columnHandlers.SHOW_INDEX });
  return (
    <View style={styles.screen}>
      <Header title={t('common.post')} />
      <KivList
        {...listProps}
        renderItem={({ item, index }) => (
          <View style={getColumnRow(item)}>
            <MediaItem media={item} index={index} viewer={viewer} />
          </View>
        )}
        ListHeaderComponent={
          <View onLayout={columnHandlers.ON_HEADER_LAYOUT}>
            <PostDetailItem postId={params.id} showMedia={false} goBack containerStyle={styles.card} />
          </View>
        }
      />
    </View>
  );
});
