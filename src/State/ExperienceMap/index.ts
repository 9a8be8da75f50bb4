import { emptyReducer } from '../unbuilt';

export { ExperienceMapActions } from './actions';
export const ExperienceMapReducer = emptyReducer;
export const ExperienceMapSelectors = {};
