import { useState } from 'react';
import { View } from 'react-native';
import { FadeInDown, ZoomOut } from 'react-native-reanimated';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { MenuButton } from '@/Components/MenuButton';
import { FORMAT_SHORT_MONTH } from '@/Config/dates';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { PlanSelectors, type PlanRecord } from '@/State/Plan';
import { Colors, TEXT_TYPE } from '@/Themes';
import { formatSentDay } from '@/Utils/dates';
import { getEnteringDelay } from '@/Utils/enteringDelay';
import { isPlural, joinRange } from '@/Utils/textFormat';

import { getDaysText, PlanAudience } from '../components/PlanLines';

const useStyles = getStylesHook({
  card: {
    flexDirection: 'row',
    columnGap: 12,
    marginBottom: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: Colors.placeholder,
    dark: { backgroundColor: Colors.tundora },
  },
  picture: {
    width: 86,
    height: 86,
    borderRadius: 12,
    backgroundColor: Colors.solitude,
    dark: { _backgroundColor: Colors.mineShaft },
  },
  texts: { flex: 1, rowGap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: 8 },
  name: { flex: 1 },
  /** Larger than what it takes of the card. */
  more: { marginVertical: -10, marginRight: -10 },
  count: {
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 10,
    overflow: 'hidden',
    _backgroundColor: Colors.azureRadiance01,
  },
});

/** "01 Mar, 2030 - 03 Mar, 2030 (3 days)", "01 Mar, 2030 (1 day)", or the days alone. */
const getTimeText = ({ startDate, endDate, totalDay }: Partial<PlanRecord>) => {
  // Its parts stay on one line.
  const days = getDaysText(totalDay).replace(' ', '\u00A0');
  const dates = [startDate, endDate].map((date) => formatSentDay(date, FORMAT_SHORT_MONTH)).filter(Boolean);
  if (!startDate || dates.length === 0) return days;
  return `${joinRange([...new Set(dates)])} (${days})`;
};

type Handle = (plan: Partial<PlanRecord>) => void;
type Props = {
  id: number;
  indexAnimation: number;
  isOwner: boolean;
  /** It is being deleted. A list also takes away the rows that are far from the window: those just go. */
  isLeaving: boolean;
  onPressItem: Handle;
  onMenu: Handle;
  onAudience: Handle;
};

/** A plan as a list shows it. */
export const PlanItem = withMemo((props: Props) => {
  const { id, indexAnimation, isOwner, isLeaving, onPressItem, onMenu, onAudience } = props;
  const { styles, dynamicColors } = useStyles();
  const plan = useAppSelector(PlanSelectors.selectPlanById(id));
  const { name, image, totalLocations = 0 } = plan;
  const [entering] = useState(() => FadeInDown.delay(getEnteringDelay(indexAnimation)));
  return (
    <ButtonPreventDoubleClick
      ignoreHitSlop
      // A screen reader could not reach the owner's buttons inside another one.
      accessibilityRole={isOwner ? 'none' : 'button'}
      entering={entering}
      exiting={isLeaving ? ZoomOut : undefined}
      accessibilityLabel={name ?? undefined}
      style={styles.card}
      onPress={() => onPressItem(plan)}
    >
      <KivImage source={image?.urlBackground} pictureBlur={image?.urlBlur} style={styles.picture} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <KivText type={TEXT_TYPE.TITLE_1} numberOfLines={1} style={styles.name}>
            {name}
          </KivText>
          {isOwner && <MenuButton style={styles.more} onPress={() => onMenu(plan)} />}
        </View>
        <KivText type={TEXT_TYPE.TIPS_1} color={dynamicColors.gray}>
          {getTimeText(plan)}
        </KivText>
        <View style={styles.line}>
          <KivText type={TEXT_TYPE.TAG} color={Colors.azureRadiance} style={styles.count}>
            {isPlural(totalLocations, t('common.location').toLowerCase())}
          </KivText>
          <PlanAudience plan={plan} isOwner={isOwner} onPress={() => onAudience(plan)} />
        </View>
      </View>
    </ButtonPreventDoubleClick>
  );
});
