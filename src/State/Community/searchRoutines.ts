import type { ApolloClient } from '@apollo/client';
import type { PayloadActionCreator } from '@reduxjs/toolkit';
import { put } from 'redux-saga/effects';

import {
  SEARCH_LOCATION_COMMUNITY,
  SEARCH_POST_COMMUNITY,
  SEARCH_USERS_COMMUNITY,
  type ServerPost,
} from '@/Services/documents';
import { query } from '@/Services/graphql/requests';

import { PostActions } from '../Post/actions';
import { formatPostList } from '../Post/postLists';
import { routine, wait } from '../routine';
import { CommunityActions as A, type FoundPosts, type SearchRequest } from './actions';

/** An empty text finds nothing, and nobody needs to be asked for that. */
const nothing = { count: 0, data: [] };

export const searchUsersCommunity = routine(A.searchUsersRequest, undefined, function* (client, { input }) {
  const { searchUsersCommunity: page } = input.q
    ? yield* wait(query(SEARCH_USERS_COMMUNITY, { input }, client))
    : { searchUsersCommunity: nothing };
  yield put(A.searchUsersSuccess({ searchUsersCommunity: page, offset: input.q ? (input.offset ?? 0) : 0 }));
});

type Found = { count: number; data: ServerPost[] | null };

const postSearch = (
  request: PayloadActionCreator<SearchRequest>,
  success: PayloadActionCreator<FoundPosts>,
  read: (client: ApolloClient, input: SearchRequest['input']) => Promise<Found>,
) =>
  routine(request, undefined, function* (client, { input }) {
    const { count, data } = input.q ? yield* wait(read(client, input)) : nothing;
    const { postJson, arrayId } = formatPostList(data);
    yield put(PostActions.importDataPostJson({ data: postJson }));
    yield put(success({ listPost: arrayId, count, offset: input.q ? (input.offset ?? 0) : 0 }));
  });

export const searchPostsCommunity = postSearch(
  A.searchPostsRequest,
  A.searchPostsSuccess,
  async (client, input) => (await query(SEARCH_POST_COMMUNITY, { input }, client)).searchPostsCommunity,
);
/** Finds posts about places of that name. */
export const searchLocationsCommunity = postSearch(
  A.searchLocationsRequest,
  A.searchLocationsSuccess,
  async (client, input) =>
    (await query(SEARCH_LOCATION_COMMUNITY, { input }, client)).searchLocationsCommunity,
);
