export { LocationAroundByTypeList as default } from './LocationAroundByTypeList';
