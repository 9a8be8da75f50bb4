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

/** Shares carry a copy of the post that they share. */
const findShares = (posts: PostJson, postId: number) =>
  Object.values(posts).filter(({ sourcePost }) => sourcePost?.id === postId);

export const dropPost = (state: PostState, postId: number) => {
  delete state.postJson[postId];
  for (const share of findShares(state.postJson, postId)) share.sourcePost = undefined;
};

/** One post as it is now, also where it is shared. */
export const keepPost = (state: PostState, post: PostRecord) => {
  const sourcePost = { ...post, sourcePost: undefined };
  const shares = findShares(current(state.postJson), post.id).map((share) => [
    share.id,
    { ...share, sourcePost },
  ]);
  keepPosts(state, { ...Object.fromEntries(shares), [post.id]: post });
};

/** Lays posts over those that are held. Change a single post before this: afterwards they are no drafts. */
export const keepPosts = (state: PostState, posts: PostJson) => {
  state.postJson = mergeRecords(current(state.postJson), posts);
};
