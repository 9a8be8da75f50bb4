/*
 * Draws a place from the store as a row, and keeps in `useStoredCard` what it shares with the tall
 * card. The caller names the place by its ids; the hook looks up the record, so a change in the
 * store redraws the card. It hands back the record, the entering animation and the press handler,
 * and the component only lays them out.
 */
import { useState } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { FadeInDown } from 'react-native-reanimated';

import type { PlaceRecord } from '@/Components/CardLocation/types';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { ReviewPoint } from '@/Components/ReviewPoint';
import { TouchableScale } from '@/Components/TouchableScale';
import { useAppSelector } from '@/HOOK/useAppStore';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { getPlaceKey, type PlaceIds } from '@/State/Location';
import { LocationStoreSelectors } from '@/State/LocationStore';
import { Colors, Styles, TEXT_TYPE } from '@/Themes';
import { getEnteringDelay } from '@/Utils/enteringDelay';

export type StoredCardProps = {
  /** Names a place that the store holds. */
  item: PlaceIds & { indexAnimation?: number };
  /** Takes the place of opening the place. */
  onPress?: (location: PlaceRecord) => void;
  /** Called before the press does anything else. */
  callbackPress?: (location: PlaceRecord) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * The texts take the width that the picture leaves, so a long name is cut to its one line instead
 * of widening the row.
 */
const useStyles = getStylesHook({
  row: { flexDirection: 'row', padding: 12, columnGap: 12, backgroundColor: Colors.white },
  picture: { ...Styles.square(76), borderRadius: 12 },
  texts: { flex: 1, justifyContent: 'space-between' },
  name: { lineHeight: 24 },
  address: { color: Colors.gray },
});

/** What both cards of stored places have in common. */
export const useStoredCard = ({ item, onPress, callbackPress }: StoredCardProps) => {
  // The fields of the result are read without a check, so the selector has to give an object.
  const location = useAppSelector(LocationStoreSelectors.selectLocationFromStore(item));
  // Built in the state initialiser, once for each mounted card: a later change of `indexAnimation`
  // neither replaces the animation nor alters its delay.
  const [entering] = useState(() => FadeInDown.delay(getEnteringDelay(item.indexAnimation)));
  const open = () => {
    callbackPress?.(location);
    // The name of the id and its value form the only field that the detail screen gets: `keyId`
    // 'whereId' with `id` 4 gives `{ data: { whereId: 4 } }`. An `onPress` of the caller gets the
    // whole record instead.
    const { id, keyId } = getPlaceKey(item);
    if (onPress) onPress(location);
    else push(ROUTE_NAME.LOCATION_DETAIL, { data: { [keyId]: id } });
  };
  return { location, entering, open };
};

/** A place as a row over the whole width. */
export const CardLocationLandscape = withMemo((props: StoredCardProps) => {
  const { styles } = useStyles();
  const { location, entering, open } = useStoredCard(props);
  return (
    <TouchableScale
      entering={entering}
      accessibilityLabel={location.name}
      hitSlop={0}
      style={[styles.row, props.containerStyle]}
      onPress={open}
    >
      <KivImage source={location.picture} pictureBlur={location.pictureBlur} style={styles.picture} />
      <View style={styles.texts}>
        <KivText type={TEXT_TYPE.HEADING_4} numberOfLines={1} style={styles.name}>
          {location.name}
        </KivText>
        <ReviewPoint averagePoint={location.averagePoint} totalReview={location.totalReview} />
        <KivText type={TEXT_TYPE.TITLE_2} numberOfLines={2}>
          {`${t('common.address')}: `}
          <KivText type={TEXT_TYPE.TIPS_2} style={styles.address}>
            {location.address}
          </KivText>
        </KivText>
      </View>
    </TouchableScale>
  );
});
