import { DishStoreSelectors } from '../DishStore';
import { LocationStoreActions, LocationStoreSelectors } from '../LocationStore';
import { PostActions, PostSelectors } from '../Post';
import { inWorld, type Phone } from '../testWorld';
import { HomeActions as A, HomeSelectors as S } from '.';

const mockStored = new Map<string, string>();
jest.mock('@/Device/storage', () => ({
  storage: {
    getItem: async (key: string) => mockStored.get(key) ?? null,
    setItem: async (key: string, text: string) => void mockStored.set(key, text),
    removeItem: async (key: string) => void mockStored.delete(key),
  },
}));
beforeEach(() => mockStored.clear());

const SECTIONS = [
  ['famous places', S.selectLocationFamousList, S.selectLocationFamousTotal, A.getLocationFamousRequest],
  ['favourites', S.selectLocationFavoriteList, S.selectLocationFavoriteTotal, A.getLocationFavoriteRequest],
  [
    'experiences',
    S.selectFascinatingExperienceList,
    S.selectFascinatingExperienceTotal,
    A.getFascinatingExperienceRequest,
  ],
  ['plans', S.selectSettingSharePlanList, S.selectSettingSharePlanTotal, A.getSettingSharePlanRequest],
  ['stays', S.selectPlaceMustStayList, S.selectPlaceMustStayTotal, A.getPlacesMustStayRequest],
  ['dishes', S.selectDishMustTryList, S.selectDishMustTryTotal, A.getDishesMustTryRequest],
] as const;

/** Whether all that the sections point to can be drawn. */
const isDrawn = ({ read }: Phone) => {
  const places = [...read(S.selectLocationFavoriteList), ...read(S.selectPlaceMustStayList)];
  const posts = [...read(S.selectFascinatingExperienceList), ...read(S.selectSettingSharePlanList)];
  return (
    places.every((entry) => read(LocationStoreSelectors.selectLocationFromStore(entry)).name) &&
    posts.every(({ id }) => read(PostSelectors.selectPostById(id))) &&
    read(S.selectDishMustTryList).every(({ id }) => read(DishStoreSelectors.selectDishById(id)).name)
  );
};

test(
  'a refresh fills all sections; each goes on to its end, and a refused page leaves what is there',
  inWorld(async ({ world }, open) => {
    const phone = await open();
    const refresh = phone.ask(A.refreshHomeRequest());
    expect(phone.read(S.selectHomeRefreshing)).toBe(true);
    await refresh;
    expect(phone.read(S.selectHomeRefreshing)).toBe(false);
    expect(isDrawn(phone)).toBe(true);

    for (const [name, selectList, selectTotal, request] of SECTIONS) {
      const ids = () => phone.read(selectList).map(({ id }: { id: number }) => id);
      expect([name, ids().length]).toEqual([name, 10]);
      const total = phone.read(selectTotal);
      expect(total).toBeGreaterThan(20);
      while (ids().length < total) await phone.ask(request({ offset: ids().length }));
      expect(new Set(ids()).size).toBe(total);
    }
    expect(isDrawn(phone)).toBe(true);

    const postId = phone.read(S.selectSettingSharePlanList)[0]!.id;
    const plans = phone.read(S.selectSettingSharePlanTotal);
    phone.dispatch(PostActions.deletePostSuccess({ postId, postType: 'SHARE_PLAN' }));
    expect([isDrawn(phone), phone.read(S.selectSettingSharePlanTotal)]).toEqual([true, plans - 1]);

    world.obstruct('getFamousPlaces', { refuse: 'OUT_OF_ORDER' });
    const famous = phone.read(S.selectLocationFamousList);
    await expect(phone.ask(A.getLocationFamousRequest({ isRefresh: true }))).rejects.toThrow('OUT_OF_ORDER');
    expect(phone.read(S.selectLocationFamousList)).toBe(famous);
    expect(phone.read(S.selectLocationFamousRefreshing)).toBe(false);

    world.obstruct('getPlacesMustStay', { refuse: 'OUT_OF_ORDER' });
    await expect(phone.ask(A.refreshHomeRequest())).rejects.toThrow('OUT_OF_ORDER');
    expect(phone.read(S.selectHomeRefreshing)).toBe(false);
  }),
);

test(
  'the next launch opens with the first page of each section, whatever else was looked at since',
  inWorld(async ({ world }, open) => {
    const first = await open();
    await first.ask(A.refreshHomeRequest());
    await first.ask(A.getLocationFavoriteRequest({ offset: 10 }));
    const others = Array.from({ length: 300 }, (_, index) => [5000 + index, { id: 5000 + index, name: 'x' }]);
    first.dispatch(LocationStoreActions.addLocationJson({ data: { WHERE: Object.fromEntries(others) } }));
    await first.leave();

    world.obstruct('POST /graphql', { drop: true, times: 100 });
    const next = await open();
    for (const [name, selectList, selectTotal] of SECTIONS)
      expect([name, next.read(selectList).length, next.read(selectTotal)]).toEqual([name, 10, 0]);
    expect(isDrawn(next)).toBe(true);
  }),
);

test(
  'places around: the list of one kind and the overview never end up in each other',
  inWorld(async ({ world }, open) => {
    const phone = await open();
    const coordinates = { latitude: 16.06, longitude: 108.22 };
    const askFood = (offset = 0) =>
      phone.ask(
        A.getLocationAroundByTypeRequest({
          locationType: 'FOOD',
          coordinates,
          offset,
          filter: { distance: 3 },
          order: { filterBy: 'distanceSortType', value: 'DESC' },
        }),
      );
    const askAll = () => phone.ask(A.getLocationAroundRequest({ coordinates }));
    const metres = (kind: 'FOOD' | 'STAY') =>
      phone.read(S.selectLocationAroundList(kind)).map(({ distance }) => distance!);

    world.obstruct('getOverviewLocationAround', { delay: 300 });
    const overview = askAll();
    await askFood();
    await askFood(10);
    await overview;
    expect(metres('FOOD').length).toBeGreaterThan(10);
    expect(metres('FOOD')).toEqual(metres('FOOD').toSorted((a, b) => b - a));
    expect(Math.max(...metres('FOOD'))).toBeLessThanOrEqual(3000);
    expect(metres('STAY')).toEqual(metres('STAY').toSorted((a, b) => a - b));
    expect(phone.read(S.selectLocationAroundTotal('STAY'))).toBeGreaterThan(10);

    world.obstruct('searchPlaces', { delay: 300 });
    await Promise.all([askFood(metres('FOOD').length), askAll()]);
    expect(metres('FOOD')).toHaveLength(10);
    expect(metres('FOOD')).toEqual(metres('FOOD').toSorted((a, b) => a - b));
    expect(phone.read(S.selectLocationAroundLoading('FOOD'))).toBe(false);
  }),
);
