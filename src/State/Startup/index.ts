export { StartupActions, StartupReducer, StartupSelectors } from './slice';
