export { LocationFamousList as default } from './LocationFamousList';
