import { useState } from 'react';
import { View } from 'react-native';

import { CardGrid } from '@/Components/CardGrid';
import { FilterTool } from '@/Components/FilterTool';
import { Header } from '@/Components/Header';
import { KivText } from '@/Components/KivText';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { usePages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { ScreenOf } from '@/Navigation/service';
import { HomeActions, HomeSelectors } from '@/State/Home';
import type { PlaceSearchChoice } from '@/State/placeSearch';
import { Colors, TEXT_TYPE } from '@/Themes';

import { PlaceCard } from '../components/PlaceCard';
import { useUnfilteredAfterwards } from '../useUnfilteredAfterwards';

const NEAREST_FIRST: PlaceSearchChoice = { order: { filterBy: 'distanceSortType', value: 'ASC' } };

const useStyles = getStylesHook({
  screen: { flex: 1, backgroundColor: Colors.white },
  tool: { paddingVertical: 8 },
  count: { marginHorizontal: 12, marginBottom: 8 },
});

type Props = ScreenOf<'LOCATION_AROUND_BY_TYPE_LIST'>;

/** All places of one kind around a point. */
export const LocationAroundByTypeList = withMemo(({ route }: Props) => {
  const { coordinates, locationType } = route.params;
  const { styles } = useStyles();
  const dispatch = useAppDispatch();
  const [choice, setChoice] = useState(NEAREST_FIRST);
  const rows = useAppSelector(HomeSelectors.selectLocationAroundList(locationType));
  const total = useAppSelector(HomeSelectors.selectLocationAroundTotal(locationType));
  const about = { coordinates, locationType };
  const request = HomeActions.getLocationAroundByTypeRequest;
  const pages = usePages(
    {
      rows,
      hasMore: rows.length < total,
      ask: (page) => dispatch(request({ ...about, ...choice, ...page })),
    },
    [locationType, coordinates, choice],
  );
  // Before an answer, and after a failure, the number would be that of another search.
  const isCounted = pages.rows.length > 0 || !(pages.isLoading || pages.hasFailed);
  useUnfilteredAfterwards(choice !== NEAREST_FIRST, () =>
    dispatch(request({ ...about, ...NEAREST_FIRST, offset: 0 })),
  );
  return (
    <View style={styles.screen}>
      <Header title={t('common.location.around')} />
      <FilterTool
        containerStyle={styles.tool}
        onChangeOrder={(order) => setChoice((former) => ({ ...former, order }))}
        onChangeFilter={(filter) => setChoice((former) => ({ ...former, filter }))}
      />
      {isCounted && (
        <KivText type={TEXT_TYPE.BUTTON_1} style={styles.count}>
          {t('common.find.number.location', { number: total })}
        </KivText>
      )}
      <CardGrid
        pages={pages}
        isSearch
        topGap={0}
        renderCard={(item, index) => <PlaceCard item={item} index={index} />}
      />
    </View>
  );
});
