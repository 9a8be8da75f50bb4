import { unbuilt } from '../unbuilt';
import { RelatedUserActions as A } from './actions';

export const reads = [unbuilt(A.getRelatedUsersRequest, A.getRelatedUsersFailure)];
