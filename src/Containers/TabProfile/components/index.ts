export { CreatePostArea } from './CreatePostArea';
export { LocationVisited } from './LocationVisited';
export { PersonalLocationButton } from './PersonalLocationButton';
export { PostTabs } from './PostTabs';
export { PostTiles } from './PostTiles';
export { BANNER_HEIGHT, ProfileInfo } from './ProfileInfo';
