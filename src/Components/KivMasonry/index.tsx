import { useRef, type Ref } from 'react';
import {
  ScrollView,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { KivRefreshControl } from '@/Components/KivRefreshControl';
import { addPages, type PagedListProps } from '@/Components/PagedList';
import { drawPart } from '@/Components/PagedList/drawPart';
import { KeyExtractor } from '@/Constants/lists';
import { ListPlaceContext, useListPlace } from '@/HOOK/useListPlace';
import { withMemo } from '@/HOOK/wrappers/withMemo';

import { Columns, type ColumnsProps } from './Columns';
import { isCloseToBottom } from './isCloseToBottom';

type KivMasonryProps<Item extends object> = Omit<ScrollViewProps, 'refreshControl' | 'children'> &
  PagedListProps<Item> &
  Pick<ColumnsProps<Item>, 'renderItem'> &
  Partial<Pick<ColumnsProps<Item>, 'data' | 'keyExtractor' | 'numColumns'>> & {
    /** Shows `LoadingView` below the items. */
    loading?: boolean;
    refreshing?: boolean;
    onRefresh?: () => void;
    /** False takes the pull to refresh away; it is there only with `onRefresh`. */
    refreshControl?: boolean;
    /** Called with every scroll event near the end: ignore it while a page is on its way. */
    onEndReached?: () => void;
    /** How near the end counts, as a part of the content's whole height. */
    onEndReachedThreshold?: number;
    innerRef?: Ref<ScrollView>;
    containerStyle?: StyleProp<ViewStyle>;
    /** The style of the view that holds the columns. */
    style?: StyleProp<ViewStyle>;
  };

/** A few pages of items in columns. All of them are drawn: long data belongs in `KivFlashList`. */
export const KivMasonry = withMemo(<Item extends object>(props: KivMasonryProps<Item>) => {
  const {
    data = [],
    renderItem,
    keyExtractor = KeyExtractor,
    numColumns = 2,
    ListHeaderComponent,
    ListHeaderComponentStyle,
    ListEmptyComponent,
    ListFooterComponent,
    loading,
    LoadingView,
    refreshing,
    onRefresh,
    refreshControl = true,
    onEndReached,
    onEndReachedThreshold = 0,
    onScroll,
    innerRef,
    containerStyle,
    style,
    ...rest
  } = addPages<Item, KivMasonryProps<Item>>(props);
  const { place, listRef } = useListPlace(innerRef, props.pages);
  const horizontal = !!props.horizontal;

  /** A short page leaves nothing to scroll. */
  const height = useRef(0);
  const fill = (_width: number, contentHeight: number) => {
    if (contentHeight <= height.current) props.pages?.ON_LOAD_MORE();
  };
  const scroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (isCloseToBottom(event.nativeEvent, onEndReachedThreshold)) onEndReached?.();
    if (place.isAtTop()) props.pages?.ON_TOP();
    onScroll?.(event);
  };

  return (
    <ListPlaceContext value={place}>
      <ScrollView
        removeClippedSubviews={false}
        keyboardShouldPersistTaps="handled"
        {...rest}
        ref={listRef}
        horizontal={horizontal}
        style={[{ flex: 1, alignSelf: 'stretch' }, containerStyle]}
        // What stands in place of the items has the whole room.
        contentContainerStyle={[data.length === 0 && { flexGrow: 1 }, rest.contentContainerStyle]}
        scrollEventThrottle={16}
        onLayout={({ nativeEvent }) => (height.current = nativeEvent.layout.height)}
        onContentSizeChange={fill}
        onScroll={scroll}
        refreshControl={
          refreshControl && onRefresh ? (
            <KivRefreshControl refreshing={!!refreshing} onRefresh={onRefresh} />
          ) : undefined
        }
      >
        <View style={ListHeaderComponentStyle}>{drawPart(ListHeaderComponent)}</View>
        {data.length === 0 && ListEmptyComponent ? (
          drawPart(ListEmptyComponent)
        ) : (
          <Columns
            data={data}
            renderItem={renderItem}
            keyExtractor={keyExtractor}
            numColumns={numColumns}
            horizontal={horizontal}
            style={style}
          />
        )}
        {loading && LoadingView}
        {drawPart(ListFooterComponent)}
      </ScrollView>
    </ListPlaceContext>
  );
});
