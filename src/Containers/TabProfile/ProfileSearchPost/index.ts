export { ProfileSearchPost as default } from './ProfileSearchPost';
