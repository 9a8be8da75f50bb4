import { actionCreators } from '../actionCreators';

export const TransportActions = actionCreators('Transport', [
  'getTransportByIdRequest',
  'getTransportByIdSuccess',
  'getTransportByIdFailure',
  'getTransportListRequest',
  'getTransportListSuccess',
  'getTransportListFailure',
  'getTransportReviewListRequest',
  'getTransportReviewListSuccess',
  'getTransportReviewListFailure',
]);
