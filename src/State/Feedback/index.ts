export { FeedbackActions } from './actions';
export { FeedbackReducer, FeedbackSelectors } from './slice';
