export { FeedbackActions, type FeedbackRecord } from './actions';
export { FeedbackReducer, FeedbackSelectors } from './slice';
