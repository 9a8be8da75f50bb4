export { ReactionSocialActions } from './actions';
export { ObjectReactions } from './formatters';
export { ReactionSocialReducer, ReactionSocialSelectors } from './slice';
