import { unbuilt } from '../unbuilt';
import { SpaActions as A } from './actions';

export const reads = [unbuilt(A.getSpaListRequest, A.getSpaListFailure)];
