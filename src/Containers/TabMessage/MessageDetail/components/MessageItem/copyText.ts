import { MESSAGE_TYPE } from '@/Config/messages';
import { getMessageText, type MessageRecord } from '@/State/Message';
import { readRecord } from '@/Utils/json';
import { formatMentionContent } from '@/Utils/textPatterns';

/** What copying a message gives: its text with bare names, one of the service in another language if need be. */
export const getCopyText = (message: Pick<MessageRecord, 'messageType' | 'message'>) => {
  const inAnyLanguage = () =>
    message.messageType === MESSAGE_TYPE.SYSTEM
      ? Object.values(readRecord(message.message)).find((text) => typeof text === 'string' && !!text)
      : undefined;
  return formatMentionContent(getMessageText(message) || (inAnyLanguage() as string | undefined));
};
