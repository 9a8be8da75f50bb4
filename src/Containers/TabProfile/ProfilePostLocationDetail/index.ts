export { ProfilePostLocationDetail as default } from './ProfilePostLocationDetail';
