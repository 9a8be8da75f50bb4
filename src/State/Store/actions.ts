import { actionCreators } from '../actionCreators';

export const StoreActions = actionCreators('Store', [
  'getStoreByIdRequest',
  'getStoreByIdSuccess',
  'getStoreByIdFailure',
  'getStoreListRequest',
  'getStoreListSuccess',
  'getStoreListFailure',
  'getStoreReviewListRequest',
  'getStoreReviewListSuccess',
  'getStoreReviewListFailure',
]);
