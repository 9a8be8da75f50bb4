import { View } from 'react-native';

import { CardLocationLandscape } from '@/Components/CardLocationLandscape';
import { Header } from '@/Components/Header';
import { KivList } from '@/Components/KivList';
import { KivText } from '@/Components/KivText';
import { MediaLayout } from '@/Components/MediaLayout';
import { MentionText } from '@/Components/MentionText';
import { RecordPlace } from '@/Components/RecordPlace';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { usePages } from '@/HOOK/usePages';
import { useRecord } from '@/HOOK/useRecord';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { ScreenOf } from '@/Navigation/service';
import { DishStoreActions, DishStoreSelectors } from '@/State/DishStore';
import { Colors, Metrics, Size, TEXT_TYPE } from '@/Themes';

const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  content: { _paddingBottom: Metrics.bottomTabBarHeight + Size.width20 },
  texts: { padding: 12, paddingTop: 24, rowGap: 8 },
  places: { marginTop: 12 },
  line: {
    height: 0.5,
    marginHorizontal: 12,
    backgroundColor: Colors.placeholder,
    dark: { backgroundColor: Colors.tundora },
  },
}));

/** A dish, and where to eat it. */
export const DishDetail = withMemo(({ route }: ScreenOf<'DISH_DETAIL'>) => {
  const { id } = route.params;
  const { styles } = useStyles();
  const dispatch = useAppDispatch();
  const dish = useAppSelector(DishStoreSelectors.selectDishById(id));
  const places = useAppSelector(DishStoreSelectors.selectFoodListByDish(id));
  const total = useAppSelector(DishStoreSelectors.selectFoodListByDishTotal(id));
  const load = useRecord(id, (callback) => dispatch(DishStoreActions.getDishByIdRequest({ id, callback })));
  const pages = usePages(
    {
      rows: places,
      hasMore: places.length < total,
      ask({ offset, isRefresh, callback }) {
        if (isRefresh) load.ON_RETRY();
        dispatch(DishStoreActions.getFoodListByDishRequest({ dishId: id, offset, callback }));
      },
    },
    [id],
  );
  return (
    <View style={styles.screen}>
      <Header title={t('home.dish.detail')} />
      {dish.id && !load.isGone ? (
        <KivList
          pages={pages}
          renderItem={({ item }) => <CardLocationLandscape item={item} />}
          ItemSeparatorComponent={() => <View style={styles.line} />}
          ListHeaderComponent={
            <>
              <MediaLayout mediaList={dish.medias ?? []} />
              <View style={styles.texts}>
                <KivText type={TEXT_TYPE.HEADING_3} accessibilityRole="header">
                  {dish.name}
                </KivText>
                {!!dish.description && <MentionText content={dish.description} numberOfLines={5} />}
                {places.length > 0 && (
                  <KivText type={TEXT_TYPE.HEADING_3} accessibilityRole="header" style={styles.places}>
                    {t('dish.detail.enjoy.at')}
                  </KivText>
                )}
              </View>
            </>
          }
          ListEmptyComponent={null}
          contentContainerStyle={styles.content}
        />
      ) : (
        <RecordPlace load={load} />
      )}
    </View>
  );
});
