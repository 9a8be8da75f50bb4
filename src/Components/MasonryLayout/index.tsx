import { useMemo, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { splitIntoColumns } from '@/Components/KivMasonry/Columns';
import { KeyExtractor } from '@/Constants/lists';
import { withMemo } from '@/HOOK/wrappers/withMemo';

import { styles } from './styles';

type MasonryLayoutProps<Item> = {
  data?: readonly Item[] | null;
  renderItem: (item: Item) => ReactNode;
  style?: StyleProp<ViewStyle>;
};

const COLUMNS = 2;

/** Deals its items out to two columns; it does not scroll by itself. */
export const MasonryLayout = withMemo(
  <Item extends object>({ data, renderItem, style }: MasonryLayoutProps<Item>) => {
    const columns = useMemo(
      () =>
        splitIntoColumns(data ?? [], COLUMNS).map((rows) =>
          rows.map(({ item, index }) => (
            <View key={KeyExtractor(item, index)} style={styles.item}>
              {renderItem(item)}
            </View>
          )),
        ),
      // oxlint-disable-next-line react/exhaustive-deps -- owners give a new renderer at each drawing
      [data],
    );
    return (
      <View style={[styles.row, style]}>
        <View style={styles.column}>{columns[0]}</View>
        <View style={styles.column}>{columns[1]}</View>
      </View>
    );
  },
);
