export { GoodsListMore as default } from './GoodsListMore';
