import { createAction, createReducer, type Action, type Reducer } from '@reduxjs/toolkit';

import { POST_PERSIST_KEY } from '@/Config/storageKeys';
import { Images } from '@/Themes/images';

import { persistSlice } from '../persistence';
import type { PostJson, PostState } from './state';

/** Enough for what the lists open with at the next launch. */
const MAX_STORED = 60;

/** Posts stand in the order of their ids, the newest at the end. */
const chooseStored = (posts: PostJson): PostJson =>
  Object.fromEntries(Object.entries(posts).slice(-MAX_STORED));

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
    const hasNews = next.postJson !== state?.postJson;
    const stored = hasNews ? storedReducer(read, store(chooseStored(next.postJson))) : read;
    return stored === next.stored ? next : { ...next, stored };
  };

/** Numbers stand for pictures of the app, and another version may number them otherwise. */
const renewPicture = (name: string, value: unknown) =>
  typeof value === 'number' && /^(picture|url)/.test(name) ? Images.task_image_default : value;

export const readStored = (stored?: Partial<Stored> | null): PostJson =>
  JSON.parse(JSON.stringify(stored?.postJson ?? {}), renewPicture);
