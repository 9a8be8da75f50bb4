/*
 * Shows the address of the chosen point in a panel at the top of the map, or a loading sign while
 * it is being looked up.
 */
import { View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { Loading } from '@/Components/Loading';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { getFinalAddress } from '@/State/Location';
import { TEXT_TYPE } from '@/Themes';
import { LatLng } from '@/Utils/coordinates';

import type { SelectLocationOnMapParams } from '..';
import { useStyles } from '../SelectLocationOnMap.styles';

type Props = { point: NonNullable<SelectLocationOnMapParams['location']>; isFinding: boolean };

/** The address of the point under the pin; nothing before there is one. */
export const PointAddress = withMemo(({ point, isFinding }: Props) => {
  const { styles } = useStyles();
  // The text the user typed stands in when no address can be built from the point.
  const address = getFinalAddress(point) || point.userInput;
  // A valid point without any address still gets the panel, with an empty line; an empty object
  // gets none.
  if (!isFinding && !address && !LatLng.validate(point)) return null;
  // The old address is blanked during a lookup, as it belongs to the former point.
  return (
    <View style={styles.address}>
      <KivText type={TEXT_TYPE.TITLE_1}>{t('common.address')}</KivText>
      <View style={styles.addressLine}>
        <KivText aria-live="polite">{isFinding ? '' : address}</KivText>
        <Loading isLoading={isFinding} style={styles.finding} />
      </View>
    </View>
  );
});
