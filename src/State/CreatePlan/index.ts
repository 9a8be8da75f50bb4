import { emptyReducer } from '../unbuilt';

export { CreatePlanActions } from './actions';
export const CreatePlanReducer = emptyReducer;
export const CreatePlanSelectors = {};
