import { useCallback, useMemo, useState, type ReactElement } from 'react';
import { View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { Map, PlaceSheet } from '@/Components/lazyOnes';
import { ListCategory } from '@/Components/ListCategory';
import { Loading } from '@/Components/Loading';
import type { MapPlace } from '@/Components/Map';
import { PagesFailure } from '@/Components/PagedList/PagesFailure';
import { MY_MAP_TAB } from '@/Config/placeLists';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, TEXT_TYPE } from '@/Themes';
import { isPlural } from '@/Utils/textFormat';

import { CHIPS_HEIGHT, COUNTRIES_HEIGHT, useStyles } from './styles';
import { getTabs, selectTab, type VisitCounts } from './tabs';
import { VisitedList, type VisitedListProps } from './VisitedList';

type Props<Place extends object> = VisitedListProps<Place> & {
  /** All places, as they stand on the map. */
  pins: readonly MapPlace[];
  counts: VisitCounts;
  /** For pins that know little more than where they stand. */
  needGetLocationDetail?: boolean;
  /** Says on the map why it is empty: the sheet, whose list tells it too, is still lowered. */
  emptyNote?: ReactElement;
};

/** Where somebody has been: on a map, in a list over it, and in numbers. */
export const VisitedMap = withMemo(<Place extends object>(props: Props<Place>) => {
  const { pins, counts, needGetLocationDetail, emptyNote, pages, renderCard, ListEmptyComponent } = props;
  const { styles } = useStyles();
  const [tab, setTab] = useState<MY_MAP_TAB>(MY_MAP_TAB.ALL);
  const isUnknown = pins.length === 0 && (pages.isLoading || pages.hasFailed);
  /** It opens around the user then. */
  const isEmpty = pins.length === 0 && !isUnknown;
  const shownPins = useMemo(() => selectTab(pins, tab), [pins, tab]);
  const renderMap = useCallback(
    (minBottomSheetHeight: number) => (
      <Map
        data={shownPins}
        isShowVisited
        disableAutoFitToCoordinates={isEmpty}
        needGetLocationDetail={needGetLocationDetail}
        coveredTop={CHIPS_HEIGHT + COUNTRIES_HEIGHT}
        minBottomSheetHeight={minBottomSheetHeight}
      />
    ),
    [shownPins, isEmpty, needGetLocationDetail],
  );
  return (
    <PlaceSheet
      renderMap={renderMap}
      isLoweredAtFirst
      topGap={CHIPS_HEIGHT}
      overlay={
        <>
          {!isUnknown && (
            <>
              <ListCategory data={getTabs(counts)} selectedId={tab} onChange={setTab} />
              <View style={styles.countries} pointerEvents="none">
                <KivText type={TEXT_TYPE.BUTTON_2} color={Colors.white}>
                  {isPlural(counts.countCountry, t('common.country'), t('common.countries'))}
                </KivText>
              </View>
            </>
          )}
          {isEmpty && !!emptyNote && <View style={styles.emptyNote}>{emptyNote}</View>}
          <Loading isLoading={isUnknown && pages.isLoading} style={styles.loading} />
          {/* The list tells it too, but the sheet with it is still lowered. */}
          {isUnknown && pages.hasFailed && (
            <View style={styles.failure}>
              <PagesFailure isOffline={pages.isOffline} onRetry={pages.ON_RETRY} />
            </View>
          )}
        </>
      }
    >
      <VisitedList tab={tab} pages={pages} renderCard={renderCard} ListEmptyComponent={ListEmptyComponent} />
    </PlaceSheet>
  );
});
