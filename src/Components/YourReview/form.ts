import { LOCATION_ID_KEY_LIST } from '@/Config/places';
import { ACCESS_TYPE, POST_TYPE, SHOW_ON_MODE } from '@/Config/posts';
import type { CreatePost } from '@/State/Post';
import type { MediaItem } from '@/Utils/mediaItem';
import { minNumber, validator } from '@/Utils/validation';

import type { ReviewedIds } from './types';

export const initialValues = { content: '', ratting: 50, medias: [] as MediaItem[] };
export type ReviewValues = typeof initialValues;

export const validate = validator({ ratting: [minNumber(1)] });

const ID_KEYS = [...LOCATION_ID_KEY_LIST, 'transportId', 'storeId', 'eventId'] as const;

/** Without an id among them nobody could tell what the review is about. */
export const readReviewedIds = (ids: ReviewedIds): ReviewedIds =>
  Object.fromEntries(ID_KEYS.filter((key) => ids[key]).map((key) => [key, ids[key]]));

export const toReviewPost = ({ content, ratting, medias }: ReviewValues, ids: ReviewedIds): CreatePost => ({
  showOnMode: SHOW_ON_MODE.NONE,
  postType: POST_TYPE.REVIEW,
  accessType: ACCESS_TYPE.PUBLIC,
  content,
  medias,
  point: ratting,
  tagPostRequest: readReviewedIds(ids),
});
