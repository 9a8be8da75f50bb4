import { View } from 'react-native';

import { CardGrid } from '@/Components/CardGrid';
import { Header } from '@/Components/Header';
import { KivInputSearch } from '@/Components/KivInputSearch';
import { ReviewPoint } from '@/Components/ReviewPoint';
import { LIST_MORE_HOME_REGION_TYPE } from '@/Config/homeRegion';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { usePages } from '@/HOOK/usePages';
import { SHORT_PAUSE, useSearchText } from '@/Components/KivInputSearch/useSearchText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { ParamsOf, ScreenOf } from '@/Navigation/service';
import { Colors, TEXT_TYPE } from '@/Themes';
import { isNilOrEmpty } from '@/Utils/isNilOrEmpty';

import { CardSimpleWrapper } from '../components/CardSimpleWrapper';
import { openSuggestion } from '../components/regionLinks';
import { REGION_KINDS, selectCard } from '../regionKinds';
import { useUnfilteredAfterwards } from '../useUnfilteredAfterwards';

const useStyles = getStylesHook({
  screen: { flex: 1, backgroundColor: Colors.white },
  field: { marginHorizontal: 12, marginTop: 12 },
});

type ItemProps = ParamsOf<'REGION_SUGGESTION_DETAIL'>;

const ListMoreItem = withMemo(({ id, type, adId }: ItemProps) => {
  const { averagePoint, totalReview } = useAppSelector(selectCard(type, id));
  // Nobody reviews an event.
  const isReviewed = !isNilOrEmpty(averagePoint) && !isNilOrEmpty(totalReview);
  return (
    <CardSimpleWrapper
      id={id}
      typeCard={type}
      cardSimpleProps={{
        aspectRatio: 1,
        titleInImage: isReviewed ? (
          <ReviewPoint
            averagePoint={averagePoint}
            totalReview={totalReview}
            reviewTextType={TEXT_TYPE.TIPS_2}
            textReviewColor={Colors.white}
          />
        ) : undefined,
        onPress: () => openSuggestion({ id, type, adId }),
      }}
    />
  );
});

/** All events, stores or transports of a region; stores can be searched. */
export const ListMore = withMemo(({ route: { params } }: ScreenOf<'HOME_MAP_LIST_MORE'>) => {
  const { adId, type, pageTitle } = params;
  const { styles } = useStyles();
  const dispatch = useAppDispatch();
  const [q, search] = useSearchText(SHORT_PAUSE);
  const { selectList, selectTotal, getList } = REGION_KINDS[type];
  const rows = useAppSelector(selectList(adId));
  const total = useAppSelector(selectTotal(adId));
  const pages = usePages(
    {
      rows,
      hasMore: rows.length < total,
      ask: ({ offset, callback }) => dispatch(getList({ adId, q, offset, callback })),
    },
    [adId, type, q],
  );
  useUnfilteredAfterwards(!!q, () => dispatch(getList({ adId, offset: 0 })));
  return (
    <View style={styles.screen}>
      <Header title={t(pageTitle)} />
      {type === LIST_MORE_HOME_REGION_TYPE.STORE && (
        <KivInputSearch
          placeholder={t('common.enter.keyword')}
          onChangeText={search}
          containerStyle={styles.field}
        />
      )}
      <CardGrid
        pages={pages}
        isSearch={!!q}
        renderCard={({ id }) => <ListMoreItem id={id} type={type} adId={adId} />}
      />
    </View>
  );
});
