export { MessageLink } from './MessageLink';
