export { Medias } from './Medias';
export { Rating as RatingInfo } from './Rating';
export { SocialInfo } from './SocialInfo.component';
