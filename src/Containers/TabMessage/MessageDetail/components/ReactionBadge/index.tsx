/*
 * Renders the small pill under which a message's reactions are summed up. Total and faces are
 * worked out anew from the message's statistics on each render, with no state of its own, and
 * without reactions it renders nothing. Presses are passed straight to the callbacks in the props.
 */
import Animated, { BounceIn } from 'react-native-reanimated';

import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { TouchableScale } from '@/Components/TouchableScale';
import { HIT_SLOP_DEFAULT } from '@/Constants/press';
import { REACTION_JSON } from '@/Constants/reactions';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Styles, TEXT_TYPE } from '@/Themes';
import { getPriceShortCurrency } from '@/Utils/numbers';

import type { ReactionBadgeProps } from '@/Containers/TabMessage/MessageDetail/types';

const SHOWN = 2;

const useStyles = getStylesHook({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 2,
    height: 20,
    minWidth: 26,
    paddingHorizontal: 5,
    borderRadius: 10,
    borderWidth: 0.5,
    borderColor: Colors.concrete,
    backgroundColor: Colors.white,
    _shadowColor: Colors.black0,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.12,
    shadowRadius: 2,
    elevation: 2,
    dark: { _borderColor: Colors.black0, borderColor: Colors.black0 },
  },
  face: Styles.square(14),
});

/** How many have reacted to a message, and the two most frequent reactions. */
export const ReactionBadge = withMemo((props: ReactionBadgeProps) => {
  const { styles } = useStyles();
  const { item, containerStyle, onLongPress, onOpenReactionStatistic } = props;
  const statistics = item.emoticonStatistics ?? [];
  // A missing count adds 0 instead of turning the sum into NaN: counts of 3, undefined and 2 give
  // 5.
  const total = statistics.reduce((sum, { count }) => sum + (count || 0), 0);
  if (total < 1) return null;
  // Nothing is sorted here, so the order of the statistics decides which two are shown. The cut
  // comes before the lookup: an id without an entry in REACTION_JSON drops out, and the third
  // reaction does not take its place.
  const faces = statistics.slice(0, SHOWN).flatMap(({ emoticonId }) => REACTION_JSON[emoticonId] ?? []);

  // A single reaction shows its face without a number, but the accessibility label still begins
  // with the total.
  return (
    <TouchableScale
      accessibilityLabel={[total, ...faces.map(({ name }) => t(name))].join(' ')}
      hitSlop={HIT_SLOP_DEFAULT}
      style={[styles.pill, containerStyle]}
      onPress={onOpenReactionStatistic}
      onLongPress={onLongPress}
    >
      {total > 1 && <KivText type={TEXT_TYPE.TITLE_2}>{getPriceShortCurrency(total)}</KivText>}
      {faces.map(({ id, badgeSourceForParlo }) => (
        <Animated.View key={id} entering={BounceIn}>
          <KivImage source={badgeSourceForParlo} resizeMode="contain" style={styles.face} />
        </Animated.View>
      ))}
    </TouchableScale>
  );
});
