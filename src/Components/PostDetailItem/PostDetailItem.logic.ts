import { makeMutable, withTiming } from 'react-native-reanimated';

import { EVENT } from '@/Config/events';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import type { AnimationSpec } from '@/HOOK/useShareMediaLayout';
import { getCurrentRoute, navigate, RequireLoginService, ROUTE_NAME } from '@/Navigation/service';
import type { PostRecord } from '@/State/Post';
import { listenToEvent } from '@/Utils/eventBus';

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
      navigate(ROUTE_NAME.POST_DETAIL, { id: data.current.dataPost?.id });
      data.current.callbackPress?.();
    },
    /**
     * A single photo or video grows out of its place, which stays empty while the viewer is open; several
     * get a page that shows all of them.
     */
    ON_PRESS_IMAGE(place?: AnimationSpec, index = 0) {
      const { id, mediaContents: medias = [] } = data.current.dataPost ?? {};
      if (medias.length !== 1 || !place)
        return navigate(ROUTE_NAME.POST_DETAIL_IMAGE, { id, initializeIndexImage: index });
      const animationSpec = makeMutable(place);
      navigate(ROUTE_NAME.MEDIA_VIEWER_WITHIN_ANIMATION_SPEC, { medias, animationSpec });
      place.animatedValue.set(withTiming(0));
      const stop = listenToEvent(EVENT.NAVIGATION_STATE_CHANGE, () => {
        if (getCurrentRoute().name === ROUTE_NAME.MEDIA_VIEWER_WITHIN_ANIMATION_SPEC) return;
        stop();
        place.animatedValue.set(1);
      });
    },
    ON_SHOW_REACTION_STATISTIC: RequireLoginService.handle<void>(() => {
      const { id: postId, statisticReaction } = data.current.dataPost ?? {};
      navigate(ROUTE_NAME.POST_REACTION_STATISTIC, {
        postId,
        statisticReaction: formatReactionStatistic(statisticReaction),
      });
    }),
    ON_SHOW_SHARE_STATISTIC: RequireLoginService.handle<void>(() =>
      navigate(ROUTE_NAME.SHARE_STATISTIC, { postId: data.current.dataPost?.id }),
    ),
  });
  return { ...reactions, ...menu, handlers: { ...handlers, ...reactionHandlers, ...menuHandlers } };
};
