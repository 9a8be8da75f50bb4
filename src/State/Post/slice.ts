import { createReducer, type ActionReducerMapBuilder } from '@reduxjs/toolkit';

import { PROGRESS_STEP } from '@/Config/posts';
import { POST_PERSIST_KEY } from '@/Config/storageKeys';
import { isNilOrEmpty } from '@/Utils/isNilOrEmpty';

import { addLoadingFlags } from '../loadingFlags';
import { pagedList } from '../pagedList';
import { CACHE_GATHERING, persistSlice } from '../persistence';
import { PostActions as A, type TaggedUser } from './actions';
import { formatPostById } from './formatters';
import { addOtherDomainCases } from './otherDomainCases';
import { dropPost, initialState, keepPost, keepPosts, type PostState } from './state';
import { chooseStored } from './storedPosts';

type Builder = ActionReducerMapBuilder<PostState>;

/** A share that ends leaves the new post that is still on its way alone. */
const endCreation = (state: PostState, isShare?: boolean) => {
  if (isShare && state.createPostLoading) return;
  state.createPostLoading = false;
  state.progressPostUser = PROGRESS_STEP.FINISH;
};

const addCreationCases = (builder: Builder) =>
  builder
    .addCase(A.setProgressPostUser, (state, { payload: { progress, isShare } }) => {
      // The bar belongs to the new post that is on its way.
      if (!isShare || !state.createPostLoading) state.progressPostUser = progress;
    })
    .addCase(A.createPostRequest, (state) => {
      if (state.createPostLoading) return;
      state.createPostLoading = true;
      state.progressPostUser = PROGRESS_STEP.FIRST_PROGRESS;
    })
    .addCase(A.createPostSuccess, (state, { payload: { post, isShare } }) => {
      keepPosts(state, { [post.id]: formatPostById(post) });
      state.feedTops.created = [post.id];
      endCreation(state, isShare);
    })
    .addCase(A.createPostFailure, (state, { payload }) => endCreation(state, payload?.isShare))
    .addCase(A.createSharePostSuccess, (state, { payload: { post, postId } }) => {
      const source = state.postJson[postId];
      if (source) source.social.totalShare += 1;
      keepPosts(state, { [post.id]: formatPostById(post) });
    });

const addCacheCases = (builder: Builder) =>
  builder
    .addCase(A.importDataPostJson, (state, { payload }) => keepPosts(state, payload.data))
    .addCase(A.importItemPostJson, (state, { payload: { data } }) => {
      if (data && !isNilOrEmpty(data)) keepPost(state, formatPostById(data));
    })
    .addCase(A.deleteItemPostJson, (state, { payload: { postId } }) => {
      if (postId) dropPost(state, postId);
    })
    .addCase(A.getPostById, (state, { payload: id }) => {
      delete state.unansweredPosts[id];
    })
    .addCase(A.getPostByIdFailure, (state, { payload: id }) => {
      state.unansweredPosts[id] = true;
    })
    .addCase(A.deletePostRequest, (state, { payload }) => {
      state.deletingPosts[payload.postId] = true;
    })
    .addCase(A.deletePostFailure, (state, { payload }) => {
      delete state.deletingPosts[payload.postId];
    })
    .addCase(A.deletePostSuccess, (state, { payload }) => {
      delete state.deletingPosts[payload.postId];
      dropPost(state, payload.postId);
    });

const taggedUsers = pagedList<PostState, TaggedUser>({
  list: 'listTaggedUser',
  total: 'totalTaggedUser',
  filter: 'taggedPostId',
});
const addTaggedUserCases = (builder: Builder) =>
  builder
    .addCase(A.getTaggedUserPostRequest, (state, { payload: { postId } }) =>
      taggedUsers.request(state, { filter: postId }),
    )
    .addCase(A.getTaggedUserPostSuccess, (state, { payload }) =>
      taggedUsers.success(state, {
        isFirst: payload.offset === 0,
        filter: payload.postId,
        data: payload.listTaggedUser,
        total: payload.count,
      }),
    );

export const PostReducer = persistSlice(
  POST_PERSIST_KEY,
  ['postJson'],
  createReducer(initialState, (builder) => {
    addCreationCases(builder);
    addCacheCases(builder);
    addTaggedUserCases(builder);
    addOtherDomainCases(builder);
    addLoadingFlags(builder, {
      loadingPost: A.getPostById,
      updatingPost: A.updatePostRequest,
    });
  }),
  { postJson: chooseStored },
  CACHE_GATHERING,
);
