/*
 * Runs the place routines end to end: a test opens a phone in a simulated world, dispatches
 * requests through `ask`, and reads the outcome through selectors. Lists hold entries only, so the
 * tests look up the matching records in the store of places. The world can delay or refuse a named
 * query, which is how late answers and failures are brought about.
 */
import { PostActions } from '../Post';
import { inWorld } from '../testWorld';
import { LocationStoreSelectors } from '../LocationStore';
import { LocationActions as A, LocationSelectors as S } from '.';

/**
 * Jest lifts `jest.mock` calls above the imports and lets their factories use outer variables only
 * if the name starts with "mock". The value is read when `current` is called, not when the factory
 * runs.
 */
const mockPosition = { latitude: 16.0617, longitude: 108.247, heading: 0, isMock: false, isRough: false };
jest.mock('@/Device/position', () => ({
  position: {
    servicesEnabled: async () => true,
    permission: async () => 'granted',
    current: async () => mockPosition,
  },
}));
// Work meant to wait for interactions runs at once, so no test depends on animations ending.
jest.mock('@/Device/lifecycle', () => ({
  lifecycle: { afterInteractions: (run: () => void) => run(), onState: () => () => undefined },
}));

const LINH = 1;

test(
  'the tabs of the choice of a place: each with its own pages and number, a refused page leaves them',
  inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    const ask = (type: 'ALL' | 'SAVED' | 'VISITED', offset = 0, q = '') =>
      phone.ask(A.getLocationRequest({ type, offset, q }));
    const read = (type: 'ALL' | 'SAVED' | 'VISITED') => phone.read(S.selectListLocation)[type];
    const place = (entry: object) => phone.read(LocationStoreSelectors.selectLocationFromStore(entry));

    // The tabs are asked for at the same time on purpose: no request may cancel or overwrite
    // another tab's.
    await Promise.all([ask('ALL'), ask('SAVED'), ask('VISITED')]);
    const [first] = read('ALL');
    expect(first).toMatchObject({ distance: expect.any(Number) });
    expect(place(first!)).toMatchObject({ name: expect.any(String) });
    // Whether a place is saved or visited is told by its record in the store, not by the list
    // entry, so this also proves that the records arrived.
    expect(read('SAVED').every((entry) => place(entry).isSaved)).toBe(true);
    expect(read('VISITED').every((entry) => place(entry).isVisited)).toBe(true);

    const visits = world.visits.where(({ userId }) => userId === LINH).length;
    expect(phone.read(S.selectCount('VISITED'))).toBe(visits);
    expect(phone.read(S.selectCount('ALL'))).toBeGreaterThan(visits);
    // The number of entries already loaded is the next offset. The loop ends only if each page
    // adds some, and the set below shows that no page repeats an entry.
    while (read('VISITED').length < visits) await ask('VISITED', read('VISITED').length);
    expect(new Set(read('VISITED').map(({ id }) => id)).size).toBe(visits);

    // Offset 0 starts the list anew, so the search replaces the pages loaded above.
    await ask('ALL', 0, 'ca phe');
    expect(read('ALL').length).toBeGreaterThan(0);
    const found = read('ALL');
    world.obstruct('searchPlaces', { refuse: 'OUT_OF_ORDER' });
    await expect(ask('ALL', found.length, 'ca phe')).rejects.toThrow('OUT_OF_ORDER');
    // After the refusal the earlier page is still there and the tab no longer counts as loading.
    expect([read('ALL'), phone.read(S.selectLoading('ALL'))]).toEqual([found, false]);
  }),
);

test(
  'two searches fill one list: what was asked last stays, also when an older answer comes later',
  inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    // The two helpers go through different routines and queries, yet both fill the list that
    // `selectLocationSearch` reads.
    const search = (q: string) => phone.ask(A.getLocationSearchRequest({ filter: { placeSearch: { q } } }));
    const searchOwn = (q: string) =>
      phone.ask(A.searchTavuroLocationRequest({ q, includeMyLocationRequested: true }));
    const names = () => phone.read(S.selectLocationSearch).map(({ name }) => name);

    // Only `searchPlaces` is slowed, so the search asked second is answered first.
    world.obstruct('searchPlaces', { delay: 300 });
    const slow = search('mi quang');
    await searchOwn('bo ke');
    expect(names()).toContain('Bờ kè Mân Thái');
    // The older search is still under way, so loading stays true although the list is already
    // filled.
    expect(phone.read(S.selectLoadingLocationSearch)).toBe(true);
    await slow;
    // The late answer to "mi quang" has arrived by now and must not replace the newer result.
    expect(names()).toContain('Bờ kè Mân Thái');
    expect(phone.read(S.selectLoadingLocationSearch)).toBe(false);

    world.obstruct('searchPlaces', { delay: 300 });
    // Here both requests use the same routine, and the names must fit the one asked last.
    await Promise.all([search('m'), search('mi quang')]);
    expect(names().every((name) => name?.includes('Mì Quảng'))).toBe(true);
    expect(phone.read(S.selectTotalLocationSearch)).toBe(names().length);
  }),
);

test(
  'a place opens by its kind and id, whatever names it; what is none or not to be seen is refused',
  inWorld(async ({ world }, open) => {
    const [linh, guest] = [await open(LINH), await open()];
    const own = world.places.WHERE.find(({ name }) => name === 'Bờ kè Mân Thái')!;
    const ask = (app: typeof linh, place: object) => app.ask(A.getLocationByIdWithTypeRequest(place));

    // Id 12 exists as a sight and as a food place, so the kind has to decide. The second id is
    // text, as it would be in a link.
    const answers = await Promise.all([
      ask(linh, { whereId: 12 }),
      ask(linh, { foodId: '12' }),
      ask(linh, { whereId: own.id }),
    ]);
    expect(answers).toMatchObject([
      { whereId: 12, name: world.places.WHERE.need(12).name },
      { foodId: 12, name: world.places.FOOD.need(12).name },
      { verifyStatus: 'REQUESTED' },
    ]);
    // The routine hands its caller the same detail it puts in the store.
    expect(linh.read(LocationStoreSelectors.selectLocationFromStoreById(12, 'FOOD'))).toEqual(answers[1]);

    // The guest may not see a place that is only requested. "abc" is no id, and `storeId` belongs
    // to none of the main kinds, so it leaves no id to ask for; each ends in the same error.
    for (const place of [{ whereId: own.id }, { whereId: 'abc' }, { storeId: 1 }])
      await expect(ask(guest, place)).rejects.toThrow('OBJECT_NOT_FOUND');
  }),
);

test(
  'places like another one come without it; spas have none',
  inWorld(async (_, open) => {
    const phone = await open();
    await phone.ask(A.getTopSuggestionLocationRequest({ id: 1, type: 'WHERE' }));
    await phone.ask(A.getTopSuggestionLocationRequest({ id: 1, type: 'SPA' }));
    const list = phone.read(S.selectTopSuggestionLocation(1, 'WHERE'))!;
    expect(list.length).toBeGreaterThan(0);
    expect(list.map(({ id }) => id)).not.toContain(1);
    expect(
      phone.read(LocationStoreSelectors.selectLocationFromStoreById(list[0]!.id, 'WHERE')),
    ).toMatchObject({
      name: expect.any(String),
    });
    // No list at all, rather than an empty one: for spas the routine returns before it reports a
    // success.
    expect(phone.read(S.selectTopSuggestionLocation(1, 'SPA'))).toBeUndefined();
  }),
);

test(
  'reviews come by time; a new one stands in front of both lists if its writer was there, a deleted one leaves',
  inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    const ids = (hasCheckIn = false) =>
      phone.read(S.selectLocationReviews(1, 'WHERE', hasCheckIn)).map(({ id }) => id);
    const ask = (more: object) =>
      phone.ask(A.getLocationReviewsRequest({ locationId: 1, locationType: 'WHERE', ...more }));

    await ask({ firstPage: true });
    // Each further page asks for reviews older than the last one loaded, until none are left to
    // come.
    while (phone.read(S.selectLocationReviewsTotalNext(1, 'WHERE'))! > 0)
      await ask({ createdAtLt: phone.read(S.selectLocationReviews(1, 'WHERE')).at(-1)!.createdAt });
    const all = ids();
    expect(all.length).toBeGreaterThan(20);
    expect(new Set(all).size).toBe(all.length);
    await ask({ firstPage: true, hasCheckIn: true });
    expect(ids(true).length).toBeLessThan(all.length);
    const checkedIn = ids(true);

    // The visit must exist before the review is written, as it is what puts the review in the list
    // of those who were there.
    world.visits.add({ userId: LINH, whereId: 1, createdAt: new Date().toISOString() });
    await phone.ask(
      PostActions.createPostRequest({
        postType: 'REVIEW',
        point: 100,
        content: 'Đẹp',
        tagPostRequest: { whereId: 1 },
      }),
    );
    const [created] = ids();
    expect([ids(), ids(true)]).toEqual([
      [created, ...all],
      [created, ...checkedIn],
    ]);
    await phone.ask(PostActions.deletePostRequest({ postId: created!, postType: 'REVIEW' }));
    // Both lists must be exactly as before, with nothing else lost or moved.
    expect([ids(), ids(true)]).toEqual([all, checkedIn]);
  }),
);
