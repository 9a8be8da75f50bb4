import { useCallback, useMemo } from 'react';
import { ScrollView, View } from 'react-native';

import { Header } from '@/Components/Header';
import { PlaceSheet } from '@/Components/lazyOnes';
import { PlaceMap } from '@/Components/PlaceMap';
import { SheetScrollView } from '@/Components/PlaceSheet';
import { RecordPlace } from '@/Components/RecordPlace';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { LatLng } from '@/Utils/coordinates';

import type { Props } from '.';
import { REGION_KINDS } from '../regionKinds';
import { Content } from './components/Content';
import { useRegionSuggestionDetailLogic } from './RegionSuggestionDetail.logic';
import { useStyles } from './RegionSuggestionDetail.styles';

/** All about an event, a store or a transport of a region; the latter two over a map. */
export const RegionSuggestionDetail = withMemo((props: Props) => {
  const { type, data } = props;
  const { styles } = useStyles();
  const logic = useRegionSuggestionDetailLogic(props);
  const { load, canReview, isFocused, handlers, refs } = logic;

  const pins = useMemo(() => [data], [data]);
  const renderMap = useCallback(
    (minBottomSheetHeight: number) => (
      <PlaceMap
        pins={pins}
        isFocused={isFocused}
        minBottomSheetHeight={minBottomSheetHeight}
        onPanDrag={handlers.ON_PAN_DRAG}
        onPress={handlers.ON_MAP_PRESS}
      />
    ),
    [pins, isFocused, handlers],
  );

  const draw = () => {
    if (!data.id || load.isGone)
      return (
        <View style={styles.place}>
          <RecordPlace load={load} />
        </View>
      );
    const list = { contentContainerStyle: styles.content, keyboardShouldPersistTaps: 'handled' } as const;
    const content = <Content {...props} {...logic} />;
    if (!canReview)
      return (
        <ScrollView ref={refs.scroller} {...list}>
          {content}
        </ScrollView>
      );
    return (
      <PlaceSheet ref={refs.sheet} renderMap={renderMap} hasSwipeGuide={LatLng.validate(data)}>
        <SheetScrollView ref={refs.scroller} {...list} onScroll={handlers.ON_SCROLL}>
          {content}
        </SheetScrollView>
      </PlaceSheet>
    );
  };
  return (
    <View style={styles.screen}>
      <Header title={t(REGION_KINDS[type].title)} />
      {draw()}
    </View>
  );
});
