/*
 * Draws the map behind the sheet of a place, or what stands in for it. Control falls through three
 * cases in order: a message when the first pin has no valid position, nothing while the page is
 * not focused, else the live map. It holds no state of its own, so the parent decides about focus
 * and about what a drag or a press does.
 */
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
  /** What the page is about, alone. */
  pins: readonly MapPlace[];
  /** Of several open places only the one on top has a live map. */
  isFocused: boolean;
  minBottomSheetHeight: number;
  onPanDrag: () => void;
  /**
   * Serves both a press on the map and one on the modal of a marker.
   */
  onPress: () => void;
};

/** Where a place is, behind its sheet. */
export const PlaceMap = withMemo((props: Props) => {
  const { pins, isFocused, minBottomSheetHeight, onPanDrag, onPress } = props;
  const { styles, dynamicColors } = useStyles();
  // Only the first pin is checked. The check stands before the one for focus, so the message stays
  // on a page that lies under another.
  if (!LatLng.validate(pins[0]))
    return (
      <View style={styles.noMap}>
        <KivIcon name="pin-outline" size={Size.width52} color={dynamicColors.gray} aria-hidden />
        <KivText color={dynamicColors.gray} style={styles.center}>
          {t('location.no.position')}
        </KivText>
      </View>
    );
  // Returning null unmounts the map, so whatever it keeps inside starts anew when the page has the
  // focus again.
  if (!isFocused) return null;
  return (
    <Map
      data={pins}
      minBottomSheetHeight={minBottomSheetHeight}
      onPanDrag={onPanDrag}
      onMapPress={onPress}
      onMarkerModalPress={onPress}
    />
  );
});
