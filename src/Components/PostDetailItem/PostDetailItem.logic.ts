/*
 * Joins three sources into one object for the card: the reactions, the menu and the card's own
 * navigation. The navigation handlers read the post through data.current when they run, not when
 * they are created, and the post may be null at that moment. Statistics go through
 * RequireLoginService first.
 */
import { makeMutable } from 'react-native-reanimated';

import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import type { AnimationSpec } from '@/HOOK/useShareMediaLayout';
import { push, RequireLoginService, ROUTE_NAME } from '@/Navigation/service';
import type { PostRecord } from '@/State/Post';

import { formatReactionStatistic } from './formatters';
import type { PostDetailItemProps } from './types';
import { usePostMenu } from './usePostMenu';
import { useReactions } from './useReactions';

type Options = Pick<PostDetailItemProps, 'callbackPress'> & { dataPost: PostRecord | null };

export const usePostDetailItemLogic = ({ dataPost, callbackPress }: Options) => {
  const data = useDataToRef({ dataPost, callbackPress });
  const { reactionHandlers, ...reactions } = useReactions(dataPost);
  const { menuHandlers, ...menu } = usePostMenu(dataPost);

  const handlers = useHandlers({
    ON_PRESS() {
      // Without a post there is no navigation, but callbackPress still runs.
      const { id } = data.current.dataPost ?? {};
      if (id) push(ROUTE_NAME.POST_DETAIL, { id });
      data.current.callbackPress?.();
    },
    /**
     * A single photo or video grows out of its place; several get a page that shows all of them.
     */
    ON_PRESS_IMAGE(place?: AnimationSpec, index = 0) {
      if (!data.current.dataPost) return;
      const { id, mediaContents: medias } = data.current.dataPost;
      // One photo with a known place goes on to the viewer. Three photos, or one without a place,
      // open the page, which gets just the id and the index to start from.
      if (medias.length !== 1 || !place)
        return push(ROUTE_NAME.POST_DETAIL_IMAGE, { id, initializeIndexImage: index });
      // makeMutable creates the shared value here because a hook such as useSharedValue cannot be
      // called in a handler.
      push(ROUTE_NAME.MEDIA_VIEWER_WITHIN_ANIMATION_SPEC, {
        medias,
        animationSpec: makeMutable<AnimationSpec | null>(place),
      });
    },
    ON_SHOW_REACTION_STATISTIC: RequireLoginService.lead<void>(() => {
      const { id: postId, statisticReaction } = data.current.dataPost ?? {};
      push(ROUTE_NAME.POST_REACTION_STATISTIC, {
        postId,
        statisticReaction: formatReactionStatistic(statisticReaction),
      });
    }),
    ON_SHOW_SHARE_STATISTIC: RequireLoginService.lead<void>(() => {
      const { id: postId } = data.current.dataPost ?? {};
      if (postId) push(ROUTE_NAME.SHARE_STATISTIC, { postId });
    }),
  });
  // Where names coincide the later spread wins, so a menu handler would replace a reaction
  // handler, and that one a handler from above.
  return { ...reactions, ...menu, handlers: { ...handlers, ...reactionHandlers, ...menuHandlers } };
};
