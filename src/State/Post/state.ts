import { current } from '@reduxjs/toolkit';

import type { EMOTICON_TYPE } from '@/Config/emoticons';

import type { EarlyChanges } from '../earlyChanges';
import { mergeRecords } from '../mergeRecords';
import type { TaggedUser } from './actions';
import type { PostRecord } from './formatters';

export type PostJson = Record<number, PostRecord>;

export const initialState = {
  /** From 0 to 1; above 0 the progress bar of the new post shows. */
  progressPostUser: 0 as number,
  createPostLoading: false,
  /** Every post that the app has met: lists hold ids. */
  postJson: {} as PostJson,
  loadingPost: false,
  /** By post: nobody knows whether it is still there, as the last request for it got no answer. */
  unansweredPosts: {} as Record<number, true>,
  /** By post: nobody can use one whose deletion is on its way. */
  deletingPosts: {} as Record<number, true>,
  updatingPost: false,
  earlyBookmarks: {} as EarlyChanges<boolean>,
  earlyReactions: {} as EarlyChanges<EMOTICON_TYPE | undefined>,

  /** The users tagged in one post. */
  taggedPostId: undefined as number | undefined,
  listTaggedUser: [] as TaggedUser[],
  totalTaggedUser: 0,

  /** The first posts of each feed, which the next launch opens with. */
  feedTops: {} as Record<string, number[]>,
};
export type PostState = typeof initialState;

/** Lays posts over those that are held. Change a single post before this: afterwards they are no drafts. */
export const keepPosts = (state: PostState, posts: PostJson) => {
  state.postJson = mergeRecords(current(state.postJson), posts);
};
