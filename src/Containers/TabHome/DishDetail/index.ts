export { DishDetail as default } from './DishDetail';
