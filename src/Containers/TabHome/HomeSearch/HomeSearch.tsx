import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { EmptyState } from '@/Components/EmptyState';
import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { KivList } from '@/Components/KivList';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Metrics } from '@/Themes';

import type { Props } from '.';
import { EditingSearchBox } from '../components/SearchBox/EditingSearchBox';
import { HitText } from '../components/SearchBox/HitText';
import { useHomeSearchLogic } from './HomeSearch.logic';

const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  rows: { paddingHorizontal: 12, _paddingBottom: Metrics.bottomTabBarHeight },
  row: { borderBottomWidth: 1, borderColor: Colors.black005 },
}));

/** Finds a place, a region or all of a country by a word. */
export const HomeSearch = withMemo((props: Props) => {
  const { styles } = useStyles();
  const { q, pages, handlers } = useHomeSearchLogic(props);
  return (
    <View style={styles.screen}>
      <EditingSearchBox
        onChangeText={handlers.ON_CHANGE_TEXT_SEARCH}
        onPressRecentSearch={handlers.ON_PRESS_RECENT_SEARCH_ITEM}
      />
      <KivList
        pages={pages}
        onRefresh={undefined}
        bounces
        ListHeaderComponent={
          <ButtonPreventDoubleClick ignoreHitSlop style={styles.row} onPress={handlers.ON_SELECT_COUNTRY}>
            <HitText name={props.selectedCountry?.name ?? t('common.all')} />
          </ButtonPreventDoubleClick>
        }
        renderItem={({ item }) => (
          <ButtonPreventDoubleClick
            ignoreHitSlop
            style={styles.row}
            onPress={() => handlers.ON_SELECT_LOCATION(item)}
          >
            <HitText hit={item} />
          </ButtonPreventDoubleClick>
        )}
        ListEmptyComponent={q ? <EmptyState type={EMPTY_STATE_TYPE.NOT_FOUND} /> : <View />}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={styles.rows}
      />
    </View>
  );
});
