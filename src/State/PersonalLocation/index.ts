import { emptyReducer } from '../unbuilt';

export { PersonalLocationActions } from './actions';
export const PersonalLocationReducer = emptyReducer;
export const PersonalLocationSelectors = {};
