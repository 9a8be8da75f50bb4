import { actionCreators } from '../actionCreators';

export const RelatedUserActions = actionCreators('RelatedUser', [
  'getRelatedUsersRequest',
  'getRelatedUsersSuccess',
  'getRelatedUsersFailure',
]);
