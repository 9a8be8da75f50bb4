export { MediaViewer as default } from './MediaViewer';
