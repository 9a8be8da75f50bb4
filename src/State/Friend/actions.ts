import { actionCreators } from '../actionCreators';

export const FriendActions = actionCreators('Friend', [
  'getFriendListRequest',
  'getFriendListSuccess',
  'getFriendListFailure',
]);
