export { CreatePost as default } from './Screen';
