export { ListCommunity } from './ListCommunity';
export { ListPostFollowing } from './ListPostFollowing';
