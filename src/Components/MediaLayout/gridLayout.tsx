import { View } from 'react-native';

import { withMemo } from '@/HOOK/wrappers/withMemo';

import { MediaItem } from './MediaItem';
import { Overflow } from './Overflow';
import { useStyles } from './styles';
import type { LayoutProps } from './types';

/** A tile, by the place of its medium, or a line of smaller cells. */
type Cell = { share: number } & ({ tile: number } | { direction: 'row' | 'column'; cells: Cell[] });

export const tile = (index: number, share = 1): Cell => ({ share, tile: index });
export const row = (share: number, ...cells: Cell[]): Cell => ({ share, direction: 'row', cells });
export const column = (share: number, ...cells: Cell[]): Cell => ({ share, direction: 'column', cells });

const keyOf = (cell: Cell): string => ('tile' in cell ? String(cell.tile) : cell.cells.map(keyOf).join());

/** Draws several media as the plan says. The last tile tells how many more there are than tiles. */
export const makeGridLayout = (plan: Cell, tiles: number, height: 'pair' | 'grid' = 'grid') =>
  withMemo(({ medias, viewer, onPress, mediaStyle }: LayoutProps) => {
    const { styles } = useStyles();

    const draw = (cell: Cell) => {
      if ('cells' in cell) {
        return (
          <View key={keyOf(cell)} style={[styles[cell.direction], { flex: cell.share }]}>
            {cell.cells.map(draw)}
          </View>
        );
      }
      const isLast = cell.tile === tiles - 1;
      return (
        <MediaItem
          key={cell.tile}
          media={medias[cell.tile]}
          index={cell.tile}
          viewer={viewer}
          onPress={onPress}
          share={cell.share}
          mediaStyle={mediaStyle}
        >
          {isLast && medias.length > tiles && <Overflow count={medias.length - tiles} />}
        </MediaItem>
      );
    };
    return <View style={styles[height]}>{draw(plan)}</View>;
  });
