import { useState } from 'react';
import { View } from 'react-native';

import { Header } from '@/Components/Header';
import { KivInputSearch } from '@/Components/KivInputSearch';
import { TabPages } from '@/Components/TabPages';
import { TAB_BOOKMARK } from '@/Config/bookmarks';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { SHORT_PAUSE, useSearchText } from '@/Components/KivInputSearch/useSearchText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors } from '@/Themes';

import { LocationBookmark } from './LocationBookmark';
import { PostBookmark } from './PostBookmark';
import { VoucherBookmark } from './VoucherBookmark';

const useStyles = getStylesHook({
  screen: { flex: 1, backgroundColor: Colors.white },
  search: { flex: 1, marginLeft: 8 },
  // The header does not grow with the screen.
  field: { _height: 36 },
});
const SCENES = {
  [TAB_BOOKMARK.LOCATION]: LocationBookmark,
  [TAB_BOOKMARK.POST]: PostBookmark,
  [TAB_BOOKMARK.VOUCHER]: VoucherBookmark,
};

/** All that the user has saved. */
export const ProfileBookmark = withMemo(() => {
  const { styles } = useStyles();
  const [index, setIndex] = useState(0);
  const [searchText, ON_CHANGE_TEXT] = useSearchText(SHORT_PAUSE);
  const routes = [
    { key: TAB_BOOKMARK.LOCATION, title: t('common.locations') },
    { key: TAB_BOOKMARK.POST, title: t('common.posts') },
    { key: TAB_BOOKMARK.VOUCHER, title: t('common.voucher') },
  ];
  return (
    <View style={styles.screen}>
      <Header
        containerRightStyle={styles.search}
        RightComponent={
          <KivInputSearch
            placeholder={t('common.enter.keyword')}
            onChangeText={ON_CHANGE_TEXT}
            containerStyle={styles.field}
          />
        }
      />
      <TabPages
        lazy
        routes={routes}
        index={index}
        onChangeIndex={setIndex}
        renderScene={({ route }) => {
          const Scene = SCENES[route.key];
          return <Scene searchText={searchText} />;
        }}
      />
    </View>
  );
});
