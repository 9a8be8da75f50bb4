export { Information as default } from './Information';
