import { unbuilt } from '../unbuilt';
import { ContributeActions as A } from './actions';

export const reads = [
  unbuilt(A.getContributeStatisticRequest, A.getContributeStatisticFailure),
  unbuilt(A.getContributeByTypeRequest, A.getContributeByTypeFailure),
  unbuilt(A.searchRegionalRequest, A.searchRegionalFailure),
];

export const writes = [
  unbuilt(A.createLocationRequest, A.createLocationFailure),
  unbuilt(A.deleteLocationRequest, A.deleteLocationFailure),
  unbuilt(A.updateLocationRequest, A.updateLocationFinally),
  unbuilt(A.createContributeItemRequest, A.createContributeItemFailure),
  unbuilt(A.updateContributeItemRequest, A.updateContributeItemFailure),
];
