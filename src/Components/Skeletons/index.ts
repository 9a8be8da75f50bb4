export { ContributeStatisticSkeleton } from './ContributeStatisticSkeleton';
export { FamousDestinationHomeSkeleton } from './FamousDestinationHomeSkeleton';
export { TopListSkeleton } from './TopListSkeleton';
