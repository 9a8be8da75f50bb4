import { useIsFocused } from '@react-navigation/native';
import { useMemo } from 'react';
import { View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { Map } from '@/Components/lazyOnes';
import type { MapPlace } from '@/Components/Map';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Size, Styles } from '@/Themes';
import { LatLng } from '@/Utils/coordinates';

const useStyles = getStylesHook({
  noMap: { flex: 1, ...Styles.contentCenter, rowGap: 12, padding: 30 },
  center: { textAlign: 'center' },
});

type Props = {
  place: MapPlace;
  /** How often the user has asked to see where the place is. */
  timesAsked: number;
  minBottomSheetHeight: number;
  onPanDrag: () => void;
  onPress: () => void;
};

/** Where the place is, behind the sheet with its page. */
export const PlaceMap = withMemo((props: Props) => {
  const { place, timesAsked, minBottomSheetHeight, onPanDrag, onPress } = props;
  const { styles, dynamicColors } = useStyles();
  const pins = useMemo(() => [place], [place]);
  // Of several open places only the one on top has a live map.
  const isFocused = useIsFocused();
  if (!LatLng.validate(place))
    return (
      <View style={styles.noMap}>
        <KivIcon name="pin-outline" size={Size.width52} color={dynamicColors.gray} aria-hidden />
        <KivText color={dynamicColors.gray} style={styles.center}>
          {t('location.no.position')}
        </KivText>
      </View>
    );
  if (!isFocused) return null;
  return (
    <Map
      data={pins}
      viewKey={timesAsked}
      minBottomSheetHeight={minBottomSheetHeight}
      onPanDrag={onPanDrag}
      onMapPress={onPress}
      onMarkerModalPress={onPress}
    />
  );
});
