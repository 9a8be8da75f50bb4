export { ReactionPost } from './ReactionPost.view';
export { SlideArea } from './SlideArea';
export { useReactionButton } from './useReactionButton';
