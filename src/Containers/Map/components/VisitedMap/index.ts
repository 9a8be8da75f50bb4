export { VisitedMap } from './VisitedMap';
