import { MessageActions } from '@/State/Message';
import { ProfileSelectors } from '@/State/Profile';
import { isEqualWithoutNil } from '@/Utils/comparisons';
import { connectV2 } from '@/Utils/connect';

import type { MessageItemProps } from '@/Containers/TabMessage/MessageDetail/types';
import { MessageItem as MessageItemView } from './MessageItem';

type Store = Parameters<typeof ProfileSelectors.selectCurrentUserId>[0];

const mapStateToProps = (store: Store, { item }: MessageItemProps) => {
  const currentUserId = ProfileSelectors.selectCurrentUserId(store);
  return { currentUserId, isOwnerMessage: isEqualWithoutNil(item.userId, currentUserId) };
};
const mapDispatchToProps = { deleteMessage: MessageActions.deleteMessageRequest };

export const MessageItem = connectV2(mapStateToProps, mapDispatchToProps)(MessageItemView);
