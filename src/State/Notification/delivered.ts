import { t } from '@/Locales';
import { orElse } from '@/Device/crashReporting/orElse';
import { notifications } from '@/Device/notifications';
import type { Notice } from '@/Device/notifications/types';
import { platform } from '@/Device/platform';
import { isEqual } from '@/Utils/isEqual';
import { jsonParse } from '@/Utils/json';
import { toId } from '@/Utils/toId';

import { formatMessage } from '../Message';
import { readPushData, type NoticeData } from './noticeData';

type Press = { data?: NoticeData };

/** Reactions of one user to one message take each other's place. */
const reactionOf = (otherData: unknown) => {
  const { fromUserId, messageId } = jsonParse(otherData)?.reactionData ?? {};
  return fromUserId && messageId ? { fromUserId, messageId } : undefined;
};

/** Whether the press of one notice has dealt with another that the phone still shows. */
export const getConditionToDeliveredNotification = ({
  notification,
  remoteMessage: { data },
}: {
  notification: Notice;
  remoteMessage: Press;
}) => {
  const shown = readPushData(notification);
  const postId = toId(shown.targetPostId);
  const isSamePost =
    postId !== undefined &&
    postId === toId(data?.targetPostId) &&
    shown.notificationType === data?.notificationType;
  const reaction = reactionOf(shown.otherData);
  return isSamePost || (!!reaction && isEqual(reaction, reactionOf(data?.otherData)));
};

const removeWhere = async (isObsolete: (notice: Notice) => boolean) => {
  const ids = (await notifications.delivered()).filter(isObsolete).map(({ id }) => id);
  if (ids.length > 0) await notifications.remove(ids);
  return ids.length;
};

export const removeDeliveredNotifications = async (remoteMessage?: Press) => {
  if (!remoteMessage?.data) return;
  // Those that could not be removed stay until the user wipes them away.
  await removeWhere((notification) =>
    getConditionToDeliveredNotification({ notification, remoteMessage }),
  ).catch(orElse(undefined));
};

/** Gives how many notices of the conversation the phone has shown until now. */
export const removeDeliveredNotisByConvCode = (conversationCode: string) =>
  removeWhere((notice) => {
    const { message } = readPushData(notice);
    return !!message && formatMessage(message).conversationCode === conversationCode;
  });

const isOfMessage = (notice: Notice, messageId: string) =>
  notice.id === messageId || formatMessage(readPushData(notice).message).id === messageId;

/**
 * Takes away the notices of a message that was taken back, and gives their number. Those that Android itself has shown
 * stay, with other words.
 */
export const removeDeliveredNotisByMessageId = async (messageId: string) => {
  if (!messageId) return 0;
  if (platform.os === 'android')
    for (const notice of await notifications.delivered())
      if (notice.isRemote && isOfMessage(notice, messageId))
        await notifications.show({
          id: notice.id,
          title: notice.title,
          body: t('common.content.has.been.deleted'),
          data: {},
          isSilent: true,
        });
  return removeWhere(
    (notice) => !(platform.os === 'android' && notice.isRemote) && isOfMessage(notice, messageId),
  );
};
