export { VisitedMap } from './VisitedMap';
export type { VisitCounts } from './tabs';
