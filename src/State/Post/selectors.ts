import { createSelector } from '@reduxjs/toolkit';

import { RESOURCE_TYPE } from '@/Config/posts';
import { isEqual } from '@/Utils/isEqual';

import type { PostRecord } from './formatters';
import type { PostJson, PostState } from './state';

type Store = { post: PostState };

const postById = (id: number | null | undefined, { post }: Store): PostRecord | undefined =>
  post.postJson[id ?? 0];

type Entries = readonly { id: number }[];
const getMediaTypes = (entries: Entries, posts: PostJson) =>
  entries.map(({ id }) => ({
    id: posts[id]?.id,
    resourceType: posts[id]?.mediaContents[0]?.resourceType ?? RESOURCE_TYPE.IMAGE,
    mediaCount: posts[id]?.mediaContents.length ?? 0,
  }));

const mediaTypes = new WeakMap<Entries, (store: Store) => ReturnType<typeof getMediaTypes>>();
/** Keeps its answer while it says the same, whatever else changes in the posts. */
const selectMediaTypes = (entries: Entries) => {
  const known = mediaTypes.get(entries);
  if (known) return known;
  const selector = createSelector(
    [({ post }: Store) => post.postJson],
    (posts) => getMediaTypes(entries, posts),
    { memoizeOptions: { resultEqualityCheck: isEqual } },
  );
  mediaTypes.set(entries, selector);
  return selector;
};

const noEntries: Entries = [];

export const PostSelectors = {
  getProgressPostUser: ({ post }: Store) => post.progressPostUser,
  /** Whether a new post, a share with a progress bar or a change of a post is on its way. */
  selectIsSendingPost: ({ post }: Store) => post.progressPostUser > 0 || post.updatingPost,
  creatingPostLoading: ({ post }: Store) => post.createPostLoading,
  selectPostById: (id?: number | null) => (store: Store) => postById(id, store) ?? null,
  selectPostCreatorId: (id?: number | null) => (store: Store) => postById(id, store)?.creator.id ?? null,
  selectRattingPointByPostId: (id?: number | null) => (store: Store) =>
    postById(id, store)?.location.point ?? null,
  selectMediasByPostId: (id?: number | null) => (store: Store) => postById(id, store)?.mediaContents ?? null,
  /** Of which kind the first medium of each post in a list is, and how many there are. */
  selectListPostWithResourceTypeMediaFirst: (entries?: Entries | null) =>
    selectMediaTypes(entries ?? noEntries),
  /** Whose tagged users the list holds. */
  selectTaggedPostId: ({ post }: Store) => post.taggedPostId,
  selectListTaggedUser: ({ post }: Store) => post.listTaggedUser,
  selectTotalTaggedUser: ({ post }: Store) => post.totalTaggedUser,
  selectLoadingPost: ({ post }: Store) => post.loadingPost,
  selectHasPostFailed: (id?: number | null) => (store: Store) => !!store.post.unansweredPosts[id ?? 0],
  selectIsDeletingPost: (id?: number | null) => (store: Store) => !!store.post.deletingPosts[id ?? 0],
  selectUpdatingPost: ({ post }: Store) => post.updatingPost,
};
