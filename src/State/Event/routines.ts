import { unbuilt } from '../unbuilt';
import { EventActions as A } from './actions';

export const reads = [
  unbuilt(A.getEventByIdRequest, A.getEventByIdFailure),
  unbuilt(A.getEventListRequest, A.getEventListFailure),
];
