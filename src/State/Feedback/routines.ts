/*
 * Answers the feedback requests: one reads a page of the user's own feedback, two send the same
 * mutation with different inputs. Those for a signed-in user take the user id from the profile
 * state, not from the action. Reads and writes are exported as separate lists.
 */
import { put, select } from 'redux-saga/effects';

import { FILTER_ORDER, PAGE_LIMIT } from '@/Config/paging';
import { CREATE_FEEDBACK_MUTATION, GET_PROFILE_FEEDBACK } from '@/Services/documents';
import { mutate, query } from '@/Services/graphql/requests';

import { ProfileSelectors } from '../Profile';
import { routine, wait } from '../routine';
import { uploadIds } from '../uploadFiles';
import { FeedbackActions as A } from './actions';

export const getProfileFeedback = routine(
  A.getFeedbackRequest,
  A.getFeedbackFailure,
  function* (client, { offset }) {
    const userId: number = yield select(ProfileSelectors.selectCurrentUserId);
    const filter = { offset, limit: PAGE_LIMIT.SINGLE, where: { userId }, order: [FILTER_ORDER.NEWEST] };
    const { getFeedbacks } = yield* wait(query(GET_PROFILE_FEEDBACK, { filter }, client));
    // Null data becomes an empty page, so the reducer can rely on a list.
    const { data, count } = getFeedbacks;
    yield put(A.getFeedbackSuccess({ offset, data: data ?? [], count }));
  },
);

export const createFeedback = routine(
  A.createFeedbackRequest,
  A.createFeedbackFailure,
  function* (client, { content, medias, postId }) {
    const userId: number = yield select(ProfileSelectors.selectCurrentUserId);
    // The upload has to finish first, since the mutation needs its ids. If it fails, the error
    // ends the routine here and no feedback is created.
    const mediaContentIds = yield* wait(uploadIds(medias));
    const input = { postId, content, mediaContentIds, userId };
    const answer = yield* wait(mutate(CREATE_FEEDBACK_MUTATION, { input }, client));
    yield put(A.createFeedbackSuccess({ data: answer.createFeedback }));
  },
);

export const createUnblockAccountFeedback = routine(
  A.createUnblockAccountFeedbackRequest,
  A.createUnblockAccountFeedbackFailure,
  function* (client, { email, content }) {
    // The sender cannot sign in, so the email takes the place of the user id.
    yield* wait(mutate(CREATE_FEEDBACK_MUTATION, { input: { email, content } }, client));
    yield put(A.createUnblockAccountFeedbackSuccess());
  },
);

export const reads = [getProfileFeedback];
export const writes = [createFeedback, createUnblockAccountFeedback];
