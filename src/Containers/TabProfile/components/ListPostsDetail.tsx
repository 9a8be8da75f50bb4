import { useMemo } from 'react';

import { EmptyState } from '@/Components/EmptyState';
import { KivFlashList } from '@/Components/KivFlashList';
import { KivText } from '@/Components/KivText';
import { PagesEmpty } from '@/Components/PagedList/PagesEmpty';
import { FORMAT_DD_MM_YYYY } from '@/Config/dates';
import { getStylesHook } from '@/HOOK/getStylesHook';
import type { Pages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { PostGroup } from '@/State/Profile';
import { Images, Metrics, Size, TEXT_TYPE } from '@/Themes';
import { formatDate } from '@/Utils/dates';

import { PostTiles, toTileRows, type TileRow } from './PostTiles';

const useStyles = getStylesHook(() => ({
  rows: { _paddingBottom: Metrics.bottomTabBarHeight + Size.width20 },
  title: { textAlign: 'center', paddingTop: 24, paddingBottom: 12, paddingHorizontal: 12 },
  empty: { paddingTop: 60 },
  picture: { width: 120, height: 120 },
}));

export type ListPostsDetailProps = {
  pages: Pages<PostGroup>;
  /** How the title of a group reads; otherwise as the server names it. */
  formatTitle?: (title: string) => string;
  imageEmpty?: number;
  textEmpty?: string;
};

/** A day as the server names it, in words. */
export const formatDay = (title: string) =>
  formatDate(title, t('FORMAT_DATE_TO_SHOW_LONG'), FORMAT_DD_MM_YYYY);

type Row = TileRow | { id: string; title: string };
const getType = (row: Row) => ('title' in row ? 'title' : 'posts');
const getKey = ({ id }: Row) => id;

/** The user's own posts in groups, of a day or an area each. */
export const ListPostsDetail = withMemo((props: ListPostsDetailProps) => {
  const { pages, formatTitle, imageEmpty = Images.pita_empty, textEmpty = t('post.empty') } = props;
  const { styles } = useStyles();
  const groups = pages.rows;
  const rows = useMemo(
    () =>
      groups
        // The last post of a group may have been deleted since.
        .filter(({ listPost }) => listPost.length > 0)
        .flatMap(({ title, listPost }): Row[] => [{ id: title, title }, ...toTileRows(listPost, title)]),
    [groups],
  );
  return (
    <KivFlashList
      data={rows}
      renderItem={({ item }) =>
        'title' in item ? (
          <KivText type={TEXT_TYPE.TITLE_1} accessibilityRole="header" style={styles.title}>
            {formatTitle ? formatTitle(item.title) : item.title}
          </KivText>
        ) : (
          <PostTiles posts={item.posts} />
        )
      }
      getItemType={getType}
      keyExtractor={getKey}
      refreshing={pages.isPulled}
      onRefresh={pages.ON_REFRESH}
      ListEmptyComponent={
        <PagesEmpty
          pages={pages}
          Part={
            <EmptyState
              image={imageEmpty}
              imageStyle={styles.picture}
              text={textEmpty}
              style={styles.empty}
            />
          }
        />
      }
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.rows}
    />
  );
});
