/*
 * Binds the conversation screen to the store. The conversation code in the route picks which
 * conversation, messages and flags are read, and the actions come back as props that the screen
 * and its hooks call.
 */
import type { ScreenOf } from '@/Navigation/service';
import { MessageActions, MessageSelectors } from '@/State/Message';
import { ProfileSelectors } from '@/State/Profile';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { MessageDetail } from './MessageDetail';

type ScreenProps = ScreenOf<'MESSAGE_DETAIL'>;

const mapStateToProps = (store: RootState, { route }: ScreenProps) => {
  // Without route params the code is undefined, and the selectors are called with that.
  const code = route.params?.conversationCode;
  return {
    conversation: MessageSelectors.selectConversation(code)(store),
    loadingConversations: MessageSelectors.selectLoadingConversations(store),
    loading: MessageSelectors.selectLoadingMessages(code)(store),
    refreshing: MessageSelectors.selectRefreshingMessages(code)(store),
    messages: MessageSelectors.selectMessages(code)(store),
    currentUserId: ProfileSelectors.selectCurrentUserId(store) ?? undefined,
    blockStatus: MessageSelectors.selectBlockStatus(code)(store),
    backupMessageInput: MessageSelectors.selectInputBackup(code)(store),
  };
};
const mapDispatchToProps = {
  getConversations: MessageActions.getConversationsRequest,
  getMessages: MessageActions.getMessagesRequest,
  noteReadingBack: MessageActions.noteReadingBack,
  deleteMessage: MessageActions.deleteMessageRequest,
  reactMessage: MessageActions.reactMessageRequest,
};

/**
 * Derived from both maps, so a selector or action added above reaches the hooks that pick their
 * options from this type.
 */
export type Props = ScreenProps & BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(MessageDetail);
