import { LOCATION_ID_KEY_LIST } from '@/Config/places';
import { ACCESS_TYPE, POST_TYPE, SHOW_ON_MODE } from '@/Config/posts';
import type { CreatePost, SharePlan, UpdatePost } from '@/State/Post';
import type { DraftLocation, PostDraft } from '@/State/PostDraft';

import type { CreatePostParams } from './types';

/** Kinds of posts that take a text and people only: what else they show is there already. */
const ONLY_INPUT: (POST_TYPE | undefined)[] = [POST_TYPE.SHARE_PLAN, POST_TYPE.SHARED, POST_TYPE.MY_MAP];
export const checkShowOnlyInput = (postType?: POST_TYPE) => ONLY_INPUT.includes(postType);

/** Posts of these kinds need no text. */
const WORDLESS: (POST_TYPE | undefined)[] = [POST_TYPE.SHARE_PLAN, POST_TYPE.SHARED];
export const checkIsEmpty = ({ content, medias }: PostDraft, postType?: POST_TYPE) =>
  !WORDLESS.includes(postType) && !content.trim() && medias.length === 0;

const pickIds = (record: DraftLocation = {}, keys: readonly (keyof DraftLocation)[]) =>
  Object.fromEntries(keys.filter((key) => record[key]).map((key) => [key, record[key]]));

const getTags = ({ tagUser, location }: PostDraft, reviewed?: DraftLocation) => ({
  userIds: tagUser.map(({ id }) => id),
  ...pickIds(location, LOCATION_ID_KEY_LIST),
  // Shops and transport are reviewed, but cannot be chosen as the place of a post.
  ...pickIds(reviewed, ['storeId', 'transportId']),
});

/** An update leaves alone what it does not name: a place that was taken away is named by its empty id. */
const getRemovedPlace = ({ location }: PostDraft, former?: DraftLocation) =>
  location
    ? {}
    : Object.fromEntries(Object.keys(pickIds(former, LOCATION_ID_KEY_LIST)).map((key) => [key, null]));

type Given = {
  draft: PostDraft;
  params: CreatePostParams;
  creatorId?: number;
  /** Where the post was, before it was changed. */
  formerLocation?: DraftLocation;
};

export const getNewPost = (
  { draft, params, creatorId }: Given,
  showOnMode?: SHOW_ON_MODE,
  myCoordinates?: CreatePost['myCoordinates'],
): CreatePost => ({
  medias: [...draft.medias],
  // Only the profile shows and offers a choice.
  accessType: params.showOnMode === SHOW_ON_MODE.PROFILE ? draft.accessType : ACCESS_TYPE.PUBLIC,
  content: draft.content,
  ...(myCoordinates && { myCoordinates }),
  postType: params.postType ?? POST_TYPE.EXPERIENCE,
  showOnMode,
  backgroundPost: draft.background ?? {},
  creatorId,
  tagPostRequest: getTags(draft, params.location),
  point: params.rattingPoints ?? 0,
});

export const getSharedPlan = ({ draft, params, creatorId }: Given, showOnMode?: SHOW_ON_MODE): SharePlan => ({
  showOnMode,
  content: draft.content,
  accessType: ACCESS_TYPE.PUBLIC,
  planId: params.dataPlan!.id,
  creatorId,
  tagPostRequest: { userIds: draft.tagUser.map(({ id }) => id) },
});

export const getChangedPost = ({ draft, params, formerLocation }: Given, id: number): UpdatePost => ({
  id,
  medias: [...draft.medias],
  input: {
    backgroundPost: checkShowOnlyInput(params.postType) ? {} : (draft.background ?? {}),
    content: draft.content,
    accessType: draft.accessType,
    tagPostRequest: { ...getTags(draft, params.location), ...getRemovedPlace(draft, formerLocation) },
    point: params.rattingPoints,
  },
});
