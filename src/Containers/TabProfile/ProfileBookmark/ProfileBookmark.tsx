import { useState } from 'react';
import { View } from 'react-native';
import { TabView } from 'react-native-tab-view';

import { Header } from '@/Components/Header';
import { KivInputSearch } from '@/Components/KivInputSearch';
import { TabRow } from '@/Components/TabRow';
import { TAB_BOOKMARK } from '@/Config/bookmarks';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useDebounced } from '@/HOOK/useDebounced';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Metrics, Size } from '@/Themes';

import { LocationBookmark } from './LocationBookmark';
import { PostBookmark } from './PostBookmark';
import { VoucherBookmark } from './VoucherBookmark';

const PAUSE = 300;

const useStyles = getStylesHook({
  screen: { flex: 1, backgroundColor: Colors.white },
  field: { _width: Metrics.screenWidth - Size.width70, height: 38, marginRight: 12 },
});
const initialLayout = { width: Metrics.screenWidth };
const renderNoTabBar = () => null;
const SCENES = {
  [TAB_BOOKMARK.LOCATION]: LocationBookmark,
  [TAB_BOOKMARK.POST]: PostBookmark,
  [TAB_BOOKMARK.VOUCHER]: VoucherBookmark,
};

/** All that the user has saved. */
export const ProfileBookmark = withMemo(() => {
  const { styles } = useStyles();
  const [index, setIndex] = useState(0);
  const [searchText, setSearchText] = useState('');
  const routes = [
    { key: TAB_BOOKMARK.LOCATION, title: t('common.locations') },
    { key: TAB_BOOKMARK.POST, title: t('common.posts') },
    { key: TAB_BOOKMARK.VOUCHER, title: t('common.voucher') },
  ];
  return (
    <View style={styles.screen}>
      <Header
        RightComponent={
          <KivInputSearch
            placeholder={t('common.enter.keyword')}
            onChangeText={useDebounced(setSearchText, PAUSE)}
            containerStyle={styles.field}
            returnKeyType="search"
            autoCorrect={false}
          />
        }
      />
      <TabRow routes={routes} index={index} onPress={setIndex} />
      <TabView
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        initialLayout={initialLayout}
        renderTabBar={renderNoTabBar}
        renderScene={({ route }) => {
          const Scene = SCENES[route.key];
          return <Scene searchText={searchText} />;
        }}
      />
    </View>
  );
});
