export { LocationAroundList as default } from './LocationAroundList';
