export { ExperienceMapActions, type MapInput } from './actions';
export { ExperienceMapReducer, ExperienceMapSelectors } from './slice';
