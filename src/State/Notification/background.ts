import { MESSAGE_STATUS, MESSAGE_TYPE } from '@/Config/messages';
import { notifications } from '@/Device/notifications';
import type { Notice } from '@/Device/notifications/types';
import { platform } from '@/Device/platform';
import { setLocale } from '@/Locales';
import { MessageServiceApi, setToken } from '@/Services/rest';
import {
  getCountNewFromAsyncStore,
  getCurrentUserIdFromAsyncStore,
  getLanguageFromAsyncStore,
  getTokenFromAsyncStore,
} from '@/Utils/storedState';
import { getUserToken } from '@/Utils/tokens';

import { formatMessage, getTotalMessageUnreadFromAsyncStore } from '../Message';
import { toCount } from './count';
import { removeDeliveredNotisByMessageId } from './delivered';
import { isForUser } from './receiver';

const countChats = async () => {
  const answer = await MessageServiceApi.getUnreadMessageTotal();
  if (!answer.ok) return;
  await notifications.setBadge((toCount(answer.data?.total) ?? 0) + (await getCountNewFromAsyncStore()));
};

const removeDeleted = async (messageId: string) => {
  // Android's notices get new words, and the scripts may have been started for this message alone.
  if (platform.os === 'android') setLocale(await getLanguageFromAsyncStore());
  await removeDeliveredNotisByMessageId(messageId);
};

const handleChatMessage = async (given: string) => {
  const [token, currentUserId] = await Promise.all([
    getTokenFromAsyncStore(),
    getCurrentUserIdFromAsyncStore(),
  ]);
  if (!token) return;
  // The store may not have read its state yet; when it has, its token is the newer one.
  setToken(getUserToken() || token);

  const { id: messageId, conversationCode, messageType, status, userId } = formatMessage(given);
  const steps: Promise<unknown>[] = [countChats()];
  if (messageType === MESSAGE_TYPE.DELETED) steps.push(removeDeleted(messageId));
  else if (status !== MESSAGE_STATUS.RECEIVED && userId !== currentUserId)
    steps.push(MessageServiceApi.updateMessageStatus({ messageId, conversationCode }));
  // The system may stop the scripts as soon as the handler is done.
  await Promise.allSettled(steps);
};

const countNotice = async (countNew?: string) => {
  const [chats, notices] = await Promise.all([
    getTotalMessageUnreadFromAsyncStore(),
    toCount(countNew) ?? getCountNewFromAsyncStore().then((stored) => stored + 1),
  ]);
  await notifications.setBadge(chats + notices);
};

/** Push messages that arrive while the app is not open. There may be no screens and no signed-in state. */
export const onBackgroundMessageHandler = async ({ data }: Notice) => {
  if (!isForUser({ data }, await getCurrentUserIdFromAsyncStore())) return;
  if (data.message) await handleChatMessage(data.message);
  else await countNotice(data.countNew);
};
