export { remoteConfig } from './values';
