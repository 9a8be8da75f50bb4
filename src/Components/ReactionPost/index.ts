export { ReactionPost } from './ReactionPost.view';
export type { ActivatedIndex, ReactionActionParams } from './types';
export { useReactionSlide } from './useReactionSlide';
