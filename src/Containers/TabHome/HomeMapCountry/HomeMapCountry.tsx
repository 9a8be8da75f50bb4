import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { View } from 'react-native';
import Animated, { FadeIn, FadeInDown } from 'react-native-reanimated';

import { CardSimple } from '@/Components/CardSimple';
import { KivMasonry } from '@/Components/KivMasonry';
import { KivText } from '@/Components/KivText';
import { HOME_TYPE_SEARCH } from '@/Config/homeRegion';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { usePages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { ProvinceRecord } from '@/State/HomeSearch';
import { Colors, Metrics, Size, TEXT_TYPE } from '@/Themes';
import { getImageRatio } from '@/Utils/mediaItem';

import type { Props } from '.';
import { SearchBox } from '../components/SearchBox';
import { openRegion } from '../openRegion';

const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  title: { marginHorizontal: 12, marginVertical: 10 },
  grid: { paddingHorizontal: 6, _paddingBottom: Metrics.bottomTabBarHeight + Size.width20 },
  card: { margin: 6 },
}));

/** The provinces of a country. */
export const HomeMapCountry = withMemo((props: Props) => {
  const { selectedCountry, provinces, provinceTotal, getProvinces, setInitDataHomeMap, setTextSearch } =
    props;
  const { styles } = useStyles();
  const country = selectedCountry?.name;
  // Its bar names the country again after a look at one of the regions.
  useFocusEffect(
    useCallback(() => {
      if (country) setTextSearch(country);
    }, [country, setTextSearch]),
  );
  const pages = usePages(
    {
      rows: provinces,
      hasMore: provinces.length < provinceTotal,
      ask: ({ offset, callback }) => getProvinces({ offset, callback }),
    },
    [selectedCountry?.adId],
  );
  const open = (province: ProvinceRecord) => {
    const name = province.name ?? '';
    if (!province.adCode || !province.adId) return;
    setTextSearch(name);
    setInitDataHomeMap({ textSearch: name, typeSearch: HOME_TYPE_SEARCH.REGION });
    openRegion(province);
  };
  return (
    <View style={styles.screen}>
      <SearchBox />
      {!!country && (
        <Animated.View entering={FadeIn}>
          <KivText type={TEXT_TYPE.TITLE_1} accessibilityRole="header" style={styles.title}>
            {t('home.map.location.suggest.in.country', { country })}
          </KivText>
        </Animated.View>
      )}
      <KivMasonry
        pages={pages}
        renderItem={({ item }) => {
          const picture = item.mediaContents?.[0];
          return (
            <CardSimple
              name={item.name}
              picture={picture?.urlOptimize}
              pictureBlur={picture?.urlBlur}
              aspectRatio={getImageRatio(picture)}
              entering={FadeInDown}
              style={styles.card}
              onPress={() => open(item)}
            />
          );
        }}
        contentContainerStyle={styles.grid}
      />
    </View>
  );
});
