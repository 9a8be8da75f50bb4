export { SettingActions, SettingReducer, SettingSelectors, type UserSettings } from './slice';
