export { Content } from './Content';
export { LabelledPrice } from './LabelledPrice';
export { Picture, type PictureProps } from './Picture';
export { Price, type PriceProps } from './Price';
