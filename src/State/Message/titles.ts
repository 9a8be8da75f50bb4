import { CONVERSATION_TYPE, MESSAGE_TYPE } from '@/Config/messages';
import { t } from '@/Locales';
import { getCurrentUserId, getUserInfo } from '@/Utils/currentUser';
import { trimText } from '@/Utils/textFormat';
import { formatMentionContent } from '@/Utils/textPatterns';

import { listOf } from './fields';
import { getMessageText } from './quotes';
import type { ConversationRecord, MessageRecord } from './records';

/** A person's last word is how Vietnamese address them. */
const lastWord = (name = '') => name.slice(name.lastIndexOf(' ') + 1);

/** A group without a name is called by its members. */
export const getConversationName = (conversation?: ConversationRecord | null): string => {
  const name = trimText({ text: conversation?.conversationName });
  if (name || conversation?.conversationType !== CONVERSATION_TYPE.GROUP) return name;
  const currentUserId = getCurrentUserId();
  return listOf(conversation.members)
    .filter(({ userId }) => userId !== currentUserId)
    .map((member) => lastWord(member.name))
    .join(', ');
};

type Named = { id: number; name: string };

/** What happened in a group, or a reaction or mention, as one sentence. */
export const getMessageNotification = (
  { messageType, userId, ownerMessage, data }: MessageRecord,
  currentUserId = getCurrentUserId(),
): string => {
  if (!currentUserId) return '';
  const actor =
    userId === currentUserId
      ? t('common.you')
      : getUserInfo(userId)?.name || ownerMessage?.name || t('common.someone');
  const nameOf = ({ id, name }: Named) =>
    id === currentUserId ? t('common.you').toLowerCase() : getUserInfo(id)?.name || name;
  const targets = listOf(data?.users).map(nameOf);
  const username1 = actor;
  const username2 = targets[0] ?? '';

  switch (messageType) {
    case MESSAGE_TYPE.CHANGE_AVATAR:
      return t('messenger.notification.changed.avatar', { username: actor });
    case MESSAGE_TYPE.RENAME:
      return t('messenger.notification.rename', {
        username: actor,
        groupName: data?.newConversationName ?? '',
      });
    case MESSAGE_TYPE.ADD_USER:
      return t('messenger.notification.add.user', { username1, username2: targets.join(', ') });
    case MESSAGE_TYPE.SCREENSHOT:
      return t('messenger.notification.screenshot.warning', { username: actor });
    case MESSAGE_TYPE.LEAVE_GROUP:
      return t('messenger.notification.leave', { username: actor });
    case MESSAGE_TYPE.REMOVE_USER:
      return t('messenger.notification.remove.user', { username1, username2 });
    case MESSAGE_TYPE.ASSIGN_ADMIN:
      return t('messenger.notification.assign.admin', { username1, username2 });
    case MESSAGE_TYPE.REACTION:
      return t('messenger.notification.react.to.message', { username: actor });
    case MESSAGE_TYPE.MENTION:
      return t('messenger.notification.mentioned.to.message', { username: actor });
    default:
      return '';
  }
};

/** A conversation's last message in one line. */
export const getLastMessageConversation = (last?: MessageRecord | null): string => {
  if (!last) return '';
  switch (last.messageType) {
    case MESSAGE_TYPE.SYSTEM:
    case MESSAGE_TYPE.TESTING:
    case MESSAGE_TYPE.SIMPLE:
      return formatMentionContent(getMessageText(last));
    case MESSAGE_TYPE.MEDIA:
      return `[${t('common.file')}]`;
    case MESSAGE_TYPE.SHARE_POST:
      return t('messenger.last.message.post');
    case MESSAGE_TYPE.LINK:
      return '[Link]';
    case MESSAGE_TYPE.STICKER:
      return '[Sticker]';
    case MESSAGE_TYPE.DELETED:
      return last.userId === getCurrentUserId()
        ? t('messenger.unsent.message.owner')
        : t('messenger.unsent.message');
    default:
      return getMessageNotification(last);
  }
};
