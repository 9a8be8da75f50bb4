import { LocationStoreSelectors } from '../LocationStore';
import { inWorld } from '../testWorld';
import { MyLocationActions as A, MyLocationSelectors as S } from '.';

const [LINH, MINH] = [1, 2];

test(
  'a map of visits: its places are held with what the viewer did, and the counts alone leave the lists',
  inWorld(async ({ world }, open) => {
    const minh = await open(MINH);
    const read = () => minh.read(S.selectMyVisitedLocationByUserId(LINH));
    await minh.ask(A.getMyVisitedLocationCounterRequest({ userId: LINH }));
    const visits = world.visits.where(({ userId }) => userId === LINH);
    expect(read()).toMatchObject({ countAll: visits.length, countCountry: 3, all: [] });

    await minh.ask(A.getMyVisitedLocationsRequest({ userId: LINH }));
    const { all, countFood, food } = read();
    expect(new Set(all.map(({ id }) => id))).toEqual(new Set(visits.map(({ id }) => id)));
    expect(food).toHaveLength(countFood);
    expect(all.every(({ isVisited }) => isVisited)).toBe(true);
    expect(all).toContainEqual(expect.objectContaining({ name: 'Fushimi Inari Taisha', isFree: true }));
    const wasThere = (card: object) =>
      !!minh.read(LocationStoreSelectors.selectLocationFromStore(card)).isVisited;
    const isOfMinh = ({ whereId }: { whereId?: number | null }) =>
      world.visits.all().some((visit) => visit.userId === MINH && visit.whereId === whereId);
    const { where } = read();
    expect(where.map(wasThere)).toEqual(where.map(isOfMinh));
    expect(new Set(where.map(wasThere)).size).toBe(2);

    await minh.ask(A.getMyVisitedLocationCounterRequest({ userId: LINH }));
    expect(read().all).toEqual(all);
    world.obstruct('getMyLocations', { refuse: 'OUT_OF_ORDER' });
    const refresh = A.getMyVisitedLocationsRequest({ userId: LINH, refreshing: true });
    await expect(minh.ask(refresh)).rejects.toThrow('OUT_OF_ORDER');
    expect([read().all, minh.read(S.selectMyVisitedLocationRefreshing)]).toEqual([all, false]);
  }),
);

test(
  'a place is marked where the user stands; a visit is deleted from map, counts and mark, by its owner alone',
  inWorld(async ({ world }, open) => {
    const [linh, minh] = [await open(LINH), await open(MINH)];
    const { id, location } = world.places.FOOD.find(({ name }) => name === 'Cơm gà Bà Buội')!;
    const place = { targetPlaceId: id, targetType: 'FOOD' } as const;
    const isVisited = () =>
      linh.read(LocationStoreSelectors.selectLocationFromStore({ foodId: id })).isVisited;
    const mark = (latitude: number) =>
      linh.ask(
        A.createMyLocationRequest({ ...place, myCoordinate: { latitude, longitude: location.longitude! } }),
      );

    await expect(mark(location.latitude! + 0.1)).rejects.toThrow(/^LIMIT_DISTANCE_SIZE$/);
    await mark(location.latitude!);
    await linh.ask(A.getMyVisitedLocationsRequest({ userId: LINH }));
    expect(isVisited()).toBe(true);

    const before = linh.read(S.selectMyVisitedLocationByUserId(LINH));
    const visit = before.food.find(({ foodId }) => foodId === id)!;
    const request = A.deleteMyVisitedLocationRequest({
      visitedLocationId: visit.id!,
      locationId: id,
      targetType: 'FOOD',
    });
    await expect(minh.ask(request)).rejects.toThrow('PERMISSION_DENIED');
    await linh.ask(request);
    expect(isVisited()).toBe(false);
    expect(linh.read(S.selectMyVisitedLocationByUserId(LINH))).toEqual({
      ...before,
      all: before.all.filter((card) => card.id !== visit.id),
      food: before.food.filter((card) => card.id !== visit.id),
      countAll: before.countAll - 1,
      countFood: before.countFood - 1,
    });
  }),
);
