import { unbuilt } from '../unbuilt';
import { CreatePlanActions as A } from './actions';

export const reads = [unbuilt(A.searchLLocationRequest, A.searchLLocationFailure)];

export const writes = [unbuilt(A.createPlanRequest, A.createPlanFailure), unbuilt(A.updatePlanRequest)];
