import { StackActions } from '@react-navigation/native';

import { NOTIFICATION_TYPE } from '@/Config/notifications';
import { dispatch, push, ROUTE_NAME, type PushedName } from '@/Navigation/service';
import { toId } from '@/Utils/toId';

import { openChatNotice } from './chatNotice';
import { removeDeliveredNotifications } from './delivered';
import type { NoticeData } from './noticeData';
import { findNoticeTarget } from './noticeTargets';

type Press = {
  data?: NoticeData;
  /** Not given by the notice list, which marks its rows itself. */
  setReadNotification?: (id: number) => void;
};

/** Every press on a notice ends here: a row of the notice list and a notice of the phone alike. */
export const handlePressNotificationItem = ({ data, setReadNotification }: Press) => {
  if (!data) return;
  void removeDeliveredNotifications({ data });
  if (data.notificationType === NOTIFICATION_TYPE.MESSAGE) {
    openChatNotice(data.message);
    return;
  }
  const id = toId(data.id);
  if (id) setReadNotification?.(id);

  // A viewer or camera over the tabs would cover the screen; a notice of unknown kind opens the tabs alone.
  dispatch(StackActions.popTo(ROUTE_NAME.MAIN, undefined, { merge: true }));
  const target = findNoticeTarget(data);
  if (!target) return;
  const [name, ...given] = target;
  push<PushedName>(name, ...given);
};
