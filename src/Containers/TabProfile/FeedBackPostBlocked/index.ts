export { FeedBackPostBlocked as default } from './FeedBackPostBlocked';
