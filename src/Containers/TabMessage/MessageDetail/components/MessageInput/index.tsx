/*
 * Connects the bar to the store: the kept draft of the given conversation and the last sticker key
 * come in as props, along with the actions that save them. With forwardRef the caller's ref
 * reaches the view, whose logic fills it.
 */
import { MessageActions, MessageSelectors } from '@/State/Message';
import type { RootState } from '@/State/reducers';
import { StickerActions, StickerSelectors } from '@/State/Sticker';
import { connectV2, type BoundProps } from '@/Utils/connect';

import type { MessageInputProps } from '@/Containers/TabMessage/MessageDetail/types';
import { MessageInputView } from './MessageInput';

const mapStateToProps = (store: RootState, { conversationCode }: MessageInputProps) => ({
  backupMessageInput: MessageSelectors.selectInputBackup(conversationCode)(store),
  lastStickerKey: StickerSelectors.selectLastStickerKeyInMessage(store),
});
const mapDispatchToProps = {
  backupInputRequest: MessageActions.backupInputRequest,
  saveLastStickerKeyInMessage: StickerActions.saveLastStickerKeyInMessage,
};

/**
 * Derived from both maps, so a prop added there is known to the view as well.
 */
export type MessageInputViewProps = MessageInputProps &
  BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;

/** The bar at the foot of a conversation, in which messages are written. */
export const MessageInput = connectV2(mapStateToProps, mapDispatchToProps, null, { forwardRef: true })(
  MessageInputView,
);
