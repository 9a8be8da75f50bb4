import { View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { ScrollHorizontalCard } from '@/Components/ScrollHorizontalCard';
import { LIST_MORE_HOME_REGION_TYPE } from '@/Config/homeRegion';
import type { TRANSPORT_TYPE } from '@/Config/transport';
import { CardSimpleWrapper } from '@/Containers/TabHome/components/CardSimpleWrapper';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { HomeMapRegionSelectors } from '@/State/HomeMapRegion';
import { StoreSelectors } from '@/State/Store';
import { TransportSelectors } from '@/State/Transport';
import { TEXT_TYPE } from '@/Themes';

import { useStyles } from '../RegionSuggestionDetail.styles';

const RATIO = 65 / 48;
const SHOWN = 10;

type Props = {
  currentId: number;
  adId: number;
  type: LIST_MORE_HOME_REGION_TYPE;
  transportType?: TRANSPORT_TYPE;
  onPress: (item: { id: number }) => void;
};

const selectOthers = ({ adId, type, transportType }: Props) => {
  if (type === LIST_MORE_HOME_REGION_TYPE.EVENT) return HomeMapRegionSelectors.selectTopEventFestival(adId);
  if (type === LIST_MORE_HOME_REGION_TYPE.STORE) return StoreSelectors.selectStoreList(adId);
  return TransportSelectors.selectTransportList(adId, transportType);
};

/** Others of the same kind in the region. */
export const SuggestionList = withMemo((props: Props) => {
  const { currentId, type, onPress } = props;
  const { styles } = useStyles();
  const others = useAppSelector(selectOthers(props))
    .filter(({ id }) => id !== currentId)
    .slice(0, SHOWN);
  if (others.length === 0) return null;
  return (
    <View style={styles.block}>
      <KivText type={TEXT_TYPE.HEADING_3} accessibilityRole="header" style={styles.title}>
        {t('common.may.be.you.care')}
      </KivText>
      <ScrollHorizontalCard
        data={others}
        renderItem={({ id }) => (
          <CardSimpleWrapper
            id={id}
            typeCard={type}
            cardSimpleProps={{ aspectRatio: RATIO, onPress: () => onPress({ id }) }}
          />
        )}
      />
    </View>
  );
});
