import * as System from 'expo-notifications';

import { askUnlessGranted } from '../askUnlessGranted';
import { orElse } from '../crashReporting/orElse';
import { platform } from '../platform';
import { storage } from '../storage';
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

const PRESS_KEY = 'reportedPress';
let reportedPress = '';

/**
 * The press that started the app reaches the listeners and is also kept by the system: it must count once. Android
 * even tells of it again when it has ended the app meanwhile and the user comes back to it.
 */
async function isNewPress({ notification: { request, date } }: System.NotificationResponse) {
  const press = `${request.identifier} ${date}`;
  if (press === reportedPress) return false;
  reportedPress = press;
  const former = await storage.getItem(PRESS_KEY).catch(orElse(null));
  if (press === former) return false;
  await storage.setItem(PRESS_KEY, press).catch(orElse(undefined));
  return true;
}

export const notifications: Notifications = {
  async requestPermission() {
    await prepareChannel();
    const { granted } = await askUnlessGranted(System.getPermissionsAsync, () =>
      System.requestPermissionsAsync({ ios: { allowAlert: true, allowBadge: true, allowSound: true } }),
    );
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
    const listener = System.addNotificationResponseReceivedListener(async (press) => {
      if (await isNewPress(press)) opened(toNotice(press.notification));
    });
    return () => listener.remove();
  },
  async initial() {
    const press = System.getLastNotificationResponse();
    return press && (await isNewPress(press)) ? toNotice(press.notification) : null;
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
