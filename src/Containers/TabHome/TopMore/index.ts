export { TopMore as default } from './TopMore';
