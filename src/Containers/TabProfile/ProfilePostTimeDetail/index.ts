export { ProfilePostTimeDetail as default } from './ProfilePostTimeDetail';
