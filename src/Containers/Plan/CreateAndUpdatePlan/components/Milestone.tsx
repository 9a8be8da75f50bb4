/*
 * Draws the row that opens a day: its number, a ring on the rail, and its date, with a warning
 * when the day has no places. The date isn't stored in the row but worked out from the start of
 * the plan.
 */
import { View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { Rail } from '@/Components/ListTask/Rail';
import { FORMAT_DATE_TO_SHOW_SHORT } from '@/Constants/dateFormats';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { MilestoneRow } from '@/State/CreatePlan';
import { Colors, TEXT_TYPE } from '@/Themes';

import { useStyles } from '../CreateAndUpdatePlan.styles';
import { readDay } from '../days';

type Props = { item: MilestoneRow; startDate: string };

/** Opens a day of the plan. */
export const Milestone = withMemo(({ item: { milestone, totalLocation }, startDate }: Props) => {
  const { styles, dynamicColors } = useStyles();
  // Days count from 0 here and from 1 on the screen: milestone 2 is shown as day 3 and falls two
  // days after the start. While the start date is empty or half typed, readDay gives nothing and
  // the date is left out.
  const date = readDay(startDate)?.add(milestone, 'day');
  return (
    <View style={[styles.row, styles.day]}>
      <KivText type={TEXT_TYPE.TITLE_1} numberOfLines={1} style={styles.dayName}>
        {t('common.day.num', { counter: milestone + 1 })}
      </KivText>
      <Rail isFirst={milestone === 0}>
        <View style={styles.ring} />
      </Rail>
      <View style={styles.dayTexts}>
        {!!date && (
          <KivText type={TEXT_TYPE.TITLE_1} color={dynamicColors.gray}>
            {date.format(FORMAT_DATE_TO_SHOW_SHORT())}
          </KivText>
        )}
        {!totalLocation && (
          <KivText color={Colors.sunsetOrange}>{t('create.plan.error.no.task.in.day')}</KivText>
        )}
      </View>
    </View>
  );
});
