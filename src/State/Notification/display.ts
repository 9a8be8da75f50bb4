import { orElse } from '@/Device/crashReporting/orElse';
import { notifications } from '@/Device/notifications';
import type { Notice } from '@/Device/notifications/types';
import { platform } from '@/Device/platform';
import { getCurrentRoute, ROUTE_NAME } from '@/Navigation/service';
import { getCurrentUserId } from '@/Utils/currentUser';
import { isMessageDetailScreenOnTop } from '@/Utils/navigationState';
import { getUserToken } from '@/Utils/tokens';

import { formatMessage } from '../Message';
import { readPushData } from './noticeData';
import { isForUser } from './receiver';

const MAX_ID = 1_000_000;

/** Whether a push message that arrives in the open app is worth a notice. */
export const shouldShowPushNotification = (remoteMessage?: Notice) => {
  if ((!remoteMessage?.title && !remoteMessage?.body) || !isForUser(remoteMessage)) return false;
  const { message } = remoteMessage.data;
  if (!message) return true;
  if (!getUserToken() || getCurrentRoute().name === ROUTE_NAME.CONVERSATION) return false;
  const { conversationCode, userId } = formatMessage(message);
  // Chat messages name no receiver. What the user has written is meant for somebody who used this phone before.
  const isOwn = userId === getCurrentUserId() && !readPushData(remoteMessage).otherData;
  return !isOwn && !isMessageDetailScreenOnTop(conversationCode);
};

/** The notice carries the whole push message, so that a press on it opens the same screen. */
export const createPushLocalNotificationWhenInForeground = (remoteMessage: Notice) => {
  const title = remoteMessage.title?.trim() || undefined;
  const body = remoteMessage.body?.trim();
  // iOS shows no notice that has a title alone.
  const texts = platform.os === 'ios' && !body ? { body: title } : { title, body };
  void notifications
    .show({
      id: String(Math.floor(Math.random() * (MAX_ID + 1))),
      ...texts,
      subtitle: remoteMessage.subtitle?.trim() || undefined,
      image: remoteMessage.image,
      data: { data: JSON.stringify(remoteMessage.data) },
    })
    .catch(orElse(undefined));
};
