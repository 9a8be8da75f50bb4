import { View } from 'react-native';

import { EmptyState } from '@/Components/EmptyState';
import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { Header } from '@/Components/Header';
import { KivInputSearch } from '@/Components/KivInputSearch';
import { KivMasonry } from '@/Components/KivMasonry';
import { ListCategory } from '@/Components/ListCategory';
import { TAB_LOCATION_REVIEW } from '@/Config/placeLists';
import { RECENT_SEARCH_TYPE } from '@/Config/recentSearches';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Device, Size } from '@/Themes';

import { useChooseLocationLogic } from './ChooseLocation.logic';
import { ChooseLocationItem } from './components/ChooseLocationItem';

const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  search: { marginHorizontal: 12 },
  grid: { paddingHorizontal: 6, _paddingBottom: Device.BOTTOM_BAR_HEIGHT + Size.width20 },
}));

const TABS = TAB_LOCATION_REVIEW.map(({ id, title, ...tab }) => ({
  id,
  title,
  iconName: 'icon' in tab ? tab.icon : undefined,
}));

/** The first step of a review: which place is it about? */
export const ChooseLocation = withMemo(() => {
  const { styles } = useStyles();
  const { keyword, selectedCategory, pages, handlers, search } = useChooseLocationLogic();
  return (
    <View style={styles.screen}>
      <Header title={t('contribute.choose.location')} />
      <KivInputSearch
        ref={search}
        recentSearchType={RECENT_SEARCH_TYPE.CHOOSE_LOCATION_TO_REVIEW}
        placeholder={t('contribute.location.want.review')}
        onChangeText={handlers.ON_CHANGE_TEXT_SEARCH}
        containerStyle={styles.search}
      />
      <ListCategory data={TABS} selectedId={selectedCategory} onChange={handlers.ON_CHANGE_CATEGORY} />
      <KivMasonry
        key={selectedCategory}
        pages={pages}
        renderItem={({ item }) => (
          <ChooseLocationItem entry={item} onPress={handlers.ON_PRESS_CARD_LOCATION} />
        )}
        onEndReachedThreshold={0.5}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.grid}
        ListEmptyComponent={
          <EmptyState type={keyword ? EMPTY_STATE_TYPE.NOT_FOUND : EMPTY_STATE_TYPE.DATA_EMPTY} />
        }
      />
    </View>
  );
});
