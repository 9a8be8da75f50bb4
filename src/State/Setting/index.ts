export { SettingActions, type UserSettings } from './actions';
export { SettingReducer, SettingSelectors } from './slice';
