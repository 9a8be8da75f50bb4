import { actionCreators } from '../actionCreators';

export const LocationStoreActions = actionCreators('LocationStore', ['addLocationJson']);
