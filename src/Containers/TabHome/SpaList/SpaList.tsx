import { View } from 'react-native';

import { HeadedCardGrid } from '@/Components/CardGrid/HeadedCardGrid';
import { Header } from '@/Components/Header';
import { KivInputSearch } from '@/Components/KivInputSearch';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { usePages } from '@/HOOK/usePages';
import { SHORT_PAUSE, useSearchText } from '@/Components/KivInputSearch/useSearchText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { ScreenOf } from '@/Navigation/service';
import { SpaActions, SpaSelectors } from '@/State/Spa';
import { Colors, Size } from '@/Themes';

import { SpaItem } from '../components/SpaItem';
import { usePlaceChoice } from '../components/usePlaceChoice';
import { useUnfilteredAfterwards } from '../useUnfilteredAfterwards';

const HEAD_HEIGHT = Size.width68;

const useStyles = getStylesHook({
  screen: { flex: 1, backgroundColor: Colors.white },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  field: { flex: 1 },
});

/** All places of a region where one can be massaged. */
export const SpaList = withMemo(({ route }: ScreenOf<'HOME_MAP_SPA_LIST_MORE'>) => {
  const { adId } = route.params;
  const { styles } = useStyles();
  const dispatch = useAppDispatch();
  const [keyword, search] = useSearchText(SHORT_PAUSE);
  const { choice, renderButtons, renderModals } = usePlaceChoice();
  const rows = useAppSelector(SpaSelectors.selectSpaList(adId));
  const total = useAppSelector(SpaSelectors.selectSpaTotal(adId));
  const pages = usePages(
    {
      rows,
      hasMore: rows.length < total,
      ask: ({ offset, callback }) =>
        dispatch(SpaActions.getSpaListRequest({ adId, keyword, ...choice, offset, callback })),
    },
    [adId, keyword, choice],
  );
  const isChosen = !!keyword || !!choice.filter || !!choice.order;
  useUnfilteredAfterwards(isChosen, () => dispatch(SpaActions.getSpaListRequest({ adId, offset: 0 })));
  return (
    <View style={styles.screen}>
      <Header title={t('common.spa.massage')} />
      <HeadedCardGrid
        head={
          <View style={styles.head}>
            <KivInputSearch
              placeholder={t('common.enter.keyword')}
              onChangeText={search}
              containerStyle={styles.field}
            />
            {renderButtons()}
          </View>
        }
        headHeight={HEAD_HEIGHT}
        pages={pages}
        isSearch={isChosen}
        renderCard={(item) => <SpaItem data={item} />}
      />
      {renderModals()}
    </View>
  );
});
