import { useEffect } from 'react';
import { View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { Loading } from '@/Components/Loading';
import { ScrollHorizontalCard } from '@/Components/ScrollHorizontalCard';
import type { MAIN_LOCATION_TYPE } from '@/Config/places';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAskingUser } from '@/HOOK/useAskingUser';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { useMergingState } from '@/HOOK/useMergingState';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { LocationActions, LocationSelectors } from '@/State/Location';
import { Colors, Metrics, TEXT_TYPE } from '@/Themes';

import { CardLocationWrapper } from './CardLocationWrapper';

const useStyles = getStylesHook({
  box: { marginTop: 24 },
  title: { marginHorizontal: 12, marginBottom: 8 },
  /** About as high as the cards, so that they push nothing away. */
  loading: {
    position: 'relative',
    _height: Metrics.screenWidth * 0.8,
    backgroundColor: Colors.transparent,
  },
});

type Props = { id: number; type: MAIN_LOCATION_TYPE };

/** Places of the same kind. */
export const SuggestionLocationList = withMemo(({ id, type }: Props) => {
  const { styles } = useStyles();
  const dispatch = useAppDispatch();
  const places = useAppSelector(LocationSelectors.selectTopSuggestionLocation(id, type));
  const [{ isLoading }, setState] = useMergingState({ isLoading: true });
  const userId = useAskingUser();
  useEffect(() => {
    const callback = () => setState({ isLoading: false });
    dispatch(LocationActions.getTopSuggestionLocationRequest({ id, type, callback }));
  }, [dispatch, id, type, userId, setState]);

  if (!places?.length) return isLoading ? <Loading isLoading style={styles.loading} /> : null;
  return (
    <View style={styles.box}>
      <KivText type={TEXT_TYPE.HEADING_3} accessibilityRole="header" style={styles.title}>
        {t('common.may.be.you.care')}
      </KivText>
      <ScrollHorizontalCard
        data={places}
        renderItem={(place) => <CardLocationWrapper id={place.id} type={type} />}
      />
    </View>
  );
});
