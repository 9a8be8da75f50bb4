import * as System from 'expo-notifications';
import * as TaskManager from 'expo-task-manager';
import { AppState } from 'react-native';

import { inTime } from '../inTime';
import { platform } from '../platform';
import { toBackgroundNotice, toNotice } from './notice';
import type { Notifications } from './types';

const CHANNEL = 'general';
const BACKGROUND_TASK = 'push';
const TOKEN_MS = 10_000;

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
  async getToken() {
    try {
      const { data } = await inTime(System.getDevicePushTokenAsync(), TOKEN_MS);
      return typeof data === 'string' ? data : '';
    } catch {
      return '';
    }
  },
  turnOff: () => System.unregisterForNotificationsAsync().catch(() => {}),
  onMessage(received) {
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
    const listener = System.addNotificationReceivedListener((notification) => {
      const notice = toNotice(notification);
      if (notice.isRemote) received(notice);
    });
    return () => listener.remove();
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
  onBackground(received) {
    TaskManager.defineTask<System.NotificationTaskPayload>(BACKGROUND_TASK, async ({ data }) => {
      // The system runs this task for an open app too; there `onMessage` has the push.
      const notice = AppState.currentState === 'active' || !data ? null : toBackgroundNotice(data);
      if (notice) await received(notice);
    });
    System.registerTaskAsync(BACKGROUND_TASK).catch(() => {});
  },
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
