export { ProfileBookmark as default } from './ProfileBookmark';
