export { MessageForward as default } from './MessageForward';
