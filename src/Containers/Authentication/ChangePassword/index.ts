export { ChangePassword as default } from './ChangePassword';
