/*
 * Shows photos or videos as a grid of small pictures, three in a row, and opens the viewer at the
 * one that is pressed. Which of the two kinds it shows depends on the rows and the request in its
 * props. Paging comes from useMediaPages.
 */
import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { EmptyState } from '@/Components/EmptyState';
import { KivImage } from '@/Components/KivImage';
import { KivList } from '@/Components/KivList';
import { PlayMark } from '@/Components/Media/PlayMark';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import type { StoredMedia } from '@/State/Message';
import { Images } from '@/Themes';
import { isVideo } from '@/Utils/mediaItem';

import { useStyles } from '../MessageMedia.styles';
import { useMediaPages, type MediaPagesProps } from './useMediaPages';

/**
 * The index counts from 0 over the whole list.
 */
type TileProps = { item: StoredMedia; index: number; onPress: () => void };

/**
 * A picture says nothing to a screen reader, so the label names the kind and the place: a video
 * with index 4 is read as number 5. The blurred version is passed along with the tiny one.
 */
const MediaItem = withMemo(({ item, index, onPress }: TileProps) => {
  const { styles } = useStyles();
  return (
    <ButtonPreventDoubleClick
      ignoreHitSlop
      activeOpacity={1}
      accessibilityLabel={`${t(isVideo(item) ? 'common.video' : 'common.picture')} ${index + 1}`}
      style={styles.tile}
      onPress={onPress}
    >
      <KivImage source={item.urlTiny} pictureBlur={item.urlBlur} style={styles.fill} />
      {isVideo(item) && <PlayMark />}
    </ButtonPreventDoubleClick>
  );
});

/** The photos or the videos of a conversation; a press shows all of them one by one. */
export const MediaList = withMemo((props: MediaPagesProps<StoredMedia>) => {
  const { styles } = useStyles();
  const pages = useMediaPages(props);
  // The viewer gets the same rows as the grid, so a tile's index fits both: the second tile of the
  // third row is 2 * 3 + 1 = 7. The rows are those loaded when the grid was last rendered.
  const open = (initialIndex: number) =>
    push(ROUTE_NAME.MEDIA_VIEWER, { medias: pages.rows, initialIndex, shouldGoBackAfterSaved: true });
  return (
    <KivList
      pages={pages}
      numColumns={3}
      renderItem={({ item, index }) => <MediaItem item={item} index={index} onPress={() => open(index)} />}
      style={styles.list}
      contentContainerStyle={styles.tiles}
      ListEmptyComponent={
        <EmptyState image={Images.people_not_found} text={t('common.no.data')} style={styles.empty} />
      }
    />
  );
});
