import { unbuilt } from '../unbuilt';
import { StoreActions as A } from './actions';

export const reads = [
  unbuilt(A.getStoreByIdRequest, A.getStoreByIdFailure),
  unbuilt(A.getStoreListRequest, A.getStoreListFailure),
  unbuilt(A.getStoreReviewListRequest, A.getStoreReviewListFailure),
];
