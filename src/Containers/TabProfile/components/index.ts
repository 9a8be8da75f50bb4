export { CreatePostArea } from './CreatePostArea';
export { ListPostsDetail } from './ListPostsDetail';
export { LocationVisited } from './LocationVisited';
export { PersonalLocationButton } from './PersonalLocationButton';
export { PostTabs } from './PostTabs';
export { PostTiles, toTileRows } from './PostTiles';
export { BANNER_HEIGHT, ProfileInfo } from './ProfileInfo';
