import { View } from 'react-native';

import { Header } from '@/Components/Header';
import { KivImage } from '@/Components/KivImage';
import { KivList } from '@/Components/KivList';
import { KivText } from '@/Components/KivText';
import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { usePages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { CountryRecord } from '@/State/HomeSearch';
import { Colors, Device, Size } from '@/Themes';

import type { Props } from '.';

const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  rows: { _paddingBottom: Device.BOTTOM_BAR_HEIGHT + Size.width30 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12, minHeight: 44, padding: 12 },
  current: { backgroundColor: Colors.concrete, dark: { backgroundColor: Colors.tundora } },
  flag: { width: 28, height: 20, borderRadius: 3, borderWidth: 1, borderColor: Colors.concrete },
  name: { flex: 1 },
}));

/** Lets the user choose a country. */
export const ChooseCountry = withMemo(({ navigation, route, countryList, getCountryList }: Props) => {
  const { styles } = useStyles();
  const { currentAddId, onChooseCountry } = route.params ?? {};
  const pages = usePages({
    rows: countryList,
    hasMore: false,
    ask: ({ callback }) => getCountryList({ callback }),
  });
  const choose = (country: CountryRecord) => {
    if (!navigation.isFocused()) return;
    navigation.goBack();
    onChooseCountry?.(country);
  };
  return (
    <View style={styles.screen}>
      <Header title={t('common.choose.country')} />
      <KivList
        pages={pages}
        extraData={currentAddId}
        renderItem={({ item }) => (
          <ButtonPreventDoubleClick
            ignoreHitSlop
            style={[styles.row, item.adId === currentAddId && styles.current]}
            accessibilityRole="radio"
            aria-checked={item.adId === currentAddId}
            onPress={() => choose(item)}
          >
            <KivImage source={item.flagPicture} pictureBlur={item.flagPictureBlur} style={styles.flag} />
            <KivText style={styles.name}>{item.name}</KivText>
          </ButtonPreventDoubleClick>
        )}
        contentContainerStyle={styles.rows}
      />
    </View>
  );
});
