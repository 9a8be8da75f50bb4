import { setLocale } from '@/Locales';
import {
  CreatePlanActions,
  formatLocationFromLocationAddedJson,
  type LocationAddedList,
  type PlanLocationRow,
} from '@/State/CreatePlan';
import { PlanActions, type PlanRecord } from '@/State/Plan';
import { inWorld } from '@/State/testWorld';
import { dayjs } from '@/Utils/dayjs';
import { travelTo } from '@/Utils/travelTo';

import { changeDate, changeTotalDay, getDraftDays, moveTask } from './days';
import { keepFittingDays } from './keepFittingDays';
import { formatPlanToSubmit, formatTaskForPlanMap, mapPropsToValues, validate } from './values';

const place = (listId: string, hour = '00:00') => ({ listId, hour }) as PlanLocationRow;
const toList = (...days: PlanLocationRow[][]) =>
  formatLocationFromLocationAddedJson({ ...days }, days.length);
const outline = (list: LocationAddedList) =>
  formatTaskForPlanMap(list).map(({ listTask }) => listTask.map(({ listId }) => listId).join(''));

const fresh = mapPropsToValues({ currencyIdDefault: '1' });
const good = { ...fresh, planName: 'Huế', locationAddedList: toList([place('a')]) };
const write = (days: number) => dayjs().add(days, 'day').format('DD/MM/YYYY');

beforeEach(() => setLocale('en'));

test.each([
  [{}, {}],
  [
    { planName: ' ', totalDay: '' },
    { planName: 'Required', totalDay: 'Required' },
  ],
  [{ planName: 'x'.repeat(121) }, { planName: 'Maximum length is 120 characters' }],
  [{ totalDay: '31' }, { totalDay: 'Do not exceed 30 days' }],
  [{ totalDay: '0' }, { totalDay: 'Enter a number more than 0' }],
  [{ locationAddedList: [] }, { locationAddedList: 'Required' }],
  [{ locationAddedList: toList([], [place('a')]) }, { locationAddedList: 'Required' }],
  [{ locationAddedList: toList([place('a')], []) }, { locationAddedList: 'Required' }],
  [{ startDate: write(0), endDate: write(0) }, {}],
  [
    { startDate: write(-1), endDate: '31/02/2090' },
    { startDate: 'Invalid date', endDate: 'Invalid format' },
  ],
])('%j is refused with %j', (patch, errors) => {
  expect(validate({ ...good, ...patch }, { isUpdate: false })).toEqual(errors);
});

test('a plan whose time has come can be changed and shortened, but not moved within the past', () => {
  const getDay = (days: number) => dayjs().startOf('day').add(days, 'day').toISOString();
  const plan = { startDate: getDay(-5), endDate: getDay(-3) };
  const check = (start: number, end: number) =>
    validate({ ...good, startDate: write(start), endDate: write(end) }, { isUpdate: true, plan });
  expect(check(-5, -3)).toEqual({});
  expect(check(-5, -4)).toEqual({});
  expect(check(-4, -2)).toEqual({ startDate: 'Invalid date', endDate: 'Invalid date' });
});

test.each([
  ['startDate', '27/02/2030', '3', { startDate: '27/02/2030', endDate: '01/03/2030' }],
  ['endDate', '10/05/2030', '3', { startDate: '08/05/2030', endDate: '10/05/2030' }],
  ['startDate', '10/05/2030', '', { startDate: '10/05/2030', endDate: '10/05/2030', totalDay: '1' }],
  ['endDate', '10/05/20', '3', { endDate: '10/05/20' }],
  ['endDate', '', '3', { startDate: '', endDate: '' }],
] as const)('%s "%s" of %s days gives %j', (name, text, totalDay, patch) => {
  expect(changeDate(name, text, totalDay)).toEqual(patch);
});

test('days that go leave their places aside until the number rises again', () => {
  const list = toList([place('a')], [place('b')], [place('c')]);
  const empty = changeTotalDay(list, {}, '');
  expect(outline(empty.list)).toEqual([]);
  expect(getDraftDays(empty.aside, '')).toBe('3');
  const two = changeTotalDay(empty.list, empty.aside, '2');
  expect(outline(two.list)).toEqual(['a', 'b']);
  // What is taken out of a day that is there does not come back.
  const without = two.list.filter(({ listId }) => listId !== 'b');
  expect(outline(changeTotalDay(without, two.aside, '4').list)).toEqual(['a', '', 'c', '']);
});

test.each([
  ['as they were', '08:00', ['1', '']],
  ['changed on another phone', '09:00', ['2', '']],
])('days that were taken away come back over those of a plan that are %s', (_, hour, expected) => {
  const from = { totalDay: '2', price: '5', locationAddedList: toList([place('a')], [place('b', '08:00')]) };
  const changes = { totalDay: '1', price: '', locationAddedList: toList([place('a')]) };
  const start = { ...good, ...from, locationAddedList: toList([place('a')], [place('c', hour)]) };
  const { totalDay = start.totalDay, price } = keepFittingDays({ changes, from }, start);
  expect([totalDay, price]).toEqual(expected);
});

test.each([
  ['above the first day', 1, 0, ['ab', 'c']],
  ['to the next day, by its hour', 1, 4, ['b', 'ca']],
  ['to the day before', 4, 2, ['acb', '']],
  ['past a later one of its day', 1, 2, ['ab', 'c']],
])('a place is dropped %s', (_where, from, to, expected) => {
  const list = toList([place('a', '08:00'), place('b', '12:00')], [place('c', '08:00')]);
  expect(outline(moveTask(list, from, to)!)).toEqual(expected);
});

test('a full day takes no more places, but its own ones can be moved', () => {
  const full = Array.from({ length: 10 }, (_, index) => place(String(index), `0${index}:00`));
  const list = toList(full, [place('x')]);
  expect(moveTask(list, 12, 3)).toBeUndefined();
  expect(outline(moveTask(list, 1, 4)!)).toEqual(['0123456789', 'x']);
  expect(outline(moveTask(list, 1, 11)!)).toEqual(['123456789', '0x']);
});

test('an empty price and empty dates are not sent, grouped digits are a number', () => {
  const sent = formatPlanToSubmit({ ...good, price: '1,500,000' }, true);
  expect(sent).toMatchObject({ saveDraft: true, price: 1_500_000, totalDay: 1, currencyId: 1 });
  expect(sent).not.toHaveProperty('startDate');
  expect(formatPlanToSubmit(good, false).price).toBeUndefined();
});

test(
  'a plan keeps its days where its owner travels, also when it is saved there',
  inWorld(async ({ world }, open) => {
    const phone = await open(1);
    const { id: placeId } = world.places.WHERE.all()[0]!;
    const row = { ...place('a'), locationType: 'WHERE', whereId: placeId } as PlanLocationRow;
    const read = async (planId: number) => {
      const plan = (await phone.ask(PlanActions.getPlanRequest({ planId }))) as PlanRecord;
      const { startDate, endDate } = mapPropsToValues({ plan, currencyIdDefault: '1' });
      return { startDate, endDate, days: plan.tasks.map(({ name }) => name) };
    };
    const days = { startDate: '10/05/2030', endDate: '11/05/2030' };
    const typed = { ...good, ...days, totalDay: '2', locationAddedList: toList([row], [row]) };
    const seen = { ...days, days: ['2030-05-10', '2030-05-11'] };

    travelTo('Asia/Ho_Chi_Minh');
    const create = CreatePlanActions.createPlanRequest(formatPlanToSubmit(typed, false));
    const { id: planId } = (await phone.ask(create)) as PlanRecord;
    for (const zone of ['Europe/Paris', 'Pacific/Honolulu', 'Pacific/Auckland', 'Asia/Ho_Chi_Minh']) {
      travelTo(zone);
      const there = await read(planId);
      expect([zone, there]).toEqual([zone, seen]);
      const renamed = formatPlanToSubmit({ ...typed, ...there, planName: zone }, false);
      await phone.ask(CreatePlanActions.updatePlanRequest({ planId, ...renamed }));
    }
  }),
);
