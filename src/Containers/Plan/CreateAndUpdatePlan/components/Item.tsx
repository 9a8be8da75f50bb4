import { useReorderableDrag } from 'react-native-reorderable-list';

import { KivSwipeable } from '@/Components/KivSwipeable';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { MilestoneRow, PlanLocationRow } from '@/State/CreatePlan';

import { Milestone } from './Milestone';
import { SwipeableTask } from './SwipeableTask';
import { Task } from './Task';

type Press = (row: PlanLocationRow) => void;
export type TaskHandlers = { onDelete: Press; onPressNote: Press; onPressHour: Press };
type Props = TaskHandlers & { item: MilestoneRow | PlanLocationRow; startDate: string };

/** A row of the plan: it opens a day, or is a place that can be dragged, and deleted by a swipe. */
export const Item = withMemo(({ item, startDate, ...handlers }: Props) => {
  const drag = useReorderableDrag();
  if (item.isMilestone) return <Milestone item={item} startDate={startDate} />;
  return (
    <KivSwipeable
      index={item.listId ?? ''}
      overshootRight={false}
      renderRightActions={(progress) => (
        <SwipeableTask progress={progress} name={item.name ?? ''} onPress={() => handlers.onDelete(item)} />
      )}
    >
      <Task item={item} drag={drag} {...handlers} />
    </KivSwipeable>
  );
});
