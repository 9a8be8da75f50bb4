export { ReasonDeleteUser as default } from './ReasonDeleteUser';
