export { FollowList as default } from './FollowList';
