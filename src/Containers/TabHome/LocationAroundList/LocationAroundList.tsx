import { ScrollView, View } from 'react-native';

import { EmptyState } from '@/Components/EmptyState';
import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { Header } from '@/Components/Header';
import { RecordPlace } from '@/Components/RecordPlace';
import { MAIN_LOCATION_TYPE } from '@/Config/places';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { useRecord } from '@/HOOK/useRecord';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { ScreenOf } from '@/Navigation/service';
import { HomeActions, HomeSelectors } from '@/State/Home';
import { Colors, Metrics, Size } from '@/Themes';

import { LocationListByType } from './LocationListByType';

const { WHERE, STAY, FOOD, DRINK, SPA } = MAIN_LOCATION_TYPE;
const KINDS = [WHERE, STAY, FOOD, DRINK, SPA];

const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  content: { flexGrow: 1, _paddingBottom: Metrics.bottomTabBarHeight + Size.width20 },
}));

type Props = ScreenOf<'LOCATION_AROUND_LIST'>;

/** The nearest places of each kind. */
export const LocationAroundList = withMemo(({ route }: Props) => {
  const { coordinates } = route.params;
  const { styles } = useStyles();
  const dispatch = useAppDispatch();
  const totals = useAppSelector(HomeSelectors.selectLocationAroundTotalJson);
  const load = useRecord(`${coordinates.latitude} ${coordinates.longitude}`, (callback) =>
    dispatch(HomeActions.getLocationAroundRequest({ coordinates, callback })),
  );
  const draw = () => {
    // The places in the store may be those around another point.
    if (load.isLoading || load.hasFailed) return <RecordPlace load={load} />;
    if (!KINDS.some((kind) => totals[kind])) return <EmptyState type={EMPTY_STATE_TYPE.NOT_FOUND} />;
    return KINDS.map((kind) => <LocationListByType key={kind} type={kind} coordinates={coordinates} />);
  };
  return (
    <View style={styles.screen}>
      <Header title={t('common.location.around')} />
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        {draw()}
      </ScrollView>
    </View>
  );
});
