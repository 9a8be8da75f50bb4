/*
 * Holds the user's feedback as one paged list with its total, and a loading flag for each of the
 * three requests. The paging helper looks after the list's own flag; the flags of the two writes
 * are added separately.
 */
import { createReducer } from '@reduxjs/toolkit';

import { addLoadingFlags } from '../loadingFlags';
import { pagedList } from '../pagedList';
import { FeedbackActions as A, type FeedbackRecord } from './actions';

const initialState = {
  getFeedbackLoading: false,
  createFeedbackLoading: false,
  createUnblockAccountFeedbackLoading: false,
  /** The newest comes first. */
  feedbackList: [] as FeedbackRecord[],
  feedbackTotal: 0,
};
type Slice = typeof initialState;
type Store = { feedback: Slice };

const list = pagedList<Slice, FeedbackRecord>({
  list: 'feedbackList',
  loading: 'getFeedbackLoading',
  total: 'feedbackTotal',
});

/**
 * A request at offset 0 starts the list anew; other offsets continue it.
 */
export const FeedbackReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(A.getFeedbackRequest, (state) => list.request(state))
    .addCase(A.getFeedbackSuccess, (state, { payload: { offset, data, count } }) =>
      list.success(state, { isFirst: offset === 0, data, total: count }),
    )
    .addCase(A.getFeedbackFailure, (state) => list.failure(state))

    .addCase(A.createFeedbackSuccess, (state, { payload }) => {
      // Total and list change together: with 3 held of 3, a new one makes 4 of 4. It goes to the
      // front because the list is newest first.
      state.feedbackTotal += 1;
      state.feedbackList.unshift(payload.data);
    });
  // Called after the addCase calls, since the toolkit's builder rejects addCase once a matcher has
  // been added.
  addLoadingFlags(builder, {
    createFeedbackLoading: A.createFeedbackRequest,
    createUnblockAccountFeedbackLoading: A.createUnblockAccountFeedbackRequest,
  });
});

export const FeedbackSelectors = {
  selectFeedbackList: ({ feedback }: Store) => feedback.feedbackList,
  selectFeedbackTotal: ({ feedback }: Store) => feedback.feedbackTotal,
  selectCreateFeedbackLoading: ({ feedback }: Store) => feedback.createFeedbackLoading,
};
