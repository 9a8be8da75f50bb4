import { useCallback, useEffect, useRef } from 'react';
import type { FlatList, FlatListProps, StyleProp, TextStyle, ViewStyle } from 'react-native';

import { KivList } from '@/Components/KivList';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Colors } from '@/Themes';

import { CategoryItem, type Category, type CategoryColors, type CategoryId } from './CategoryItem';
import { useStyles } from './styles';

export type { Category } from './CategoryItem';

type ListCategoryProps<Id extends CategoryId> = CategoryColors & {
  data: readonly Category<Id>[];
  selectedId?: Id;
  /** Not called for the selected chip. */
  onChange: (id: Id) => void;
  style?: StyleProp<ViewStyle>;
  itemContainerStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<TextStyle>;
  listContainerStyle?: StyleProp<ViewStyle>;
};

const SCROLL_DELAY = 50;
const MIDDLE = 0.5;

type OnScrollFailed = NonNullable<FlatListProps<unknown>['onScrollToIndexFailed']>;

/** A row of chips, one of them selected; that one moves to the middle. */
export const ListCategory = withMemo(<Id extends CategoryId>(props: ListCategoryProps<Id>) => {
  const { data, selectedId, onChange, style, itemContainerStyle, iconStyle, listContainerStyle } = props;
  const { styles, isDarkMode, dynamicColors } = useStyles();
  const { activeColor = Colors.azureRadiance, activeTextColor = Colors.white } = props;
  const { inactiveColor = dynamicColors.white } = props;
  const { inactiveTextColor = isDarkMode ? Colors.white : Colors.gray } = props;
  const list = useRef<FlatList<Category<Id>>>(null);
  const chips = useDataToRef(data);

  useEffect(() => {
    const index = chips.current.findIndex(({ id }) => id === selectedId);
    if (index < 0) return;
    const timer = setTimeout(
      () => list.current?.scrollToIndex({ index, viewPosition: MIDDLE, animated: true }),
      SCROLL_DELAY,
    );
    return () => clearTimeout(timer);
  }, [selectedId, chips]);

  const comeNear: OnScrollFailed = ({ index, averageItemLength }) => {
    list.current?.scrollToOffset({ offset: averageItemLength * index, animated: false });
    requestAnimationFrame(() => {
      if (index < chips.current.length)
        list.current?.scrollToIndex({ index, viewPosition: MIDDLE, animated: true });
    });
  };

  const shared = { activeColor, activeTextColor, inactiveColor, inactiveTextColor, selectedId, onChange };
  const renderChip = useCallback(
    ({ item }: { item: Category<Id> }) => (
      <CategoryItem
        {...shared}
        containerStyle={itemContainerStyle}
        {...item}
        iconStyle={[iconStyle, item.iconStyle]}
      />
    ),
    // oxlint-disable-next-line react/exhaustive-deps -- the members of the record, which is always a new one
    [...Object.values(shared), itemContainerStyle],
  );

  return (
    <KivList
      ref={list}
      data={data}
      renderItem={renderChip}
      extraData={renderChip}
      horizontal
      bounces
      isAnimatedList={false}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      role="tablist"
      onScrollToIndexFailed={comeNear}
      style={[styles.row, style]}
      contentContainerStyle={[styles.content, listContainerStyle]}
    />
  );
});
