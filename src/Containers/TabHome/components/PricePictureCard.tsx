import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { FadeInDown } from 'react-native-reanimated';

import { KivImage, type PictureInput } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { ReviewPoint } from '@/Components/ReviewPoint';
import { TouchableScale } from '@/Components/TouchableScale';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Colors, TEXT_TYPE } from '@/Themes';
import { getEnteringDelay } from '@/Utils/enteringDelay';
import { jsonParse } from '@/Utils/json';
import { getPriceText } from '@/Utils/prices';

const useStyles = getStylesHook({
  card: { aspectRatio: 0.8, borderRadius: 12, overflow: 'hidden', backgroundColor: Colors.azureRadiance02 },
  picture: { width: '100%', height: '100%' },
  shade: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: '60%',
    justifyContent: 'flex-end',
    rowGap: 4,
    paddingHorizontal: 12,
    paddingBottom: 10,
  },
});

const SHADE = { colors: ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.65)'], locations: [0, 0.8] } as const;
/** A place or an offer, of which some things may not be known. */
type PricedRecord = Omit<Parameters<typeof getPriceText>[0], 'measurementId'> & {
  name?: string | null;
  picture?: PictureInput;
  pictureBlur?: PictureInput;
  /** A record with `color`, or its JSON text. */
  metadata?: unknown;
  averagePoint?: number | null;
  totalReview?: number | null;
};

type Props = {
  /** Missing while its record is. */
  item?: PricedRecord;
  /** Its position in the page that brought it. */
  indexAnimation?: number;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
};

/** A tall picture with rating, name and price over its foot. */
export const PricePictureCard = withMemo(({ item = {}, indexAnimation = 0, style, onPress }: Props) => {
  const { styles } = useStyles();
  const [entering] = useState(() => FadeInDown.delay(getEnteringDelay(indexAnimation)));
  const backgroundColor = jsonParse<{ color?: string } | null>(item.metadata)?.color;
  return (
    <TouchableScale
      minScale={0.95}
      hitSlop={0}
      entering={entering}
      accessibilityLabel={item.name ?? undefined}
      style={[styles.card, !!backgroundColor && { backgroundColor }, style]}
      onPress={onPress}
    >
      <KivImage source={item.picture} pictureBlur={item.pictureBlur} style={styles.picture} />
      <LinearGradient {...SHADE} style={styles.shade}>
        <ReviewPoint
          averagePoint={item.averagePoint}
          totalReview={item.totalReview}
          reviewTextType={TEXT_TYPE.TIPS_2}
          textReviewColor={Colors.white}
        />
        <KivText type={TEXT_TYPE.BUTTON_1} color={Colors.white} numberOfLines={2}>
          {item.name}
        </KivText>
        <KivText type={TEXT_TYPE.TITLE_2} color={Colors.white} numberOfLines={1}>
          {getPriceText(item)}
        </KivText>
      </LinearGradient>
    </TouchableScale>
  );
});
