export { AvatarPost as Avatar } from './AvatarPost';
export { BodyPostShare } from './bodies/BodyPostShare';
export { SocialAction } from './SocialAction';
export { SocialInformation } from './SocialInformation';
export { Tag } from './Tag';
