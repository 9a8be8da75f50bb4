import { View } from 'react-native';

import { EmptyState } from '@/Components/EmptyState';
import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { Header } from '@/Components/Header';
import { KivButton } from '@/Components/KivButton';
import { KivInputSearch } from '@/Components/KivInputSearch';
import { KivMasonry } from '@/Components/KivMasonry';
import { RECENT_SEARCH_TYPE } from '@/Config/recentSearches';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, RequireLoginService, ROUTE_NAME, type ScreenOf } from '@/Navigation/service';
import { Colors, Metrics, Size } from '@/Themes';

import { GoodsItem } from './GoodsItem';
import { useGoodsListMoreLogic } from './GoodsListMore.logic';

const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  // Former searches lie over the goods.
  field: { marginHorizontal: 12, marginVertical: 12, zIndex: 1 },
  add: { marginHorizontal: 6, marginBottom: 6 },
  item: { margin: 6 },
  content: { flexGrow: 1, paddingHorizontal: 6, _paddingBottom: Metrics.bottomTabBarHeight + Size.width20 },
}));

const add = RequireLoginService.lead(() => push(ROUTE_NAME.CONTRIBUTE_CREATE_GOODS));

/** What things cost in a region. */
export const GoodsListMore = withMemo(({ route }: ScreenOf<'HOME_MAP_GOODS_LIST_MORE'>) => {
  const { styles } = useStyles();
  const { pages, field, handlers, renderModals } = useGoodsListMoreLogic(route.params.adId);
  return (
    <View style={styles.screen}>
      <Header title={t('home.price.of.item')} />
      <KivInputSearch
        ref={field}
        placeholder={t('common.enter.key')}
        recentSearchType={RECENT_SEARCH_TYPE.SEARCH_REGION_GOODS}
        onChangeText={handlers.ON_CHANGE_TEXT}
        containerStyle={styles.field}
      />
      <KivMasonry
        pages={pages}
        renderItem={({ item }) => (
          <View style={styles.item}>
            <GoodsItem {...item} onOption={handlers.ON_OPTION} />
          </View>
        )}
        ListHeaderComponent={
          <KivButton type={BUTTON_TYPE.OUTLINE} icon="plus" style={styles.add} onPress={() => void add()}>
            {t('contribute.add.item')}
          </KivButton>
        }
        ListEmptyComponent={<EmptyState type={EMPTY_STATE_TYPE.NOT_FOUND} />}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={styles.content}
      />
      {renderModals()}
    </View>
  );
});
