/*
 * Draws a voucher with its picture, name, creator and period, and lets it fade in from below after
 * a delay worked out from its index. A press goes either to the caller's own handler or to the
 * voucher screen, and the follow-up callback belongs to the second way only. The period text comes
 * from an exported helper, so it can be shown elsewhere in the same form.
 */
import { useState, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { FadeInDown } from 'react-native-reanimated';

import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { TouchableScale } from '@/Components/TouchableScale';
import { FORMAT_DATE_IN_CREATE_PLAN } from '@/Config/plans';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { push, ROUTE_NAME } from '@/Navigation/service';
import type { VoucherDetailRecord } from '@/State/Voucher';
import { Colors, TEXT_TYPE } from '@/Themes';
import { formatSentDay } from '@/Utils/dates';
import { getEnteringDelay } from '@/Utils/enteringDelay';
import { joinRange } from '@/Utils/textFormat';

/**
 * The hidden overflow cuts the picture to the rounded corners of the card.
 */
const useStyles = getStylesHook({
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Colors.black01,
    backgroundColor: Colors.white,
  },
  picture: { width: '100%', height: 90 },
  texts: { padding: 8, rowGap: 4 },
});

/** From when until when a voucher counts. */
export const getVoucherPeriod = ({
  startTime,
  endTime,
}: Pick<VoucherDetailRecord, 'startTime' | 'endTime'>) =>
  joinRange([startTime, endTime].map((time) => formatSentDay(time, FORMAT_DATE_IN_CREATE_PLAN)));

type CardVoucherProps = {
  /** Without it nothing is drawn. */
  item?: VoucherDetailRecord | null;
  /** Takes the place of opening the voucher. */
  onPress?: (item: VoucherDetailRecord) => void;
  /** Called after the voucher has been opened. */
  callbackPress?: (item: VoucherDetailRecord) => void;
  indexAnimation?: number;
  containerStyle?: StyleProp<ViewStyle>;
  /** Lies over the card, such as a round button. */
  children?: ReactNode;
};

/** A voucher among others. */
export const CardVoucher = withMemo((props: CardVoucherProps) => {
  const { item, onPress, callbackPress, indexAnimation = 0, containerStyle, children } = props;
  const { styles, dynamicColors } = useStyles();
  // The initialiser runs once for each mounted card, so re-renders keep the same animation object
  // and a later change of indexAnimation has no effect.
  const [entering] = useState(() => FadeInDown.delay(getEnteringDelay(indexAnimation)));
  // Must stay below the hooks: React needs the same hooks in each render, also when item goes from
  // null to a record.
  if (!item) return null;

  const open = () => {
    // Ends here: with a handler of the caller there is neither navigation nor callbackPress.
    if (onPress) return onPress(item);
    push(ROUTE_NAME.VOUCHER_DETAIL, { voucherId: item.id });
    // Runs as soon as push returns and does not wait for the user to come back.
    callbackPress?.(item);
  };
  // The children are siblings of the touchable area, not inside it, so a button among them takes
  // its own press without opening the voucher. Coming last, they are drawn on top.
  return (
    <Animated.View entering={entering} style={[styles.card, containerStyle]}>
      <TouchableScale accessibilityLabel={item.name ?? undefined} onPress={open}>
        <KivImage source={item.picture} pictureBlur={item.pictureBlur} style={styles.picture} />
        <View style={styles.texts}>
          <KivText type={TEXT_TYPE.TAG} numberOfLines={2}>
            {item.name}
          </KivText>
          <KivText type={TEXT_TYPE.TIPS_2} color={dynamicColors.gray} numberOfLines={1}>
            {item.creatorName}
          </KivText>
          <KivText type={TEXT_TYPE.TIPS_2} numberOfLines={2}>
            {getVoucherPeriod(item)}
          </KivText>
        </View>
      </TouchableScale>
      {children}
    </Animated.View>
  );
});
