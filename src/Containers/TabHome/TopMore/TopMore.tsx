import { View } from 'react-native';

import { CardGrid } from '@/Components/CardGrid';
import { Header } from '@/Components/Header';
import { KivText } from '@/Components/KivText';
import { Row } from '@/Components/Row';
import { TITLE_ANOTHER_LIST, TITLE_TOP_LIST } from '@/Config/homeRegion';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { usePages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME, type ScreenOf } from '@/Navigation/service';
import { HomeMapRegionActions, HomeMapRegionSelectors } from '@/State/HomeMapRegion';
import { Colors, TEXT_TYPE } from '@/Themes';

import { PlaceCard } from '../components/PlaceCard';
import { TopList } from '../components/TopList';
import { usePlaceChoice } from '../components/usePlaceChoice';
import { useUnfilteredAfterwards } from '../useUnfilteredAfterwards';

const useStyles = getStylesHook({
  screen: { flex: 1, backgroundColor: Colors.white },
  others: { paddingHorizontal: 12, marginTop: 8, marginBottom: 12 },
  title: { flex: 1 },
});

type Props = ScreenOf<'HOME_MAP_TOP_MORE'>;

/** The best lists of one kind of places in a region, and all its other places of that kind. */
export const TopMore = withMemo(({ route: { params } }: Props) => {
  const { adId, type, pageTitle } = params;
  const { styles } = useStyles();
  const dispatch = useAppDispatch();
  const top = useAppSelector(HomeMapRegionSelectors.selectTopDataByLocationType(adId, type));
  const places = useAppSelector(HomeMapRegionSelectors.selectSuggestionLocation(adId, type));
  const count = useAppSelector(HomeMapRegionSelectors.selectSuggestionLocationCount(adId, type));
  const { choice, renderButtons, renderModals } = usePlaceChoice();
  const pages = usePages(
    {
      rows: places,
      hasMore: places.length < count,
      ask({ offset, isRefresh: refreshing, callback }) {
        const about = { adId, locationType: type, offset, refreshing, callback };
        dispatch(HomeMapRegionActions.getSuggestionLocationsRequest({ ...about, ...choice }));
      },
    },
    [adId, type, choice],
  );
  useUnfilteredAfterwards(!!choice.filter || !!choice.order, () =>
    dispatch(HomeMapRegionActions.getSuggestionLocationsRequest({ adId, locationType: type, offset: 0 })),
  );
  return (
    <View style={styles.screen}>
      <Header title={t(pageTitle)} />
      <CardGrid
        pages={pages}
        isSearch
        topGap={0}
        renderCard={(item) => <PlaceCard item={item} imageAspectRatio={1} />}
        ListHeaderComponent={
          <>
            <TopList
              title={TITLE_TOP_LIST[type]}
              data={top.topList}
              description={top.topListDescription}
              onPressTop={(topId, topTitle) =>
                push(ROUTE_NAME.HOME_MAP_TOP_DETAIL, { ...params, topId, topTitle })
              }
            />
            <Row style={styles.others}>
              <KivText type={TEXT_TYPE.HEADING_4} accessibilityRole="header" style={styles.title}>
                {t(TITLE_ANOTHER_LIST[type])}
              </KivText>
              {renderButtons()}
            </Row>
          </>
        }
      />
      {renderModals()}
    </View>
  );
});
