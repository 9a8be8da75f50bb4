import type { ApolloClient } from '@apollo/client';
import { select } from 'redux-saga/effects';

import { LOCATION_ID_KEY_LIST } from '@/Config/places';
import { FILTER_ORDER, PAGE_LIMIT } from '@/Config/paging';
import { GET_POSTS_QUERY, type ServerPost } from '@/Services/documents';
import { query } from '@/Services/graphql/requests';
import { getCurrentUserId } from '@/Utils/currentUser';

import { wait, type Steps } from '../routine';
import { isSameText, makeWriter } from '../writeOnce';
import type { CreatePost, ShareMyMap, SharePlan, Write } from './actions';
import type { PostState } from './state';

/** What the requests for new posts tell, each a part of it. */
type Told = Write & Partial<CreatePost & SharePlan & ShareMyMap & { postId: number; input: Told }>;

const MEMBERS = ['postType', 'accessType', 'planId'] as const;
const PLACES = [...LOCATION_ID_KEY_LIST, 'storeId', 'transportId'] as const;

const write = makeWriter<ServerPost>();

/** The user may have moved before the next attempt, and the picture of a map is made anew. */
const leaveOutPassing = (told: Told): Told => ({
  ...told,
  myCoordinates: undefined,
  ...(told.mapZoom && { mapZoom: undefined, medias: undefined }),
});

const isWritten = (post: ServerPost, { postId, content, medias, tagPostRequest, ...told }: Told) =>
  isSameText(post.rawContent, content) &&
  MEMBERS.every((member) => !told[member] || told[member] === post[member]) &&
  PLACES.every((place) => !tagPostRequest?.[place] || tagPostRequest[place] === post[place]) &&
  (!medias || medias.length === (post.mediaContents ?? []).length) &&
  (!postId || postId === post.sourcePost?.id);

const selectNewestId = ({ post }: { post: PostState }) =>
  Object.keys(post.postJson).reduce((newest, id) => Math.max(newest, Number(id)), 0);

/** Writes a post, unless the service has it from an attempt whose answer was lost. */
export function* writePost(
  client: ApolloClient,
  type: string,
  payload: Told,
  send: () => Steps<ServerPost>,
): Steps<ServerPost> {
  return yield* write({
    subject: [type, leaveOutPassing(payload)],
    newestId: yield select(selectNewestId),
    *read() {
      const where = { creatorId: getCurrentUserId() };
      const filter = { limit: PAGE_LIMIT.SINGLE, where, order: [FILTER_ORDER.NEWEST] };
      return (yield* wait(query(GET_POSTS_QUERY, { filter }, client))).getPosts.data ?? [];
    },
    isSame: (post) => isWritten(post, payload.input ?? payload),
    write: send,
  });
}
