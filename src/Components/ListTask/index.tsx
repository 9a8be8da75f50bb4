import { useDeferredValue } from 'react';
import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivButton } from '@/Components/KivButton';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { PlanDay } from '@/State/Plan';
import { Images, TEXT_TYPE } from '@/Themes';

import { PlanCosts } from './PlanCosts';
import { useStyles } from './styles';
import { TaskHeader } from './TaskHeader';
import { TaskItem } from './TaskItem';

export type ListTaskProps = {
  tasks?: PlanDay[];
  planName?: string | null;
  planPrice?: number | null;
  currencyId?: number | null;
  /** Opens the map of the whole plan. */
  onSeeMap?: () => void;
  showSeeMore?: boolean;
  onSeeMorePlan?: () => void;
};

/** How many days are drawn at first: a plan can have hundreds of places, and the others follow once it is open. */
const FIRST_DAYS = 2;
const noDays: PlanDay[] = [];

/** The days of a plan and its places along a line. */
export const ListTask = withMemo((props: ListTaskProps) => {
  const { tasks = noDays, planName, planPrice, currencyId, onSeeMap, showSeeMore, onSeeMorePlan } = props;
  const { styles } = useStyles();
  const days = useDeferredValue(tasks, tasks.length > FIRST_DAYS ? tasks.slice(0, FIRST_DAYS) : tasks);
  return (
    <View style={styles.card}>
      {(!!planName || planPrice != null) && (
        <View style={styles.head}>
          {!!planName && (
            <KivText type={TEXT_TYPE.HEADING_3} numberOfLines={2}>
              {planName}
            </KivText>
          )}
          <PlanCosts price={planPrice} currencyId={currencyId} />
        </View>
      )}
      {days.map(({ name, listTask }, day) => {
        const isLastDay = day === tasks.length - 1;
        return (
          // oxlint-disable-next-line react/no-array-index-key -- a day is known by its place alone
          <View key={day}>
            {day === 0 && !!onSeeMap && (
              <ButtonPreventDoubleClick
                ignoreHitSlop
                style={styles.seeMap}
                accessibilityLabel={t('common.see.map')}
                onPress={onSeeMap}
              >
                <KivImage source={Images.map} style={styles.map} />
              </ButtonPreventDoubleClick>
            )}
            <TaskHeader index={day} name={name} isLast={isLastDay && listTask.length === 0} />
            {listTask.map((task, index) => (
              <TaskItem key={task.id} task={task} isLast={isLastDay && index === listTask.length - 1} />
            ))}
          </View>
        );
      })}
      {showSeeMore && (
        <KivButton type={BUTTON_TYPE.SOLID_SMALL} style={styles.seeMore} onPress={onSeeMorePlan}>
          {t('common.see.more')}
        </KivButton>
      )}
    </View>
  );
});
