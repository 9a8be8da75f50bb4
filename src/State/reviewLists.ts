import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';

import { POST_TYPE } from '@/Config/posts';

import { keyedList } from './keyedList';
import type { PlaceIds } from './Location/kinds';
import { PostActions } from './Post/actions';

/** What lists keep of a review; the post itself stands in the table of all posts. */
export type ReviewEntry = { id: number; indexAnimation: number; createdAt: string };

/** What a review is about, as new and deleted posts tell it. */
type Reviewed = PlaceIds & {
  storeId?: number | null;
  transportId?: number | null;
  hasCheckIn?: boolean | null;
};

/**
 * The reviews of places, stores or transports, newest first: `total` is how many older ones are left.
 * `keysOf` names the lists in which a review of something stands, none where it belongs to another domain.
 */
export const reviewLists = <State extends object>(
  names: Omit<Parameters<typeof keyedList<State, ReviewEntry>>[0], 'total' | 'refreshing'> & {
    totalNext: NonNullable<Parameters<typeof keyedList<State, ReviewEntry>>[0]['total']>;
  },
  keysOf: (about: Reviewed) => (string | number)[],
) => {
  const { totalNext, ...lists } = names;
  const pages = keyedList<State, ReviewEntry>({ ...lists, total: totalNext });
  // A new or deleted review changes nothing about how many older ones are left.
  const shown = keyedList<State, ReviewEntry>(lists);
  return {
    request: pages.request,
    success: pages.success,
    failure: pages.failure,
    /** Shows a new review at once and takes a deleted one out. */
    followPosts: (builder: ActionReducerMapBuilder<State>) =>
      builder
        .addCase(PostActions.createPostSuccess, (state, { payload: { post } }) => {
          if (post.postType !== POST_TYPE.REVIEW) return;
          const { id, createdAt } = post;
          for (const key of keysOf(post))
            shown.add(state as State, key, { id, createdAt, indexAnimation: 0 });
        })
        .addCase(PostActions.deletePostSuccess, (state, { payload: { postId, postType } }) => {
          if (postType === POST_TYPE.REVIEW) shown.remove(state as State, postId);
        }),
  };
};
