/*
 * Checks the store of places through its actions and its selector: how answers are merged, how
 * marks are set, and what is left after a deletion or a log-out. Most tests dispatch success
 * actions straight to a fresh store; the last one goes through requests, with two users on one
 * made-up world.
 */
import { BookmarkActions } from '../Bookmark/actions';
import { ContributeActions } from '../Contribute/actions';
import { MyLocationActions } from '../MyLocation/actions';
import { ProfileActions } from '../Profile';
import { startStore } from '../testStore';
import { inWorld } from '../testWorld';
import { LocationStoreActions as A, LocationStoreSelectors as S } from '.';

const start = () => {
  // Each call makes a new store, so no test sees the places of another. The read helper takes the
  // state anew each time, so it shows the effect of earlier dispatches.
  const store = startStore({});
  const read = (record: object) => S.selectLocationFromStore(record)(store.getState());
  const add = (data: object) => store.dispatch(A.addLocationJson({ data }));
  return { ...store, read, add };
};

test('a place is the sum of its answers: what is there wins, also when it is empty; lists are replaced', () => {
  const { add, read } = start();
  add({ FOOD: { 8: { id: 8, distance: 350, phone: '1', mediaContents: [{ id: 1 }, { id: 2 }] } } });
  // Here phone is present with the value undefined and overwrites '1', while distance is absent
  // and stays 350. The new mediaContents replaces both old entries.
  add({ FOOD: { 8: { id: 8, phone: undefined, mediaContents: [{ id: 3 }] } }, WHERE: { 8: { id: 8 } } });
  // toEqual treats a field that is undefined like a missing one, so phone isn't listed.
  expect(read({ foodId: 8 })).toEqual({ id: 8, distance: 350, mediaContents: [{ id: 3 }] });
  // toBe asks for the very same object: '8' and 8 lead to one record, and foodId goes before the
  // plain id 99.
  expect(read({ foodId: '8', id: 99 })).toBe(read({ foodId: 8 }));
  expect(read({ whereId: 8 })).toEqual({ id: 8 });
  // Two places that aren't held share one empty record, so reading an unknown place gives no new
  // object each time.
  expect(read({ spaId: 8 })).toBe(read({ spaId: 9 }));
});

test('marks change the one place that is held, and make none', () => {
  const { add, read, dispatch } = start();
  // The same id under two kinds: a mark for FOOD must leave WHERE untouched.
  add({ FOOD: { 8: { id: 8 } }, WHERE: { 8: { id: 8 } } });
  const bookmark = { id: 1, type: 'LOCATION', locationId: 8, locationType: 'FOOD' } as const;
  const visit = { targetPlaceId: 8, targetType: 'FOOD' } as const;

  dispatch(BookmarkActions.createBookmarkSuccess({ foodId: 8, bookmarkType: 'LOCATION' }));
  // Place 9 isn't held, and the mark must not create it; it is read as an empty record below.
  dispatch(BookmarkActions.createBookmarkSuccess({ foodId: 9, bookmarkType: 'LOCATION' }));
  dispatch(MyLocationActions.createMyLocationSuccess(visit));
  expect(read({ foodId: 8 })).toEqual({ id: 8, isSaved: true, isVisited: true });
  expect([read({ whereId: 8 }), read({ foodId: 9 })]).toEqual([{ id: 8 }, {}]);

  dispatch(BookmarkActions.deleteBookmarkSuccess({ ...bookmark, type: 'POST' }));
  dispatch(BookmarkActions.deleteBookmarkSuccess(bookmark));
  expect(read({ foodId: 8 })).toEqual({ id: 8, isSaved: false, isVisited: true });
});

test('a deleted place goes, an accepted one passes to an administrator', () => {
  const { add, read, dispatch } = start();
  add({ STAY: { 1: { id: 1, creatorName: 'Linh' }, 2: { id: 2 } } });
  const adminProfile = { id: 112, name: 'Tavuro', avatar: { urlTiny: 'tiny', urlBlur: 'blur' } };
  // With an adminProfile the place stays and takes that profile's name and picture. The next call
  // has none, so place 2 is removed.
  dispatch(ContributeActions.deleteLocationSuccess({ id: 1, locationType: 'STAY', adminProfile }));
  dispatch(ContributeActions.deleteLocationSuccess({ id: 2, locationType: 'STAY' }));
  expect(read({ stayId: 1 })).toMatchObject({ id: 1, creatorName: 'Tavuro', creatorAvatar: 'tiny' });
  expect(read({ stayId: 2 })).toEqual({});
});

test('after a log-out the public places are left, without the marks and proposals of the former user', () => {
  const { add, read, dispatch } = start();
  const marks = { isSaved: true, isVisited: true, myRankingPoint: 4, locationRequest: { name: 'new' } };
  // Any verifyStatus other than the accepted one keeps a place from staying. Place 1 has none and
  // so counts as public.
  const others = { 2: { id: 2, verifyStatus: 'REQUESTED' }, 3: { id: 3, verifyStatus: 'EDIT_REJECTED' } };
  add({ SPA: { 1: { id: 1, ...marks }, ...others } });
  dispatch(ProfileActions.logout());
  // The marks are set back to false, false and 0, while locationRequest is dropped altogether.
  expect(read({ spaId: 1 })).toEqual({ id: 1, isSaved: false, isVisited: false, myRankingPoint: 0 });
  expect([read({ spaId: 2 }), read({ spaId: 3 })]).toEqual([{}, {}]);
});

test(
  'what the services answer is held, each user with marks of their own',
  inWorld(async ({ world }, open) => {
    const [linh, minh] = [await open(1), await open(2)];
    const ask = BookmarkActions.getLocationBookmarkRequest({ bookmarkType: 'LOCATION_ALL' });
    // Both ask first, so that each store is filled from that user's own bookmarks.
    await Promise.all([linh.ask(ask), minh.ask(ask)]);
    // Found in the world rather than written as a fixed id; the test needs user 1 to have a
    // bookmark of a FOOD place there.
    const row = world.bookmarks.find(({ userId, foodId }) => userId === 1 && !!foodId)!;
    const read = (app: typeof linh) => app.read(S.selectLocationFromStore({ foodId: row.foodId }));
    expect(read(linh)).toMatchObject({ foodId: row.foodId, isSaved: true });

    const { id, foodId: locationId } = row;
    const bookmark = { id, locationId: locationId!, type: 'LOCATION', locationType: 'FOOD' } as const;
    // Tried while the bookmark still exists, so the refusal is about whose it is and not about a
    // missing row.
    await expect(minh.ask(BookmarkActions.deleteBookmarkRequest(bookmark))).rejects.toThrow(
      'PERMISSION_DENIED',
    );
    await linh.ask(BookmarkActions.deleteBookmarkRequest(bookmark));
    // The record stays held after the deletion; only its mark has changed.
    expect(read(linh)).toMatchObject({ isSaved: false });
  }),
);
