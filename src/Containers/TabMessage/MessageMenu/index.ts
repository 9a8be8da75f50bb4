/*
 * Binds the menu to one conversation in the store: the code in the route picks it, and the other
 * person, the admin flag and the block status are derived from the same code. The `Props` type
 * made at the end is what the menu's hooks read, so a field added to either map reaches them
 * through it.
 */
import { CONVERSATION_TYPE } from '@/Config/messages';
import type { ScreenOf } from '@/Navigation/service';
import { MessageActions, MessageSelectors } from '@/State/Message';
import { ProfileSelectors } from '@/State/Profile';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';
import type { NavigationHandle } from '@/Utils/navigationState';

import { MessageMenu } from './MessageMenu';

type ScreenProps = { navigation: NavigationHandle & { goBack: () => void } } & ScreenOf<'MESSAGE_MENU'>;

const mapStateToProps = (store: RootState, { route }: ScreenProps) => {
  const conversationCode = route.params?.conversationCode;
  const conversation = MessageSelectors.selectConversation(conversationCode)(store);
  const currentUserId = ProfileSelectors.selectCurrentUserId(store);
  // A conversation that the store does not hold gives false here, but `targetUser` still ends up
  // undefined through the optional chain, as it does for a group.
  const isGroup = conversation?.conversationType === CONVERSATION_TYPE.GROUP;
  return {
    conversation,
    /** The other one of two. */
    targetUser: isGroup ? undefined : conversation?.members?.find(({ id }) => id !== currentUserId),
    isGroupAdmin: MessageSelectors.selectIsGroupAdmin(conversationCode)(store),
    blockStatus: MessageSelectors.selectBlockStatus(conversationCode)(store),
  };
};
const mapDispatchToProps = {
  changeNotifyStatus: MessageActions.changeNotifyStatusRequest,
  renameConversation: MessageActions.renameConversationRequest,
  uploadGroupAvatar: MessageActions.uploadGroupAvatarRequest,
};

export type Props = ScreenProps & BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(MessageMenu);
