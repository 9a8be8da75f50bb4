import { createElement, isValidElement, type ComponentType, type ReactElement, type Ref } from 'react';
import {
  ScrollView,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { KeyExtractor } from '@/Constants/lists';
import { RefreshControl } from '@/Device/refreshControl';
import { useColors } from '@/HOOK/useColors';
import { withMemo } from '@/HOOK/wrappers/withMemo';

import { Columns, type ColumnsProps } from './Columns';
import { isCloseToBottom } from './isCloseToBottom';

type Part = ReactElement | ComponentType | null;

export type KivMasonryProps<Item> = Omit<ScrollViewProps, 'refreshControl' | 'children'> &
  Pick<ColumnsProps<Item>, 'data' | 'renderItem'> &
  Partial<Pick<ColumnsProps<Item>, 'keyExtractor' | 'numColumns'>> & {
    ListHeaderComponent?: Part;
    ListHeaderComponentStyle?: StyleProp<ViewStyle>;
    /** Stands in the place of the items while there are none. */
    ListEmptyComponent?: Part;
    ListFooterComponent?: Part;
    loading?: boolean;
    LoadingView?: Part;
    refreshing?: boolean;
    onRefresh?: () => void;
    /** False takes the pull to refresh away; it is there only with `onRefresh`. */
    refreshControl?: boolean;
    /** Called with every scroll event near the end: ignore it while a page is on its way. */
    onEndReached?: () => void;
    /** How near, as a part of the content's whole height. */
    onEndReachedThreshold?: number;
    innerRef?: Ref<ScrollView>;
    containerStyle?: StyleProp<ViewStyle>;
    /** Of the columns' container. */
    style?: StyleProp<ViewStyle>;
  };

const draw = (part?: Part) => (!part || isValidElement(part) ? part : createElement(part as ComponentType));

/** A few pages of items in columns. All of them are drawn: long data belongs in `KivFlashList`. */
export const KivMasonry = withMemo(<Item extends object>(props: KivMasonryProps<Item>) => {
  const { azureRadiance } = useColors();
  const {
    data,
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
  } = props;
  const horizontal = !!props.horizontal;

  const scroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (isCloseToBottom(event.nativeEvent, onEndReachedThreshold)) onEndReached?.();
    onScroll?.(event);
  };

  return (
    <ScrollView
      removeClippedSubviews={false}
      {...rest}
      ref={innerRef}
      horizontal={horizontal}
      style={[{ flex: 1, alignSelf: 'stretch' }, containerStyle]}
      scrollEventThrottle={16}
      onScroll={scroll}
      refreshControl={
        refreshControl && onRefresh ? (
          <RefreshControl
            refreshing={!!refreshing}
            onRefresh={onRefresh}
            tintColor={azureRadiance}
            colors={[azureRadiance]}
          />
        ) : undefined
      }
    >
      <View style={ListHeaderComponentStyle}>{draw(ListHeaderComponent)}</View>
      {data.length === 0 && ListEmptyComponent ? (
        draw(ListEmptyComponent)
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
      {loading && draw(LoadingView)}
      {draw(ListFooterComponent)}
    </ScrollView>
  );
});
