import { unbuilt } from '../unbuilt';
import { HomeActions as A } from './actions';

export const reads = [
  unbuilt(A.getLocationAroundRequest, A.getLocationAroundFailure),
  unbuilt(A.getLocationAroundByTypeRequest, A.getLocationAroundByTypeFailure),
  unbuilt(A.getLocationFamousRequest, A.getLocationFamousFailure),
  unbuilt(A.getLocationFavoriteRequest, A.getLocationFavoriteFailure),
  unbuilt(A.getFascinatingExperienceRequest, A.getFascinatingExperienceFailure),
  unbuilt(A.getSettingSharePlanRequest, A.getSettingSharePlanFailure),
  unbuilt(A.getPlacesMustStayRequest, A.getPlacesMustStayFailure),
  unbuilt(A.getDishesMustTryRequest, A.getDishesMustTryFailure),
  unbuilt(A.refreshHomeRequest, A.refreshHomeFinally),
];
