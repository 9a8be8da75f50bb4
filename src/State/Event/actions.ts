import { actionCreators } from '../actionCreators';

export const EventActions = actionCreators('Event', [
  'getEventByIdRequest',
  'getEventByIdSuccess',
  'getEventByIdFailure',
  'getEventListRequest',
  'getEventListSuccess',
  'getEventListFailure',
]);
