import { createAction, createReducer, type Action, type Reducer } from '@reduxjs/toolkit';

import { POST_PERSIST_KEY } from '@/Config/storageKeys';
import { Images } from '@/Themes/images';

import { persistSlice } from '../persistence';
import type { PostJson, PostState } from './state';

const MAX_STORED = 60;

/** What the feeds open with, then the newest. Posts stand in the order of their ids. */
const chooseStored = ({ postJson, feedTops }: PostState): PostJson => {
  const newest = Object.keys(postJson).slice(-MAX_STORED).reverse().map(Number);
  const ids = new Set([...Object.values(feedTops).flat(), ...newest]);
  const posts = [...ids].flatMap((id) => postJson[id] ?? []).slice(0, MAX_STORED);
  return Object.fromEntries(posts.map((post) => [post.id, post]));
};

type Stored = { postJson: PostJson };
const store = createAction<PostJson>('Post/storePosts');
const storedReducer = persistSlice<Stored, Action>(
  POST_PERSIST_KEY,
  ['postJson'],
  createReducer<Stored>({ postJson: {} }, (builder) =>
    builder.addCase(store, (_, { payload }) => ({ postJson: payload })),
  ),
);

export type StoredState = ReturnType<typeof storedReducer>;

/**
 * Stores a part of the posts beside the whole of them: after a long scroll, writing them all at each reaction
 * would hold up the app.
 */
export const addStorage =
  (reducer: Reducer<PostState>): Reducer<PostState> =>
  (state, action) => {
    const next = reducer(state, action);
    const read = storedReducer(next.stored, action);
    const hasNews = next.postJson !== state?.postJson || next.feedTops !== state.feedTops;
    const stored = hasNews ? storedReducer(read, store(chooseStored(next))) : read;
    return stored === next.stored ? next : { ...next, stored };
  };

/** Numbers stand for pictures of the app, and another version may number them otherwise. */
const renewPicture = (name: string, value: unknown) =>
  typeof value === 'number' && /^(picture|url)/.test(name) ? Images.task_image_default : value;

export const readStored = (stored?: Partial<Stored> | null): PostJson =>
  JSON.parse(JSON.stringify(stored?.postJson ?? {}), renewPicture);
