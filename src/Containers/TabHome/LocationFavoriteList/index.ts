export { LocationFavoriteList as default } from './LocationFavoriteList';
