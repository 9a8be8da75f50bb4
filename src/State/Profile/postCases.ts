/*
 * Keeps the signed-in user's grid, post counts, months and opened lists in step with posts that
 * are created, shared, updated or deleted. A new post goes through addNewPost and one that leaves
 * the profile through takeOutOfGrid, and both write the user record with mergeUser. The remaining
 * lists live directly on the profile state and are filtered in the cases themselves.
 */
import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';

import { FORMAT_MM_YYYY } from '@/Config/dates';
import { SHOW_ON_MODE } from '@/Config/posts';
import { formatDate } from '@/Utils/dates';

import { PostActions } from '../Post/actions';
import type { PostEntry, UserRecord } from './records';
import { mergeUser, type ProfileState } from './state';

type NewPost = { id: number; createdAt: string; showOnProfile?: boolean | null };

/** Nothing while the profile itself is not there: the number tells that it is. */
const countPost = ({ totalPost }: UserRecord = {}, by: number) =>
  totalPost === undefined ? undefined : { totalPost: totalPost + by };

/** A new post opens the user's grid and stands for its month. */
const addNewPost = (state: ProfileState, { id, createdAt, showOnProfile }: NewPost) => {
  // A post whose showOnProfile is false, null or missing changes neither the grid nor the months.
  if (!showOnProfile || !state.currentUserId) return;
  const user = state.objectUsers[state.currentUserId];
  const { postAll = [], countPostAll = 0 } = user ?? {};
  // A page that was read meanwhile may have brought and counted it.
  const others = postAll.filter((entry) => entry.id !== id);
  // With 12 counted, a post not yet in postAll makes it 13. If a page has already brought it,
  // others is shorter than postAll, 0 is added and 12 stays. When the total is unknown, countPost
  // gives undefined, and spreading that adds no field.
  mergeUser(state, state.currentUserId, {
    postAll: [{ id, indexAnimation: 0, createdAt }, ...others],
    countPostAll: countPostAll + Number(others.length === postAll.length),
    ...countPost(user, 1),
  });
  const title = formatDate(createdAt, FORMAT_MM_YYYY);
  // A month already listed keeps its place and only changes the post that stands for it. Otherwise
  // a new month goes to the front.
  const month = state.postTime.find((entry) => entry.title === title);
  if (month) Object.assign(month, { id, postId: id });
  else state.postTime.unshift({ id, postId: id, indexAnimation: 0, title });
};

const isNot =
  (postId: number) =>
  ({ id }: Pick<PostEntry, 'id'>) =>
    id !== postId;

/**
 * With 3 posts loaded of 20, taking one out leaves 2 in the grid and 20 - (3 - 2) = 19 in the
 * count, and totalPost changes by 2 - 3 = -1. A post that is not loaded gives a difference of 0.
 */
const takeOutOfGrid = (state: ProfileState, postId: number) => {
  const user = state.objectUsers[state.currentUserId ?? 0];
  const { postAll = [], countPostAll = 0 } = user ?? {};
  const rest = postAll.filter(isNot(postId));
  // The count is the server's: further pages may still be to come.
  mergeUser(state, state.currentUserId, {
    postAll: rest,
    countPostAll: countPostAll - (postAll.length - rest.length),
    ...countPost(user, rest.length - postAll.length),
  });
};

/** What becomes of the signed-in user's posts. */
export const addPostCases = (builder: ActionReducerMapBuilder<ProfileState>) =>
  builder
    .addCase(PostActions.createPostSuccess, (state, { payload }) => addNewPost(state, payload.post))
    .addCase(PostActions.createSharePostSuccess, (state, { payload }) => addNewPost(state, payload.post))
    .addCase(PostActions.updatePostSuccess, (state, { payload }) => {
      if (payload.showOnMode !== SHOW_ON_MODE.COMMUNITY) return;
      takeOutOfGrid(state, payload.id);
      const rest = state.listPostProfile.filter(isNot(payload.id));
      // The lengths are compared before the list is replaced, so the total falls only if the list
      // held the post.
      if (rest.length < state.listPostProfile.length) state.totalListPostProfile -= 1;
      state.listPostProfile = rest;
    })
    .addCase(PostActions.deletePostSuccess, (state, { payload: { postId } }) => {
      takeOutOfGrid(state, postId);
      const isOther = isNot(postId);
      state.listPostProfile = state.listPostProfile.filter(isOther);
      const { postLocationDetail, postTimeDetail, postLocationSearch, postTimeSearch } = state;
      // Flattening gathers the same group objects that the state holds, so assigning listPost
      // changes the state itself. A group whose last post goes stays with an empty list.
      for (const group of [postLocationDetail, postTimeDetail, postLocationSearch, postTimeSearch].flat())
        group.listPost = group.listPost.filter(isOther);
    });
