export { ListCommunity } from './ListCommunity';
export { ListPostFollowing } from './ListPostFollowing';
export { TabRow } from './TabRow';
