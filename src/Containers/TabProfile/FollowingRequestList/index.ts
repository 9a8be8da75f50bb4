export { ListFollowingRequests as default } from './ListFollowingRequests';
