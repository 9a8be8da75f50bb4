export { Goods } from './Goods';
export { LocationItem } from './LocationItem';
export { PostItem } from './PostItem';
export { Summary } from './Summary';
