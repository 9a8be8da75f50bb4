export { ListFollowRequests as default } from './ListFollowRequests';
