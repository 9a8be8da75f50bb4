export { AvatarPost as Avatar } from './AvatarPost';
export { BodyLocationReview } from './bodies/BodyLocationReview';
export { BodyPost } from './bodies/BodyPost';
export { BodyPostShare } from './bodies/BodyPostShare';
export { BodyPostShareMyMap } from './bodies/BodyPostShareMyMap';
export { BodySharePlan } from './bodies/BodySharePlan';
export { SocialAction } from './SocialAction';
export { SocialInformation } from './SocialInformation';
export { Tag } from './Tag';
