import type { BottomSheetHandleProps } from '@gorhom/bottom-sheet';
import { useImperativeHandle, useState } from 'react';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';

import { ListCategory } from '@/Components/ListCategory';
import { Handle } from '@/Components/PlaceSheet';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Colors, getTextColor, Size } from '@/Themes';

import type { REGION_CATEGORY_ID } from '../sections';
import { useSheetLink } from '../sheetLink';
import { useRegionContent } from '../useRegionContent';

const useStyles = getStylesHook({
  /** The chevron above it needs less room than a finger does. */
  bar: { height: 46, marginTop: -8, borderBottomWidth: 1, borderColor: Colors.black005 },
  list: { height: 44 },
  chips: { paddingVertical: 4, columnGap: 0 },
  chip: { borderWidth: 0 },
  icon: { _fontSize: Size.width18 },
});

type Props = Pick<BottomSheetHandleProps, 'animatedIndex'>;

/** The upper edge of the sheet with a chip for each section of the page. */
export const CategoryHandle = withMemo(({ animatedIndex }: Props) => {
  const { styles, isDarkMode } = useStyles();
  const { adId, handle, callout } = useSheetLink();
  const { categories, isKnown } = useRegionContent(adId);
  const [seenId, updateSelectedCategoryId] = useState<REGION_CATEGORY_ID>();
  useImperativeHandle(handle, () => ({ updateSelectedCategoryId }), []);
  const barStyle = useAnimatedStyle(() => {
    const index = animatedIndex.get();
    return {
      opacity: interpolate(index, [0.2, 1], [0, 1], 'clamp'),
      // While the sheet is lowered, the upper half of the handle can still be seen.
      pointerEvents: index > 0.5 ? 'auto' : 'none',
    };
  });
  const isSeenThere = categories.some(({ id }) => id === seenId);
  // While the region is on its way the bar keeps its place.
  const hasBar = !isKnown || categories.length > 1;
  return (
    <Handle animatedIndex={animatedIndex}>
      {hasBar && (
        <Animated.View style={[styles.bar, barStyle]}>
          <ListCategory<REGION_CATEGORY_ID>
            data={isKnown ? categories : []}
            selectedId={isSeenThere ? seenId : categories[0]?.id}
            onChange={(id) => callout.current?.scrollToCategoryId(id)}
            activeColor={Colors.transparent}
            inactiveColor={Colors.transparent}
            activeTextColor={getTextColor(Colors.azureRadiance, isDarkMode)}
            style={styles.list}
            listContainerStyle={styles.chips}
            itemContainerStyle={styles.chip}
            iconStyle={styles.icon}
          />
        </Animated.View>
      )}
    </Handle>
  );
});
