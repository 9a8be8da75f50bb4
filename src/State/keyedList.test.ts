import { createReducer } from '@reduxjs/toolkit';

import { keyedList } from './keyedList';
import { toPlaceSearch } from './placeSearch';
import { PostActions } from './Post/actions';
import { reviewLists, type ReviewEntry } from './reviewLists';

test('lists of one kind live side by side: pages, flags, totals and deletions of each', () => {
  const state = {
    goods: {} as Record<number, { id: number }[]>,
    loading: {} as Record<number, boolean>,
    refreshing: {} as Record<number, boolean>,
    total: {} as Record<number, number>,
  };
  const goods = keyedList<typeof state, { id: number }>({
    list: 'goods',
    loading: 'loading',
    refreshing: 'refreshing',
    total: 'total',
  });
  goods.request(state, 1);
  goods.request(state, 2, { isRefresh: true });
  expect([state.loading, state.refreshing]).toEqual([
    { 1: true, 2: false },
    { 1: false, 2: true },
  ]);
  goods.success(state, 1, { isFirst: true, data: [{ id: 5 }, { id: 6 }], total: 3 });
  goods.success(state, 1, { data: [{ id: 6 }, { id: 7 }], total: 3 });
  goods.success(state, 2, { isFirst: true, data: [{ id: 8 }], total: 1 });
  goods.request(state, 2);
  goods.failure(state, 2);
  expect([state.loading, state.refreshing]).toEqual([
    { 1: false, 2: false },
    { 1: false, 2: false },
  ]);
  goods.remove(state, 6);
  goods.add(state, 3, { id: 9 });
  expect(state.goods).toEqual({ 1: [{ id: 5 }, { id: 7 }], 2: [{ id: 8 }], 3: [{ id: 9 }] });
  expect(state.total).toEqual({ 1: 2, 2: 1 });
});

test('a new review stands in front at once, a deleted one leaves; others are none of its business', () => {
  const initial = {
    reviews: {} as Record<string, ReviewEntry[]>,
    loading: {} as Record<string, boolean>,
    left: {} as Record<string, number>,
  };
  const reviews = reviewLists<typeof initial>(
    { list: 'reviews', loading: 'loading', totalNext: 'left' },
    ({ storeId }) => (storeId ? [storeId] : []),
  );
  const held = {
    reviews: { 3: [{ id: 1, indexAnimation: 0, createdAt: 'a' }] },
    loading: {},
    left: { 3: 15 },
  };
  const reducer = createReducer(initial, (builder) => void reviews.followPosts(builder));
  const post = { id: 2, createdAt: 'b', postType: 'REVIEW', storeId: 3 };
  const ids = (state: typeof initial) => [state.reviews[3]?.map(({ id }) => id), state.left[3]];
  const create = (changes: object) =>
    PostActions.createPostSuccess({ post: { ...post, ...changes } as never });

  expect(ids(reducer(held, create({})))).toEqual([[2, 1], 15]);
  expect(ids(reducer(initial, create({})))).toEqual([[2], undefined]);
  expect(reducer(held, create({ storeId: null, whereId: 3 }))).toBe(held);
  expect(reducer(held, create({ postType: 'EXPERIENCE' }))).toBe(held);
  expect(ids(reducer(held, PostActions.deletePostSuccess({ postId: 1, postType: 'REVIEW' })))).toEqual([
    [],
    15,
  ]);
});

test.each([
  [{}, {}, undefined],
  [{ filter: { distance: 5, minPrice: null } }, { distanceType: 'km', distance: '5' }, undefined],
  [
    { filter: { minPrice: 0, maxPrice: 20, point: 4 }, order: { filterBy: 'averagePoint', value: 'DESC' } },
    { minPrice: 0, maxPrice: 20, minAveragePoint: 4 },
    { averagePoint: 'DESC' },
  ],
] as const)('the choice %j is searched for', (choice, placeSearch, placeSort) => {
  expect(toPlaceSearch(choice)).toEqual({ placeSearch, placeSort });
});
