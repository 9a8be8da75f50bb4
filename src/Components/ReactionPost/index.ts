export { ReactionPost } from './ReactionPost.view';
export type { ReactionActionParams } from './types';
export { useReactionButton } from './useReactionButton';
