import { ScrollView, View } from 'react-native';

import { Header } from '@/Components/Header';
import { KivText } from '@/Components/KivText';
import { MasonryLayout } from '@/Components/MasonryLayout';
import { TITLE_TOP_LIST } from '@/Config/homeRegion';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME, type ScreenOf } from '@/Navigation/service';
import { HomeMapRegionSelectors } from '@/State/HomeMapRegion';
import { Colors, Metrics, Size, TEXT_TYPE } from '@/Themes';

import { PlaceCard } from '../components/PlaceCard';
import { TopList } from '../components/TopList';

const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  content: { _paddingBottom: Metrics.bottomTabBarHeight + Size.width20 },
  title: { margin: 12 },
  places: { paddingHorizontal: 6 },
}));

type Props = ScreenOf<'HOME_MAP_TOP_DETAIL'>;

/** The places of one of the best lists of a region. */
export const TopDetail = withMemo(({ route: { params } }: Props) => {
  const { adId, type, pageTitle, topId, topTitle } = params;
  const { styles } = useStyles();
  const places = useAppSelector(HomeMapRegionSelectors.selectTopDetailById(topId));
  const others = useAppSelector(HomeMapRegionSelectors.selectAnotherTopData(adId, type, topId));
  return (
    <View style={styles.screen}>
      <Header title={t(pageTitle)} />
      <ScrollView contentContainerStyle={styles.content}>
        <KivText type={TEXT_TYPE.HEADING_3} accessibilityRole="header" style={styles.title}>
          {topTitle}
        </KivText>
        <MasonryLayout data={places} renderItem={(item) => <PlaceCard item={item} />} style={styles.places} />
        <TopList
          title={TITLE_TOP_LIST[type]}
          data={others}
          onPressTop={(id, name) =>
            push(ROUTE_NAME.HOME_MAP_TOP_DETAIL, { ...params, topId: id, topTitle: name })
          }
        />
      </ScrollView>
    </View>
  );
});
