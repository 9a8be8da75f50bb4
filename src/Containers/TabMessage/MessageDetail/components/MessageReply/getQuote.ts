import { MESSAGE_TYPE } from '@/Config/messages';
import { t } from '@/Locales';
import { getMessageText, getReplyMessageText, type MessageRecord } from '@/State/Message';
import { getCurrentUserId } from '@/Utils/currentUser';
import { formatMentionContent } from '@/Utils/textPatterns';

/** How many letters are quoted: more than three lines hold. Phones take long to measure a very long text. */
const ENOUGH = 300;

/** A message in the words in which its answer quotes it. */
export const getQuote = (message: Partial<MessageRecord>): string => {
  if (message.messageType === MESSAGE_TYPE.DELETED)
    return t(
      message.userId === getCurrentUserId() ? 'messenger.unsent.message.owner' : 'messenger.unsent.message',
    );
  const text = formatMentionContent(getMessageText(message)).trim() || getReplyMessageText({ message });
  return text.slice(0, ENOUGH);
};
