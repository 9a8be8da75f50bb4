export { ListRecommend as default } from './ListRecommend';
