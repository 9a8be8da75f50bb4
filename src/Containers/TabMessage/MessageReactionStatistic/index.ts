export { MessageReactionStatistic as default } from './MessageReactionStatistic';
