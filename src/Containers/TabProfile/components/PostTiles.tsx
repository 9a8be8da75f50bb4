import { View } from 'react-native';

import { CardPostProfile } from '@/Components/CardPostProfile';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { KivStyleSheet } from '@/Themes';

const IN_ROW = 3;
const styles = KivStyleSheet.create({ row: { flexDirection: 'row' } });

type Tile = { id: number; createdAt: string };
export type TileRow = { id: string; posts: Tile[] };

/** Rows are what a long list can leave out while they are far from the screen. */
export const toTileRows = (posts: readonly Tile[], list = ''): TileRow[] =>
  Array.from({ length: Math.ceil(posts.length / IN_ROW) }, (_, index) => ({
    id: `${list}:${index}`,
    posts: posts.slice(index * IN_ROW, (index + 1) * IN_ROW),
  }));

type Props = Pick<TileRow, 'posts'> & {
  /** In the grid of all posts of this user, a press goes on with those from the pressed one on. */
  userId?: number;
};

/** Three posts beside each other. */
export const PostTiles = withMemo(({ posts, userId }: Props) => (
  <View style={styles.row}>
    {posts.map(({ id, createdAt }) => (
      <CardPostProfile key={id} id={id} createdAt={createdAt} isTabAll={!!userId} userId={userId} />
    ))}
  </View>
));
