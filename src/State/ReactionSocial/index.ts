export { ReactionSocialActions, type ReactionFilter, type ReactionRequest } from './actions';
export {
  formatUserReaction,
  formatUserShare,
  ObjectReactions,
  type ReactionKey,
  type ReactionUserRecord,
} from './formatters';
export { ReactionSocialReducer, ReactionSocialSelectors } from './slice';
