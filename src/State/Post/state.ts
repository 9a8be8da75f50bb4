import { current } from '@reduxjs/toolkit';

import { mergeRecords } from '../mergeRecords';
import type { OpenReactions } from '../ReactionSocial/openReactions';
import type { TaggedUser } from './actions';
import type { PostRecord } from './formatters';
import type { StoredState } from './storedPosts';

export type PostJson = Record<number, PostRecord>;

export const initialState = {
  /** From 0 to 1; above 0 the progress bar of the new post shows. */
  progressPostUser: 0 as number,
  createPostLoading: false,
  /** Every post that the app has met: lists hold ids. */
  postJson: {} as PostJson,
  loadingPost: false,
  deletingPost: false,
  updatingPost: false,
  openReactions: {} as OpenReactions,

  /** The users tagged in one post. */
  taggedPostId: undefined as number | undefined,
  listTaggedUser: [] as TaggedUser[],
  totalTaggedUser: 0,
  getTaggedUserLoading: false,

  /** The first posts of each feed, which the next launch opens with. */
  feedTops: {} as Record<string, number[]>,
  /** What the next launch begins with. */
  stored: undefined as StoredState | undefined,
};
export type PostState = typeof initialState;

/** Lays posts over those that are held. Change a single post before this: afterwards they are no drafts. */
export const keepPosts = (state: PostState, posts: PostJson) => {
  state.postJson = mergeRecords(current(state.postJson), posts);
};
