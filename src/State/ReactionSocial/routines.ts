/*
 * Sends the viewer's reactions and loads the people who reacted or shared. A reaction is already
 * on screen when its saga runs, so that saga puts no success action and acts on the state only
 * when the target turns out to be gone. The two reads give up when their list is closed, and
 * otherwise hand the users to the profile state before the page itself.
 */
import { put, select } from 'redux-saga/effects';

import { GET_REACTIONS, GET_SHARES, REACTION_SOCIAL_MUTATION } from '@/Services/documents';
import { mutate, query } from '@/Services/graphql/requests';
import { checkIsGone, tellFailure } from '@/Utils/tellFailure';

import { CommentStoreActions } from '../CommentStore/actions';
import { inTurn } from '../inTurn';
import { ProfileActions, ProfileSelectors } from '../Profile';
import { formatFollowStatusReaction } from '../Profile/formatters';
import { routine, wait } from '../routine';
import { unlessClosed } from '../unlessClosed';
import { ReactionSocialActions as A } from './actions';

export const reactionSocial = routine(A.reactionSocialRequest, undefined, function* (client, request) {
  const { postId, commentId, childCommentId, emoticonType, commentDataExtra } = request;
  const input = { postId, commentId, childCommentId, emoticonType };
  // Absent ids are written out as `undefined`, so each target has its own queue: comment 4 alone
  // gives `reaction undefined 4 undefined`.
  const target = `reaction ${postId} ${commentId} ${childCommentId}`;
  try {
    // The mutation is passed as a function so that it starts only when its turn comes. Sent side
    // by side, two quick reactions could reach the server in the wrong order.
    yield* wait(inTurn(target, () => mutate(REACTION_SOCIAL_MUTATION, { input }, client)));
  } catch (error) {
    // Whoever was signed out by it has been told why.
    if (yield select(ProfileSelectors.selectLogged)) tellFailure(error);
    // A comment or reply that no longer exists is taken out of its list as well. Posts come
    // without `commentDataExtra` and are left alone.
    if (checkIsGone(error) && commentDataExtra)
      yield put(CommentStoreActions.deleteCommentSuccess(commentDataExtra));
    // Thrown on so that the caller's callback still hears of the failure.
    throw error;
  }
});

export const getUserReaction = routine(
  A.getReactionsRequest,
  undefined,
  function* (client, { filter }) {
    const answer = yield* unlessClosed(() => query(GET_REACTIONS, { filter }, client), A.clearDataReaction);
    // No answer means that the list was closed meanwhile, so neither the users nor the page are
    // stored.
    if (!answer) return;
    const listUser = answer.getReactions.data ?? [];
    yield put(
      ProfileActions.addUsers({ users: listUser.map(({ user }) => formatFollowStatusReaction(user)) }),
    );
    yield put(A.getReactionsSuccess({ filter, listUser }));
  },
  ({ filter }) => filter.where.emoticonType,
);

export const getUserShare = routine(A.getSharesRequest, undefined, function* (client, { postId, filter }) {
  const answer = yield* unlessClosed(
    () => query(GET_SHARES, { postId, filter }, client),
    A.clearDataSharesStatistic,
  );
  if (!answer) return;
  const { data, count } = answer.getUserIdShareByPostId;
  const listUser = data ?? [];
  yield put(ProfileActions.addUsers({ users: listUser.map((user) => formatFollowStatusReaction(user)) }));
  yield put(A.getSharesSuccess({ postId, listUser, count, offset: filter.offset }));
});

export const reads = [getUserReaction, getUserShare];
export const writes = [reactionSocial];
