export { ReactionPost } from './ReactionPost.view';
export { useReactionButton } from './useReactionButton';
