import { actionCreators } from '../actionCreators';

export const SpaActions = actionCreators('Spa', [
  'getSpaListRequest',
  'getSpaListSuccess',
  'getSpaListFailure',
]);
