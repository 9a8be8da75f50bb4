import {
  useCallback,
  useImperativeHandle,
  useRef,
  useState,
  type ReactNode,
  type Ref,
  type RefObject,
} from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

import { PlaceSheet } from '@/Components/lazyOnes';
import type { MapPlace } from '@/Components/Map';
import { SheetScrollView, type PlaceSheetRef } from '@/Components/PlaceSheet';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Device, Size } from '@/Themes';
import { LatLng } from '@/Utils/coordinates';

import { PlaceMap } from './PlaceMap';

export type PlacePageRef = {
  /** Lowers the page, with the place in the middle of the map. */
  showMap: () => void;
};

type Props = {
  ref?: Ref<PlacePageRef>;
  scroller?: RefObject<ScrollView | null>;
  place: MapPlace;
  children: ReactNode;
  /** The next rows of the list that ends the page are due. */
  onNearEnd: () => void;
  /** Called whenever the sheet has come to rest. */
  onSettle?: () => void;
  onTouchStart?: () => void;
};

const useStyles = getStylesHook(() => ({
  content: { _paddingBottom: Device.BOTTOM_BAR_HEIGHT + Size.width30 },
}));

/** How near the end of the page counts, in heights of the sheet. */
const NEAR_END = 0.5;

/** A page about one place, in a sheet over a map that shows where it is. */
export const PlacePage = withMemo((props: Props) => {
  const { ref, scroller, place, children, onNearEnd, onSettle, onTouchStart } = props;
  const { styles } = useStyles();
  const sheet = useRef<PlaceSheetRef>(null);
  const [timesAsked, setTimesAsked] = useState(0);
  useImperativeHandle(
    ref,
    () => ({
      showMap() {
        // The user may have moved the map away.
        setTimesAsked((times) => times + 1);
        sheet.current?.lower();
      },
    }),
    [],
  );
  const renderMap = useCallback(
    (minBottomSheetHeight: number) => (
      <PlaceMap
        place={place}
        timesAsked={timesAsked}
        minBottomSheetHeight={minBottomSheetHeight}
        onPanDrag={() => sheet.current?.lower()}
        onPress={() => sheet.current?.raise()}
      />
    ),
    [place, timesAsked],
  );
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const left = contentSize.height - contentOffset.y - layoutMeasurement.height;
    if (left < layoutMeasurement.height * NEAR_END) onNearEnd();
  };
  return (
    <PlaceSheet ref={sheet} renderMap={renderMap} hasSwipeGuide={LatLng.validate(place)} onChange={onSettle}>
      <SheetScrollView
        ref={scroller}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        onTouchStart={onTouchStart}
        onScroll={follow}
      >
        {children}
      </SheetScrollView>
    </PlaceSheet>
  );
});
