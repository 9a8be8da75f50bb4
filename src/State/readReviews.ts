import type { ApolloClient } from '@apollo/client';
import type { VariablesOf } from 'gql.tada';
import { put } from 'redux-saga/effects';

import { FILTER_ORDER, PAGE_LIMIT } from '@/Config/paging';
import { POST_TYPE } from '@/Config/posts';
import { GET_POSTS_QUERY } from '@/Services/documents';
import { query } from '@/Services/graphql/requests';

import { PostActions } from './Post/actions';
import { formatPostList } from './Post/postLists';
import { wait } from './routine';

type Where = NonNullable<NonNullable<VariablesOf<typeof GET_POSTS_QUERY>['filter']>['where']>;

/**
 * One page of reviews, newest first. `where` names what they are about and, for a further page, the time of the
 * last one that is held. The posts go to the store; what a list keeps of them comes back.
 */
export function* readReviews(client: ApolloClient, where: Where) {
  const filter = {
    limit: PAGE_LIMIT.SINGLE,
    where: { ...where, postType: POST_TYPE.REVIEW },
    order: [FILTER_ORDER.NEWEST],
  };
  const { getPosts: page } = yield* wait(query(GET_POSTS_QUERY, { filter }, client));
  const { postJson, arrayId } = formatPostList(page.data);
  yield put(PostActions.importDataPostJson({ data: postJson }));
  return { data: arrayId, totalNext: page.count - arrayId.length };
}
