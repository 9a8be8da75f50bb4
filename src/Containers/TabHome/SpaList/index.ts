export { SpaList as default } from './SpaList';
