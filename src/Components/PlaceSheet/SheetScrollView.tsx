import { createBottomSheetScrollableComponent, SCROLLABLE_TYPE } from '@gorhom/bottom-sheet';
import type { ReactNode, Ref } from 'react';
import type { ScrollView } from 'react-native';
import Animated from 'react-native-reanimated';

import { KeyboardScrollView } from '@/Device/keyboard';
import type { KeyboardScrollViewProps } from '@/Device/keyboard/types';
import { ListPlaceContext, useListPlace } from '@/HOOK/useListPlace';

const Scroller = createBottomSheetScrollableComponent<ScrollView, KeyboardScrollViewProps>(
  SCROLLABLE_TYPE.SCROLLVIEW,
  Animated.createAnimatedComponent(KeyboardScrollView),
);

type Props = Omit<KeyboardScrollViewProps, 'ref'> & { ref?: Ref<ScrollView>; children?: ReactNode };

/** For a sheet that holds a page and not a list. It keeps the field that has the focus above the keyboard. */
export function SheetScrollView({ ref, ...props }: Props) {
  const { place, listRef } = useListPlace(ref);
  return (
    <ListPlaceContext value={place}>
      <Scroller ref={listRef} isInSheet {...props} />
    </ListPlaceContext>
  );
}
