export { ReviewLocationWithoutBackgroundPost as default } from './ReviewLocationWithoutBackgroundPost';
