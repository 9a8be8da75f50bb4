import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

import { RecordGone } from '@/Components/RecordGone';
import { Map, PlaceSheet } from '@/Components/lazyOnes';
import type { PlaceSheetRef } from '@/Components/PlaceSheet';
import { SearchBox } from '@/Containers/TabHome/components/SearchBox';
import { getSearchBoxHeight } from '@/Containers/TabHome/components/SearchBox/styles';
import { useHandlers } from '@/HOOK/useHandlers';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { Point } from '@/Utils/coordinates';
import { toId } from '@/Utils/toId';

import type { RegionParams } from '../openRegion';
import type { Props } from '.';
import { CalloutByRegion } from './components/CalloutByRegion';
import { CategoryHandle } from './components/CategoryHandle';
import { FilterGroup, FILTERS_HEIGHT } from './components/FilterGroup';
import { useStyles } from './HomeMapRegion.styles';
import { LOCATION_MAP_FILTER } from './mapFilter';
import { createSheetLink, SheetLinkContext } from './sheetLink';
import { useMapPlaces } from './useMapPlaces';
import { useRegionLoad } from './useRegionLoad';

type PageProps = { props: Props; params: RegionParams };

/** A map of the region's places under a page with all that it offers. */
const RegionPage = withMemo(({ props, params }: PageProps) => {
  const { adId, initRegion } = params;
  const { styles } = useStyles();
  const load = useRegionLoad(props, params);
  const { getMapLocations, getTopLocations } = props;
  const places = useMapPlaces({ adId, initRegion, getMapLocations, getTopLocations });
  const { selectedMapType, selectedFilter, filtering, pins, handlers } = places;
  const showTop = selectedFilter === LOCATION_MAP_FILTER.TOP;
  const [link] = useState(() => createSheetLink(adId));
  const sheet = useRef<PlaceSheetRef>(null);
  const isRaised = useRef(true);

  const animatedIndex = useSharedValue(0);
  const bandStyle = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.get(), [0.9, 1], [0, 1], 'clamp'),
  }));
  // Behind the raised sheet nobody should find them, screen readers included.
  const filtersStyle = useAnimatedStyle(() => ({ display: animatedIndex.get() > 0.99 ? 'none' : 'flex' }));
  const { ON_MAP_PRESS, ON_SETTLE } = useHandlers({
    ON_MAP_PRESS(_point: Point, hadCard: boolean) {
      if (isRaised.current || hadCard) sheet.current?.lower();
      else sheet.current?.raise();
    },
    ON_SETTLE: (isUp: boolean) => void (isRaised.current = isUp),
  });
  const renderMap = useCallback(
    (minBottomSheetHeight: number) => (
      <Map
        data={pins}
        initialRegion={initRegion}
        // The best places lie anywhere in the region.
        viewKey={showTop ? selectedMapType : ''}
        disableAutoFitToCoordinates={!!initRegion && !showTop}
        needGetLocationDetail
        isShowBookmarked
        coveredTop={getSearchBoxHeight() + FILTERS_HEIGHT}
        minBottomSheetHeight={minBottomSheetHeight}
        onMapPress={ON_MAP_PRESS}
        onRegionChangeComplete={handlers.ON_REGION_CHANGE_COMPLETE}
      />
    ),
    [pins, initRegion, showTop, selectedMapType, handlers, ON_MAP_PRESS],
  );
  return (
    <SheetLinkContext value={link}>
      <PlaceSheet
        ref={sheet}
        renderMap={renderMap}
        topGap={getSearchBoxHeight()}
        isFlush
        animatedIndex={animatedIndex}
        HandleComponent={CategoryHandle}
        onChange={ON_SETTLE}
        overlay={
          <>
            <Animated.View style={[styles.filters, filtersStyle]} pointerEvents="box-none">
              <FilterGroup
                selectedMapType={selectedMapType}
                onChangeMapType={handlers.ON_CHANGE_MAP_TYPE}
                selectedFilter={selectedFilter}
                onChangFilter={handlers.ON_CHANGE_FILTER}
                filtering={filtering}
              />
            </Animated.View>
            <Animated.View style={[styles.band, bandStyle]} pointerEvents="none" />
          </>
        }
      >
        <CalloutByRegion load={load} />
      </PlaceSheet>
    </SheetLinkContext>
  );
});

/** One region: where it is, and what there is to see, eat and do. */
export const HomeMapRegion = withMemo((props: Props) => {
  const { setTextSearch, route } = props;
  const { provinceName, initRegion } = route.params;
  // It may come from a link.
  const adId = toId(route.params.adId);
  const { styles } = useStyles();
  // Whatever has been searched for meanwhile, its bar names this region.
  useFocusEffect(
    useCallback(() => {
      if (provinceName) setTextSearch(provinceName);
    }, [provinceName, setTextSearch]),
  );
  return (
    <View style={styles.screen}>
      {adId ? <RegionPage props={props} params={{ adId, provinceName, initRegion }} /> : <RecordGone />}
      <View style={styles.search} pointerEvents="box-none">
        <SearchBox />
      </View>
    </View>
  );
});
