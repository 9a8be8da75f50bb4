import { unbuilt } from '../unbuilt';
import { TransportActions as A } from './actions';

export const reads = [
  unbuilt(A.getTransportByIdRequest, A.getTransportByIdFailure),
  unbuilt(A.getTransportListRequest, A.getTransportListFailure),
  unbuilt(A.getTransportReviewListRequest, A.getTransportReviewListFailure),
];
