import { lazyScreen } from '@/Components/lazyPart';
import { ROUTE_NAME } from '@/Navigation/service';

const MessageReaction = lazyScreen(() => import('./MessageReaction'));

export const tabMessageScreens = {
  [ROUTE_NAME.CONVERSATION]: lazyScreen(() => import('./TabMessage')),
  [ROUTE_NAME.MESSAGE_DETAIL]: lazyScreen(() => {
    // A finger that is held down waits for it.
    void MessageReaction.preload();
    return import('./MessageDetail');
  }),
  [ROUTE_NAME.MESSAGE_REACTION]: MessageReaction,
  [ROUTE_NAME.MESSAGE_FORWARD]: lazyScreen(() => import('./MessageForward')),
  [ROUTE_NAME.NEW_PAIR_MESSAGE]: lazyScreen(() => import('./NewPairMessage')),
  [ROUTE_NAME.NEW_GROUP_MESSAGE]: lazyScreen(() => import('./NewGroupMessage')),
  [ROUTE_NAME.MESSAGE_MEDIA]: lazyScreen(() => import('./MessageMedia')),
  [ROUTE_NAME.ADD_MEMBER]: lazyScreen(() => import('./AddMember')),
  [ROUTE_NAME.MESSAGE_REACTION_STATISTIC]: lazyScreen(() => import('./MessageReactionStatistic')),
  [ROUTE_NAME.MESSAGE_MENU]: lazyScreen(() => import('./MessageMenu')),
  [ROUTE_NAME.MESSAGE_READERS_MODAL]: lazyScreen(() => import('./MessageReadersModal')),
  [ROUTE_NAME.VIEW_MEMBER]: lazyScreen(() => import('./ViewMember')),
  [ROUTE_NAME.CHOOSE_NEW_MESSAGE_ADMIN]: lazyScreen(() => import('./ChooseNewAdmin')),
};
