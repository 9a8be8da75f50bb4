import type { SharedValue } from 'react-native-reanimated';
import { useReorderableDrag } from 'react-native-reorderable-list';

import { KivSwipeable } from '@/Components/KivSwipeable';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { MilestoneRow, PlanLocationRow } from '@/State/CreatePlan';

import { DELETE_WIDTH } from '../CreateAndUpdatePlan.styles';
import { Milestone } from './Milestone';
import { SwipeableTask } from './SwipeableTask';
import { Task } from './Task';

type Press = (row: PlanLocationRow) => void;
export type TaskHandlers = { onDelete: Press; onPressNote: Press; onPressHour: Press };
type Props = TaskHandlers & {
  item: MilestoneRow | PlanLocationRow;
  startDate: string;
  /** Whether the last touch of the list has ended. */
  isLifted: SharedValue<boolean>;
};

/** A row of the plan: it opens a day, or is a place that can be dragged, and deleted by a swipe. */
export const Item = withMemo(({ item, startDate, isLifted, ...handlers }: Props) => {
  const drag = useReorderableDrag();
  if (item.isMilestone) return <Milestone item={item} startDate={startDate} />;
  return (
    <KivSwipeable
      index={item.listId ?? ''}
      actionsWidth={DELETE_WIDTH}
      renderRightActions={() => (
        <SwipeableTask name={item.name ?? ''} onPress={() => handlers.onDelete(item)} />
      )}
    >
      {/* A drag that begins after its touch would never end, and the scripts may hear of that late. */}
      <Task item={item} drag={() => isLifted.get() || drag()} {...handlers} />
    </KivSwipeable>
  );
});
