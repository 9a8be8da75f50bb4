import { MESSAGE_TYPE } from '@/Config/messages';
import { getLocale, t } from '@/Locales';
import { jsonParse } from '@/Utils/json';
import { isVideo } from '@/Utils/mediaItem';
import { formatMentionContent } from '@/Utils/textPatterns';

import type { MessageRecord } from './records';

/** What a message says, with mention markup. Those of the service carry their text in every language. */
export const getMessageText = ({ messageType, message }: Pick<MessageRecord, 'messageType' | 'message'>) => {
  if (messageType !== MESSAGE_TYPE.SYSTEM && messageType !== MESSAGE_TYPE.TESTING) return message ?? '';
  const text: unknown = jsonParse(message)[getLocale()];
  return typeof text === 'string' ? text : '';
};

/** A message in the words in which a reply quotes it. */
export const getReplyMessageText = ({ message }: { message: Partial<MessageRecord> }): string => {
  const { messageType, postId, attachments } = message;
  if (typeof postId === 'number') return `[${t('common.posts')}]`;
  if (messageType === MESSAGE_TYPE.STICKER) return '[Sticker]';
  const [first] = attachments ?? [];
  if (messageType === MESSAGE_TYPE.MEDIA && first)
    return `[${t(isVideo(first) ? 'common.video' : 'common.picture')}]`;
  return formatMentionContent(getMessageText(message)).trim();
};
