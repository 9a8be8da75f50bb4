/*
 * Deals items out to columns in turn, without measuring them, and draws the columns next to one
 * another. An item keeps its index in the whole `data` on the way, so `renderItem` and
 * `keyExtractor` get that and not its place in the column.
 */
import { useMemo, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

export type ColumnsProps<Item> = {
  data: readonly Item[];
  renderItem: (row: { item: Item; index: number }) => ReactNode;
  keyExtractor: (item: Item, index: number) => string;
  numColumns: number;
  horizontal: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Item number i stands in column i modulo their number, however high its neighbours are. */
export const splitIntoColumns = <Item,>(data: readonly Item[], numColumns: number) =>
  Array.from({ length: numColumns }, (_, column) =>
    data.map((item, index) => ({ item, index })).filter(({ index }) => index % numColumns === column),
  );

export function Columns<Item>(props: ColumnsProps<Item>) {
  const { data, renderItem, keyExtractor, numColumns, horizontal, style } = props;
  // Splits again only for another array or another number of columns: an item pushed into the same
  // array would not show. Five items in two columns give the indexes 0, 2, 4 and 1, 3.
  const columns = useMemo(() => splitIntoColumns(data, numColumns), [data, numColumns]);
  return (
    <View style={[{ flex: 1, flexDirection: horizontal ? 'column' : 'row' }, style]}>
      {columns.map((rows, column) => (
        <View
          key={`masonry-column-${column}`}
          style={{ flex: 1 / numColumns, flexDirection: horizontal ? 'row' : 'column' }}
        >
          {rows.map(({ item, index }) => (
            <View key={keyExtractor(item, index) || `masonry-row-${column}-${index}`}>
              {renderItem({ item, index })}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}
