import { unbuilt } from '../unbuilt';
import { FriendActions as A } from './actions';

export const reads = [unbuilt(A.getFriendListRequest, A.getFriendListFailure)];
