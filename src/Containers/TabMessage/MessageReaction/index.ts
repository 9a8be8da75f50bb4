export { MessageReaction as default } from './MessageReaction';
