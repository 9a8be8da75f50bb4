import { useState } from 'react';
import { View } from 'react-native';

import { HeadedCardGrid } from '@/Components/CardGrid/HeadedCardGrid';
import { Header } from '@/Components/Header';
import { KivInputSearch } from '@/Components/KivInputSearch';
import { LIST_MORE_HOME_REGION_TYPE } from '@/Config/homeRegion';
import { TRANSPORT_TYPE } from '@/Config/transport';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { usePages } from '@/HOOK/usePages';
import { SHORT_PAUSE, useSearchText } from '@/Components/KivInputSearch/useSearchText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { ScreenOf } from '@/Navigation/service';
import { HomeMapRegionSelectors } from '@/State/HomeMapRegion';
import { HomeSearchSelectors } from '@/State/HomeSearch';
import { TransportActions, TransportSelectors } from '@/State/Transport';
import { Colors, Size } from '@/Themes';

import { PricePictureCard } from '../components/PricePictureCard';
import { openSuggestion } from '../components/regionLinks';
import { TransportTypes } from '../components/TransportTypes';
import { useUnfilteredAfterwards } from '../useUnfilteredAfterwards';

const HEAD_HEIGHT = Size.width150;

const useStyles = getStylesHook({ screen: { flex: 1, backgroundColor: Colors.white } });

type ItemProps = { id: number; adId: number; indexAnimation?: number };

const TransportItem = withMemo(({ id, adId, indexAnimation }: ItemProps) => (
  <PricePictureCard
    item={useAppSelector(TransportSelectors.selectTransport(id))}
    indexAnimation={indexAnimation}
    onPress={() => openSuggestion({ id, adId, type: LIST_MORE_HOME_REGION_TYPE.TRANSPORT })}
  />
));

type Props = ScreenOf<'HOME_MAP_TRANSPORT_LIST'>;

/** The ways to a region, and around in it. */
export const TransportList = withMemo(({ route }: Props) => {
  const { adId, selectedTransportType = TRANSPORT_TYPE.SUBURB_AREA } = route.params;
  const { styles } = useStyles();
  const dispatch = useAppDispatch();
  const [type, setType] = useState(selectedTransportType);
  const [q, search] = useSearchText(SHORT_PAUSE);
  const rows = useAppSelector(TransportSelectors.selectTransportList(adId, type));
  const total = useAppSelector(TransportSelectors.selectTransportTotal(adId, type));
  const searched = useAppSelector(HomeSearchSelectors.selectTextSearch);
  const { provinceName = searched } = useAppSelector(HomeMapRegionSelectors.selectRegionData(adId));
  const pages = usePages(
    {
      rows,
      hasMore: rows.length < total,
      ask: ({ offset, callback }) =>
        dispatch(TransportActions.getTransportListRequest({ adId, type, q, offset, callback })),
    },
    [adId, type, q],
  );
  useUnfilteredAfterwards(!!q, () =>
    dispatch(TransportActions.getTransportListRequest({ adId, type, offset: 0 })),
  );
  return (
    <View style={styles.screen}>
      <Header title={t('home.search.by.region.transport.bottom.sheet')} />
      <HeadedCardGrid
        head={
          <>
            <TransportTypes
              areaName={provinceName ?? undefined}
              transportType={type}
              onSelectTransportType={setType}
            />
            <KivInputSearch placeholder={t('common.enter.keyword')} onChangeText={search} />
          </>
        }
        headHeight={HEAD_HEIGHT}
        pages={pages}
        isSearch={!!q}
        renderCard={(item) => <TransportItem {...item} adId={adId} />}
      />
    </View>
  );
});
