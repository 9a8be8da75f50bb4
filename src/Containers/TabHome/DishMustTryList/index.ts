export { DishMustTryList as default } from './DishMustTryList';
