/*
 * Runs the plan formatters on small hand-made records and compares what comes out as lists of task
 * ids, one list for each day. The cases cover the order of tasks, the days that a plan gets, the
 * shortened form inside a post and the tabs of the map. No store and no server take part, so each
 * case depends only on its input and on the calendar of the device.
 */
import type { ServerPlan, ServerPlanTask } from '@/Services/documents';
import { formatPlan, formatPlanPost, formatTask, formatTasks, getDataPlanMap } from '.';

/**
 * The id doubles as the id of the place, so a list of ids is enough to follow a task. `taskDate`
 * is a day number sent as text and counted from '0'.
 */
const task = (id: number, taskDate: string | null, beginTime: string | null = null, fields = {}) =>
  ({ id, taskDate, beginTime, taskType: 'WHERE', whereId: id, where: { id }, ...fields }) as ServerPlanTask;
const idsOf = (days: { listTask: { id: number }[] }[]) =>
  days.map(({ listTask }) => listTask.map(({ id }) => id));

// A single day without tasks gives no days at all, while three days without tasks stay as three
// empty ones. Day '150' is above the highest accepted number and is skipped like 'abc' and null;
// day '5' of a plan of three days ends the filling, after the task of day '0' has its place.
test.each([
  ['no tasks on one day', [], 1, []],
  ['no tasks on three days', [], 3, [[], [], []]],
  ['no days', [task(1, '0')], 0, []],
  [
    'the times of a day, the one without a time last, equal ones as sent',
    [task(1, '0'), task(2, '0', '10:00'), task(3, '0', '09:30'), task(4, '0', '09:30')],
    1,
    [[3, 4, 2, 1]],
  ],
  [
    'days by number, not by text',
    [task(1, '10'), task(2, '2')],
    11,
    [[], [], [2], [], [], [], [], [], [], [], [1]],
  ],
  ['unreadable days', [task(1, 'abc'), task(2, null), task(3, '150'), task(4, '1')], 2, [[], [4]]],
  ['a day after the end', [task(1, '5'), task(2, '0')], 3, [[2], [], []]],
])('the days of a plan: %s', (_, tasks, totalDay, expected) => {
  expect(idsOf(formatTasks({ tasks, totalDay }))).toEqual(expected);
});

test('days are named by the calendar of the device, across the end of a month', () => {
  // Local midnight turned into UTC text: east of Greenwich the text itself says January 30, so the
  // expected name only comes out when it is read back by the calendar of the device.
  const startDate = new Date(2026, 0, 31).toISOString();
  expect(formatTasks({ totalDay: 2, startDate }).map(({ name }) => name)).toEqual([
    '2026-01-31',
    '2026-02-01',
  ]);
  expect(formatTasks({ totalDay: 2 }).map(({ name }) => name)).toEqual(['', '']);
});

test.each([
  ['8:5', '08:05'],
  ['08:30:15', '08:30'],
  [null, '00:00'],
])('a task that begins at %s shows %s', (given, shown) => {
  expect(formatTask(task(1, '0', given)).beginTime).toBe(shown);
});

test('a shared plan shows three tasks and the days that they take', () => {
  const tasks = ['0', '0', '1', '3', '3'].map((day, id) => task(id, day, `0${id}:00`));
  const plan = { id: 1, totalDay: 4, endDate: '2026-02-04', note: 'Mine', tasks } as unknown as ServerPlan;
  const preview = formatPlanPost(plan)!;
  // Day 0 takes two of the three tasks and day 1 the last one, so the loop stops before the empty
  // day 2. `totalLocations` still counts all five.
  expect(idsOf(preview.tasks)).toEqual([[0, 1], [2]]);
  expect(preview).toMatchObject({ totalLocations: 5, content: '', accessType: 'PUBLIC' });
  expect(preview).not.toHaveProperty('endDate');
  expect(idsOf(formatPlan(plan).tasks)).toEqual([[0, 1], [2], [], [3, 4]]);
  // Two tasks leave one of the three unused, so the loop runs through all four days and keeps the
  // empty ones. The day far out of range below changes nothing, as its task is dropped before the
  // preview is made.
  expect(idsOf(formatPlanPost({ ...plan, tasks: tasks.slice(0, 2) })!.tasks)).toEqual([[0, 1], [], [], []]);
  const far = [...tasks.slice(0, 2), task(9, '9999999999')];
  expect(idsOf(formatPlanPost({ ...plan, tasks: far })!.tasks)).toEqual([[0, 1], [], [], []]);
  expect(formatPlanPost(null)).toBeUndefined();
});

// Repeats are dropped within a tab and not across tabs: place 1 shows again on day 2. `whereId: 1`
// and `foodId: 1` share a number but not a kind, so both stay.
test('the map of a plan shows a place once in each tab, told apart by kind and id', () => {
  const days = [
    { listTask: [{ whereId: 1 }, { foodId: 1 }, { whereId: 1 }] },
    { listTask: [{ whereId: 1 }] },
  ];
  const { dataMap, listTab } = getDataPlanMap<object>(days);
  expect(dataMap).toEqual({
    ALL: [{ whereId: 1 }, { foodId: 1 }],
    1: [{ whereId: 1 }, { foodId: 1 }],
    2: [{ whereId: 1 }],
  });
  expect(listTab.map(({ id }) => id)).toEqual(['ALL', 1, 2]);
});
