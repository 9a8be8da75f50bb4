import { useMemo } from 'react';
import { View } from 'react-native';

import { CardLocation } from '@/Components/CardLocation';
import { EmptyState } from '@/Components/EmptyState';
import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { Header } from '@/Components/Header';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { usePages } from '@/HOOK/usePages';
import { useUserName } from '@/HOOK/useUserName';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { getPlaceKey, type LocationDetailRecord } from '@/State/Location';
import { Colors } from '@/Themes';

import { VisitedMap } from '../components/VisitedMap';
import type { Props } from '.';

const useStyles = getStylesHook({
  screen: { flex: 1, backgroundColor: Colors.white },
  empty: { paddingVertical: 30 },
});

const noCounts = {
  countAll: 0,
  countWhere: 0,
  countDrink: 0,
  countFood: 0,
  countStay: 0,
  countSpa: 0,
  countCountry: 0,
};
const renderCard = (place: LocationDetailRecord, style: object) => (
  <CardLocation item={place} imageAspectRatio={1} containerStyle={style} />
);

/** The places that somebody had been to when they shared their map. */
export const MapShare = withMemo((props: Props) => {
  const { dataApi, dataMap, places, getLocationInShareMap } = props;
  const userName = useUserName(props.userId);
  const { styles } = useStyles();
  const pages = usePages(
    {
      rows: places,
      hasMore: false,
      ask: ({ callback }) => getLocationInShareMap({ input: { ...dataApi }, callback }),
    },
    [dataApi],
  );
  // The post knows where they are: the map need not wait for the rest.
  const pins = useMemo(
    () =>
      (dataMap?.all ?? []).map((place) => ({
        ...place,
        id: getPlaceKey(place).id ?? undefined,
        isVisited: true,
      })),
    [dataMap],
  );
  return (
    <View style={styles.screen}>
      <Header title={userName ? t('common.map.of', { userName }) : t('common.map')} />
      <VisitedMap
        pins={pins}
        counts={dataMap ?? noCounts}
        needGetLocationDetail
        pages={pages}
        renderCard={renderCard}
        ListEmptyComponent={<EmptyState type={EMPTY_STATE_TYPE.DATA_EMPTY} style={styles.empty} />}
      />
    </View>
  );
});
