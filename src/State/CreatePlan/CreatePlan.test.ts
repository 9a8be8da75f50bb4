import { dayjs } from '@/Utils/dayjs';

import { PlanActions, PlanSelectors, type PlanRecord } from '../Plan';
import { inWorld, type Phone } from '../testWorld';
import { CreatePlanActions as A, CreatePlanSelectors as S, type PlanLocationRow, type PlanPlaceKey } from '.';

const LINH = 1;
const FORM = { routeKey: 'form' };

const search = async (phone: Phone, locationKey: PlanPlaceKey, q: string, offset = 0) => {
  await phone.ask(A.searchLLocationRequest({ q, locationKey, offset }));
  return phone.read(S.selectLocationByLocationType(locationKey));
};
const rowsOf = (phone: Phone) => phone.read(S.selectLocationAddedList);
const placesOf = (phone: Phone) => rowsOf(phone).filter((row) => !row.isMilestone) as PlanLocationRow[];
/** "0" begins the first day, "WHERE 12" is a place. */
const outline = (phone: Phone) =>
  rowsOf(phone).map((row) => (row.isMilestone ? `${row.milestone}` : `${row.locationType} ${row.id}`));

test(
  'sight 12 and restaurant 12 of one day keep apart, from the choice through the server and back',
  inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    const { dispatch } = phone;
    const places = [world.places.WHERE.need(12), world.places.FOOD.need(12)] as const;
    dispatch(A.setOwner(FORM));
    dispatch(A.setTotalDay('3'));
    expect(rowsOf(phone)).toEqual([]);

    dispatch(A.assignSelectedLocationToTempLocation());
    const [sight] = await search(phone, 'where', places[0].name);
    const [restaurant] = await search(phone, 'food', places[1].name);
    for (const place of [sight!, restaurant!, sight!]) dispatch(A.addTempLocation(place));
    dispatch(A.setSelectedDay(2));
    dispatch(A.addTempLocation(sight!));
    dispatch(A.assignTempLocationToSelectedLocation());
    dispatch(A.resetAddLocationInfo());
    expect(outline(phone)).toEqual(['0', 'WHERE 12', 'FOOD 12', '1', '2', 'WHERE 12']);

    const item = placesOf(phone)[0]!;
    dispatch(A.updateNote({ item, content: 'Bring water', locationAddedItem: rowsOf(phone) }));
    dispatch(A.updateHour({ item, hour: '10:30', locationAddedItem: rowsOf(phone) }));
    expect(outline(phone)).toEqual(['0', 'FOOD 12', 'WHERE 12', '1', '2', 'WHERE 12']);
    expect(placesOf(phone).map(({ note, hour }) => [note, hour])).toEqual([
      [undefined, '00:00'],
      ['Bring water', '10:30'],
      [undefined, '00:00'],
    ]);

    const form = { planName: 'Twelve', totalDay: 3, price: 500_000, currencyId: 1 };
    const dates = { startDate: '01/03/2030', endDate: '03/03/2030' };
    const request = { ...form, ...dates, locationAddedList: rowsOf(phone) };
    const created = phone.ask(A.createPlanRequest(request)) as Promise<PlanRecord>;
    expect(phone.read(S.selectCreatePlanLoading)).toBe(true);
    await expect(phone.ask(A.createPlanRequest(request))).rejects.toThrow('still on its way');
    const { id: planId } = await created;
    expect(world.plans.need(planId)).toMatchObject({
      status: 'COMPLETED',
      startDate: dayjs('2030-03-01').toISOString(),
      endDate: dayjs('2030-03-03').toISOString(),
    });
    expect(phone.read(PlanSelectors.selectListPlanByUserId(LINH))).toEqual([
      { id: planId, indexAnimation: 0 },
    ]);

    dispatch(A.resetStore(FORM));
    dispatch(A.setOwner({ routeKey: 'update', planId }));
    await phone.ask(PlanActions.getPlanRequest({ planId, queryForUpdatePlan: true }));
    expect(outline(phone)).toEqual(['0', 'FOOD 12', 'WHERE 12', '1', '2', 'WHERE 12']);
    expect(placesOf(phone)[1]).toMatchObject({ note: 'Bring water', hour: '10:30', name: places[0].name });
    dispatch(A.removeAddedLocation(placesOf(phone)[0]!));
    dispatch(A.setTotalDay(1));
    expect(outline(phone)).toEqual(['0', 'WHERE 12']);

    // Without a price and dates, and as a draft.
    const draft = { planName: 'Only one', totalDay: 1, saveDraft: true, locationAddedList: rowsOf(phone) };
    world.obstruct('updatePlan', { refuse: 'OUT_OF_ORDER' });
    await expect(phone.ask(A.updatePlanRequest({ planId, ...draft }))).rejects.toThrow('OUT_OF_ORDER');
    expect(phone.read(S.selectCreatePlanLoading)).toBe(false);
    await phone.ask(A.updatePlanRequest({ planId, ...draft }));
    const { price, startDate, endDate, status, tasks } = world.plans.need(planId);
    expect([price, startDate, endDate, status]).toEqual([undefined, undefined, undefined, 'DRAFT']);
    expect(tasks).toMatchObject([{ whereId: 12, note: 'Bring water', beginTime: '10:30' }]);
    expect(phone.read(PlanSelectors.selectPlanById(planId))).toMatchObject({ name: 'Only one', price: null });

    // A date that is half typed is neither sent nor taken away.
    const half = { ...draft, startDate: '01/0', endDate: '01/0' };
    await phone.ask(A.updatePlanRequest({ planId, ...half, startDate: '05/03/2030' }));
    await phone.ask(A.updatePlanRequest({ planId, ...half }));
    expect(world.plans.need(planId).startDate).toBe(dayjs('2030-03-05').toISOString());
  }),
);

test(
  'of several open forms only the owner fills and empties the slice, whatever comes late',
  inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    const { dispatch } = phone;
    const [one, other] = world.plans.where(({ userId, tasks }) => userId === LINH && tasks.length > 1);
    const load = (planId: number) =>
      phone.ask(PlanActions.getPlanRequest({ planId, queryForUpdatePlan: true }));

    dispatch(A.setOwner({ routeKey: 'left', planId: one!.id }));
    world.obstruct('getPlanById', { delay: 200 });
    const late = load(one!.id);
    // A screen that shows the same plan takes nothing from the form.
    await phone.ask(PlanActions.getPlanRequest({ planId: one!.id }));
    dispatch(A.resetStore({ routeKey: 'left' }));
    dispatch(A.setOwner({ routeKey: 'new' }));
    await late;
    expect([outline(phone), phone.read(S.selectTotalDay)]).toEqual([[], 1]);

    dispatch(A.setOwner({ routeKey: 'update', planId: other!.id }));
    await load(other!.id);
    const rows = rowsOf(phone);
    expect(placesOf(phone)).toHaveLength(other!.tasks.length);
    dispatch(A.resetStore({ routeKey: 'new' }));
    dispatch(A.setOwner({ routeKey: 'update', planId: other!.id }));
    await load(one!.id);
    expect(rowsOf(phone)).toBe(rows);
  }),
);

test(
  'the newest search of a kind counts; saved places are the same ones; a full day takes no more',
  inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    const { dispatch, read } = phone;
    world.obstruct('searchPlaces', { delay: 200 });
    const [, , drinks] = await Promise.all([
      search(phone, 'where', 'Chùa Linh Ứng'),
      search(phone, 'where', 'Bãi biển Mỹ Khê'),
      search(phone, 'drink', 'cà phê'),
    ]);
    expect(read(S.selectLocationByLocationType('where'))[0]!.name).toBe('Bãi biển Mỹ Khê');
    const all = await search(phone, 'drink', 'cà phê', drinks.length);
    expect(new Set(all.map(({ drinkId }) => drinkId)).size).toBe(20);
    expect(read(S.selectTotalByLocationType('drink'))).toBeGreaterThan(20);

    for (const place of all) dispatch(A.addTempLocation(place));
    expect(read(S.selectLocationAddedTempBySelectedDay)).toHaveLength(10);

    dispatch(A.toggleIsBookmark());
    const [saved] = await search(phone, 'food', '');
    expect(
      world.bookmarks.find(({ userId, foodId }) => userId === LINH && foodId === saved!.id),
    ).toBeDefined();
    expect(saved).toMatchObject({ isSaved: true, foodId: saved!.id });

    world.obstruct('getBookmarks', { delay: 100 });
    const closed = search(phone, 'food', 'bún');
    dispatch(A.resetAddLocationInfo());
    expect(await closed).toEqual([]);
    expect(read(S.selectLoadingByLocationType('food'))).toBe(false);
  }),
);
