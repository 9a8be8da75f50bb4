export { ListMore as default } from './ListMore';
