import { createReducer } from '@reduxjs/toolkit';

import { COMMENT_STORE_PERSIST_KEY } from '@/Config/storageKeys';

import { keepDrafts } from '../boundedStorage';
import { keepUnsent } from '../failedComment';
import { addLoadingFlags } from '../loadingFlags';
import { persistSlice } from '../persistence';
import { PostActions } from '../Post/actions';
import { CommentStoreActions as A } from './actions';
import { addPageCases } from './pageCases';
import { addReactions } from './reactionCases';
import type { CommentCount, CommentRecord } from './records';
import { checkHoldsRefused, dropPost, initialState, refuseUnsaved, type CommentState } from './state';
import { addWriteCases } from './writeCases';

const reducer = createReducer(initialState, (builder) => {
  builder.addCase(A.keepDraft, (state, { payload: { postId, draft } }) => {
    if (draft) state.draftJson[postId] = draft;
    else delete state.draftJson[postId];
  });
  builder.addCase(PostActions.deletePostSuccess, (state, { payload }) => dropPost(state, payload.postId));
  builder.addCase(PostActions.deleteItemPostJson, (state, { payload: { postId } }) => {
    if (!postId) return;
    // It stays for the user to read, as long as the app runs.
    refuseUnsaved(state, postId);
    if (!checkHoldsRefused(state, postId)) dropPost(state, postId);
  });
  addPageCases(builder);
  addWriteCases(builder);
  addReactions(builder);
  addLoadingFlags(builder, {
    deleteCommentLoading: A.deleteCommentRequest,
  });
});

export const CommentStoreReducer = persistSlice(
  COMMENT_STORE_PERSIST_KEY,
  ['draftJson', 'commentListJson', 'childCommentListJson'],
  reducer,
  { draftJson: keepDrafts(), commentListJson: keepUnsent, childCommentListJson: keepUnsent },
);

type Store = { commentStore: CommentState };
type Name = keyof CommentState;
type NamesOf<Entry> = { [Key in Name]: CommentState[Key] extends Record<number, Entry> ? Key : never }[Name];

const noComments: CommentRecord[] = [];
const noCount: Partial<CommentCount> = {};

const list = (name: 'commentListJson' | 'childCommentListJson') => (id: number) => (store: Store) =>
  store.commentStore[name][id] ?? noComments;
const flag = (name: NamesOf<boolean>) => (id: number) => (store: Store) => !!store.commentStore[name][id];
const count =
  (name: 'commentCountJson' | 'childCommentCountJson') =>
  (id: number) =>
  (store: Store): Partial<CommentCount> =>
    store.commentStore[name][id] ?? noCount;

export const CommentStoreSelectors = {
  selectCommentList: list('commentListJson'),
  selectCommentLoading: flag('commentLoadingJson'),
  selectCommentCount: count('commentCountJson'),
  selectChildCommentList: list('childCommentListJson'),
  selectChildCommentLoading: flag('childCommentLoadingJson'),
  selectChildCommentPreviousLoading: flag('childCommentPreviousLoadingJson'),
  selectChildCommentCount: count('childCommentCountJson'),
  selectCreateCommentLoading: flag('createCommentLoading'),
  selectHoldsRefused: (postId: number) => (store: Store) => checkHoldsRefused(store.commentStore, postId),
  selectDraft:
    (postId: number) =>
    ({ commentStore }: Store) =>
      commentStore.draftJson[postId],
  selectDeleteCommentLoading: ({ commentStore }: Store) => commentStore.deleteCommentLoading,
};
