/*
 * Draws a region's sections as one scrolling page and keeps the chip on the handle in step with
 * it. Each section writes its layout into `places` and each scroll event renews `view`; from the
 * two, findSeen picks the section that the handle is told about through the sheet link. The other
 * way round, a pressed chip calls scrollToCategoryId, which sets `jump` so that the events of that
 * animation don't move the chip about. All three are refs, so scrolling alone doesn't draw the
 * page again.
 */
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View, type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView } from 'react-native';

import { EmptyState } from '@/Components/EmptyState';
import { SheetScrollView } from '@/Components/PlaceSheet';
import { RecordPlace } from '@/Components/RecordPlace';
import { TopListSkeleton } from '@/Components/Skeletons';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useHandlers } from '@/HOOK/useHandlers';
import type { LoadedRecord } from '@/HOOK/useRecord';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Device, Images, Size } from '@/Themes';

import { findSeen, getOffset, type Places } from '../scrollPlaces';
import { CATEGORIES, type REGION_CATEGORY_ID } from '../sections';
import { useSheetLink } from '../sheetLink';
import { useRegionContent } from '../useRegionContent';
import { RegionPart } from './RegionPart';

const useStyles = getStylesHook(() => ({
  content: { _paddingBottom: Device.BOTTOM_BAR_HEIGHT + Size.width30 },
  waiting: { paddingTop: 12, rowGap: 12 },
  picture: { width: 160, height: 160 },
}));

const FIRST_PARTS = 3;
/** Milliseconds without a scroll event after which the page stands still. */
const STILL = 150;
/**
 * How far from its target the page may stop and still count as having arrived.
 */
const NEAR = 4;

/** All that a region offers. */
export const CalloutByRegion = withMemo(({ load }: { load: LoadedRecord }) => {
  const { styles } = useStyles();
  const { adId, handle, callout } = useSheetLink();
  const { region, spaList, categories, isKnown } = useRegionContent(adId);
  const scroller = useRef<ScrollView>(null);
  const places = useRef<Places>({});
  const view = useRef({ y: 0, height: 0, contentHeight: 0 });
  /** While the page moves to a chosen section, those on the way are not meant. */
  const jump = useRef<{ offset: number; timer: ReturnType<typeof setTimeout> }>(undefined);

  // What is not to be seen yet is built once the sheet is up.
  const [count, setCount] = useState(FIRST_PARTS);
  // Two sections are added per frame: 3, 5, 7, 9, 11, 13, and with the 13 entries of CATEGORIES it
  // stops there. Until the region is known the count stays at 3.
  useEffect(() => {
    if (!isKnown || count >= CATEGORIES.length) return;
    const frame = requestAnimationFrame(() => setCount(count + 2));
    return () => cancelAnimationFrame(frame);
  }, [isKnown, count]);
  useEffect(() => () => clearTimeout(jump.current?.timer), []);

  const { scrollToCategoryId, stayJumping, tellSeen, ON_SCROLL } = useHandlers({
    tellSeen() {
      const id = findSeen(places.current, view.current);
      if (id) handle.current?.updateSelectedCategoryId(id);
    },
    stayJumping(offset: number) {
      // Each scroll event during a jump starts the wait again, so `end` runs only after 150 ms
      // without one.
      clearTimeout(jump.current?.timer);
      const end = () => {
        jump.current = undefined;
        // A target beyond the end can't be reached: with an offset of 900, a content of 1130 and a
        // height of 600 the page stops at 530, so `y` is compared with 530. Before the first
        // scroll event contentHeight is 0 and nothing is told.
        const { y, height, contentHeight } = view.current;
        // The reader has gone elsewhere on the way.
        if (contentHeight && Math.abs(y - Math.min(offset, contentHeight - height)) > NEAR) tellSeen();
      };
      jump.current = { offset, timer: setTimeout(end, STILL) };
    },
    scrollToCategoryId(id: REGION_CATEGORY_ID) {
      const place = places.current[id];
      // A section that has not been laid out yet has no place, and the call then changes nothing.
      if (!place) return;
      const y = getOffset(place, view.current.height);
      // Must come before scrollTo: the first event of the animation has to find the jump already
      // set.
      stayJumping(y);
      handle.current?.updateSelectedCategoryId(id);
      scroller.current?.scrollTo({ y, animated: true });
    },
    ON_SCROLL({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      const { height } = layoutMeasurement;
      view.current = { y: contentOffset.y, height, contentHeight: contentSize.height };
      if (jump.current) stayJumping(jump.current.offset);
      else tellSeen();
    },
  });
  // Stands above the early returns, as hooks must run in the same order on each render.
  useImperativeHandle(callout, () => ({ scrollToCategoryId }), [scrollToCategoryId]);

  if (!isKnown)
    return load.isLoading ? (
      <View style={styles.waiting} accessibilityLabel={t('common.loading')} aria-busy>
        <TopListSkeleton />
        <TopListSkeleton />
      </View>
    ) : (
      <RecordPlace load={load} />
    );
  if (categories.length === 0 && !load.isLoading)
    return <EmptyState image={Images.goSorry} imageStyle={styles.picture} text={t('common.no.data')} />;
  return (
    <SheetScrollView
      ref={scroller}
      scrollEventThrottle={16}
      onScroll={ON_SCROLL}
      onLayout={({ nativeEvent }) => (view.current.height = nativeEvent.layout.height)}
      // What comes late above the part that is being read must not push it away.
      maintainVisibleContentPosition={{ minIndexForVisible: 0 }}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    >
      {CATEGORIES.slice(0, count).map(({ id }) => (
        <View key={id} onLayout={({ nativeEvent }) => (places.current[id] = nativeEvent.layout)}>
          <RegionPart {...{ adId, id, region, spaList }} />
        </View>
      ))}
    </SheetScrollView>
  );
});
