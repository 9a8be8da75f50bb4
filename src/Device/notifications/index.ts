import * as System from 'expo-notifications';

import { platform } from '../platform';
import { fromPush, toNotice } from './notice';
import { push } from './push';
import type { Notifications } from './types';

// Also named in firebase.json, for what the system shows by itself.
const CHANNEL = 'general';

/** Android shows notices, and from version 13 on asks for the permission, only when there is a channel. */
async function prepareChannel() {
  if (platform.os !== 'android') return;
  await System.setNotificationChannelAsync(CHANNEL, {
    name: 'Tavuro General',
    importance: System.AndroidImportance.HIGH,
    enableVibrate: false,
  });
}

// The press that started the app reaches the listeners and is also kept by the system: it must count once.
let reportedPress: System.NotificationResponse | null = null;

const isSamePress = (a: System.NotificationResponse, b: System.NotificationResponse | null) =>
  a.notification.request.identifier === b?.notification.request.identifier &&
  a.notification.date === b?.notification.date;

export const notifications: Notifications = {
  async requestPermission() {
    await prepareChannel();
    const { granted } = await System.requestPermissionsAsync({
      ios: { allowAlert: true, allowBadge: true, allowSound: true },
    });
    return granted;
  },
  getToken: push.getToken,
  turnOff: push.turnOff,
  onMessage(received) {
    // The system asks about push messages too on iOS: the app shows those itself.
    System.setNotificationHandler({
      async handleNotification(notification) {
        const isLocal = !toNotice(notification).isRemote;
        return {
          shouldShowBanner: isLocal,
          shouldShowList: isLocal,
          shouldPlaySound: isLocal,
          shouldSetBadge: false,
        };
      },
    });
    return push.onMessage((message) => received(fromPush(message)));
  },
  onOpened(opened) {
    const listener = System.addNotificationResponseReceivedListener((press) => {
      if (isSamePress(press, reportedPress)) return;
      reportedPress = press;
      opened(toNotice(press.notification));
    });
    return () => listener.remove();
  },
  initial() {
    const press = System.getLastNotificationResponse();
    if (!press || isSamePress(press, reportedPress)) return null;
    reportedPress = press;
    return toNotice(press.notification);
  },
  onBackground: (received) => push.onBackground((message) => received(fromPush(message))),
  async show({ id, title, subtitle, body, image, data, isSilent }) {
    await prepareChannel();
    await System.scheduleNotificationAsync({
      identifier: id,
      content: { title, subtitle, body, data: image ? { ...data, image } : data, sound: !isSilent },
      trigger: platform.os === 'android' ? { channelId: CHANNEL } : null,
    });
  },
  delivered: async () => (await System.getPresentedNotificationsAsync()).map(toNotice),
  remove: async (ids) => void (await Promise.all(ids.map((id) => System.dismissNotificationAsync(id)))),
  async cancelAll() {
    await System.cancelAllScheduledNotificationsAsync();
    await System.dismissAllNotificationsAsync();
  },
  setBadge: async (count) => void (await System.setBadgeCountAsync(count)),
};
