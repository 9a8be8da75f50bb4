/*
 * Gathers what a review card reacts to: a press opens the post, another opens its reaction
 * statistic, and the like button's handlers come from the shared reaction hook.
 */
import { formatReactionStatistic } from '@/Components/PostDetailItem/formatters';
import { useReactions } from '@/Components/PostDetailItem/useReactions';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { push, RequireLoginService, ROUTE_NAME } from '@/Navigation/service';
import type { PostRecord } from '@/State/Post';

export const usePostReviewItemLogic = (dataPost: PostRecord | null) => {
  // The handlers read the post from here when pressed, so they meet the present one, which may be
  // null.
  const data = useDataToRef(dataPost);
  const { reactionHandlers, itemRef, panGesture } = useReactions(dataPost);
  const handlers = useHandlers({
    // Without a post the press does nothing.
    ON_PRESS: () => data.current && push(ROUTE_NAME.POST_DETAIL, { id: data.current.id }),
    ON_SHOW_REACTION_STATISTIC: RequireLoginService.lead<void>(() =>
      push(ROUTE_NAME.POST_REACTION_STATISTIC, {
        postId: data.current?.id,
        statisticReaction: formatReactionStatistic(data.current?.statisticReaction),
      }),
    ),
  });
  return { itemRef, panGesture, handlers: { ...handlers, ...reactionHandlers } };
};
