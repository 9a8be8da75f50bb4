export { CropSingleImage as default } from './CropSingleImage';
