export { MediaAllView as default } from './MediaAllView';
