import type { ApolloClient } from '@apollo/client';
import type { Action, PayloadActionCreator } from '@reduxjs/toolkit';
import { call, put, race, take } from 'redux-saga/effects';

import { FILTER_ORDER, PAGE_LIMIT } from '@/Config/paging';
import { POST_TYPE } from '@/Config/posts';
import { GET_POST_COMMUNITY_QUERY, GET_POST_FOLLOWING_QUERY, type ServerPost } from '@/Services/documents';
import { query } from '@/Services/graphql/requests';

import { PostActions } from '../Post/actions';
import { formatPostList } from '../Post/postLists';
import { routine, wait } from '../routine';
import { CommunityActions as A, type FeedPage, type FeedRequest } from './actions';
import { searchLocationsCommunity, searchPostsCommunity, searchUsersCommunity } from './searchRoutines';

/** The first page of a feed is small, to be there soon. */
const FIRST_PAGE = 2;
const FIRST_FOLLOWING_PAGE = 3;

type Page = { data: ServerPost[] | null; totalNext?: number };

/**
 * Fills a feed. A further page that is still on its way when the feed is refreshed is dropped: it goes on
 * from posts that are no longer shown.
 */
const feed = <Payload extends FeedRequest>(
  request: PayloadActionCreator<Payload>,
  success: PayloadActionCreator<FeedPage>,
  read: (client: ApolloClient, payload: Payload) => Promise<Page>,
) => {
  const isRefreshed = (action: Action) =>
    (request.match(action) || success.match(action)) && !!action.payload.firstPage;
  return routine(
    request,
    undefined,
    function* (client, payload) {
      const { firstPage } = payload;
      const { page, refreshed }: { page: Page; refreshed?: Action } = firstPage
        ? { page: yield* wait(read(client, payload)) }
        : yield race({ page: call(read, client, payload), refreshed: take(isRefreshed) });
      if (refreshed) return;
      const { postJson, arrayId } = formatPostList(page.data);
      yield put(PostActions.importDataPostJson({ data: postJson }));
      yield put(success({ firstPage, data: arrayId, totalNext: page.totalNext }));
    },
    ({ firstPage }) => !!firstPage,
  );
};

type CommunityRequest = { firstPage?: boolean; ignorePostIds?: number[] };
const readCommunity =
  (postType: POST_TYPE) =>
  async (client: ApolloClient, { firstPage, ignorePostIds = [] }: CommunityRequest) => {
    const filter = { ignorePostIds, limit: firstPage ? FIRST_PAGE : PAGE_LIMIT.MIN, postType };
    return (await query(GET_POST_COMMUNITY_QUERY, { filter }, client)).getPostCommunity;
  };

type FollowingRequest = { firstPage?: boolean; createdAtLt?: string };
const readFollowing = async (client: ApolloClient, { firstPage, createdAtLt }: FollowingRequest) => {
  const filter = {
    limit: firstPage ? FIRST_FOLLOWING_PAGE : PAGE_LIMIT.MIN,
    order: [FILTER_ORDER.NEWEST],
    where: { createdAtLt },
  };
  const { count, data } = (await query(GET_POST_FOLLOWING_QUERY, { filter }, client)).getPostFollowing;
  return { data, totalNext: count - (data?.length ?? 0) };
};

export const reads = [
  feed(A.getExperiencePostListRequest, A.getExperiencePostListSuccess, readCommunity(POST_TYPE.EXPERIENCE)),
  feed(A.getSharePlanPostListRequest, A.getSharePlanPostListSuccess, readCommunity(POST_TYPE.SHARE_PLAN)),
  feed(A.getReviewPostListRequest, A.getReviewPostListSuccess, readCommunity(POST_TYPE.REVIEW)),
  feed(A.getFollowingPostListRequest, A.getFollowingPostListSuccess, readFollowing),
  searchUsersCommunity,
  searchPostsCommunity,
  searchLocationsCommunity,
];
