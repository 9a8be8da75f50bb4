export { HeaderContent } from './HeaderContent';
