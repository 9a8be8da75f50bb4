export { TopDetail as default } from './TopDetail';
