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

type Page = { data: ServerPost[]; totalNext?: number };
type FeedActions<Payload> = {
  request: PayloadActionCreator<Payload>;
  success: PayloadActionCreator<FeedPage>;
  failure: () => Action;
};

/**
 * Fills a feed. A further page that is still on its way when the feed is refreshed is dropped: it goes on
 * from posts that are no longer shown.
 */
const feed = <Payload extends FeedRequest>(
  { request, success, failure }: FeedActions<Payload>,
  read: (client: ApolloClient, payload: Payload) => Promise<Page>,
) => {
  const isRefreshed = (action: Action) =>
    (request.match(action) && !!action.payload.isRefresh) ||
    (success.match(action) && !!action.payload.firstPage);
  return routine(
    request,
    failure,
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

export const getExperiencePosts = feed(
  {
    request: A.getExperiencePostListRequest,
    success: A.getExperiencePostListSuccess,
    failure: () => A.getExperiencePostListFailure(),
  },
  readCommunity(POST_TYPE.EXPERIENCE),
);
export const getSharePlanPosts = feed(
  {
    request: A.getSharePlanPostListRequest,
    success: A.getSharePlanPostListSuccess,
    failure: () => A.getSharePlanPostListFailure(),
  },
  readCommunity(POST_TYPE.SHARE_PLAN),
);
export const getReviewPosts = feed(
  {
    request: A.getReviewPostListRequest,
    success: A.getReviewPostListSuccess,
    failure: () => A.getReviewPostListFailure(),
  },
  readCommunity(POST_TYPE.REVIEW),
);
export const getFollowingPosts = feed(
  {
    request: A.getFollowingPostListRequest,
    success: A.getFollowingPostListSuccess,
    failure: () => A.getFollowingPostListFailure(),
  },
  async (client, { firstPage, limit = PAGE_LIMIT.MIN, createdAtLt }) => {
    const filter = {
      limit: firstPage ? FIRST_FOLLOWING_PAGE : limit,
      order: [FILTER_ORDER.NEWEST],
      where: { createdAtLt },
    };
    const { count, data } = (await query(GET_POST_FOLLOWING_QUERY, { filter }, client)).getPostFollowing;
    return { data, totalNext: count - data.length };
  },
);

export const reads = [
  getExperiencePosts,
  getSharePlanPosts,
  getReviewPosts,
  getFollowingPosts,
  searchUsersCommunity,
  searchPostsCommunity,
  searchLocationsCommunity,
];
