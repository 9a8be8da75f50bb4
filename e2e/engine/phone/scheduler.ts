// In which order React's work is done: here, one piece after the other.
import { later, readClock } from './clock.ts';

type Work = (isLate: boolean) => unknown;
type Task = { work?: Work };

const run = (task: Task) => {
  const { work } = task;
  task.work = undefined;
  const rest = work?.(false);
  if (typeof rest !== 'function') return;
  task.work = rest as Work;
  later(run, 0, task);
};

export const scheduler = {
  unstable_scheduleCallback: (_priority: number, work: Work) => {
    const task: Task = { work };
    later(run, 0, task);
    return task;
  },
  unstable_cancelCallback: (task: Task) => {
    task.work = undefined;
  },
  unstable_shouldYield: () => false,
  unstable_requestPaint: () => {},
  unstable_now: readClock,
  unstable_getCurrentPriorityLevel: () => 3,
  unstable_ImmediatePriority: 1,
  unstable_UserBlockingPriority: 2,
  unstable_NormalPriority: 3,
  unstable_LowPriority: 4,
  unstable_IdlePriority: 5,
};
