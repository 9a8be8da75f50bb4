import type { RemoteMessage } from '@react-native-firebase/messaging';
import type { Notification } from 'expo-notifications';

import type { Notice } from './types';

type Fields = Record<string, unknown>;

/** Servers send texts; what iOS has read as another kind of value becomes JSON text again. */
function textsOf(fields: Fields): Record<string, string> {
  const texts: Record<string, string> = {};
  for (const [name, value] of Object.entries(fields)) {
    // "aps" and "dataString" are the system's own wrapping.
    if (value === null || value === undefined || name === 'aps' || name === 'dataString') continue;
    texts[name] = typeof value === 'string' ? value : JSON.stringify(value);
  }
  return texts;
}

// Android lists notices that the app did not show itself under such a name.
const FOREIGN = 'expo-notifications://foreign_notifications?';

/**
 * The tag of a notice that Android has shown for a push message. Given as an id, it lets the app replace and
 * remove that notice like its own.
 */
const readForeignTag = (identifier: string) => {
  if (!identifier.startsWith(FOREIGN)) return undefined;
  const { tag, id } = Object.fromEntries(
    identifier
      .slice(FOREIGN.length)
      .split('&')
      .map((part) => part.split('=').map(decodeURIComponent)),
  );
  return id === '0' ? tag : undefined;
};

/** A notice as the system hands it over, pressed, listed or arriving. */
export function toNotice({ request }: Pick<Notification, 'request'>): Notice {
  const { identifier, content, trigger } = request;
  const push = trigger && 'type' in trigger && trigger.type === 'push' ? trigger : null;
  // iOS has the message's own fields beside "aps", Android in the message, a local notice in its content.
  const data = textsOf(push?.remoteMessage?.data ?? push?.payload ?? content.data ?? {});
  const foreignTag = readForeignTag(identifier);
  return {
    id: foreignTag ?? identifier,
    title: content.title ?? undefined,
    subtitle: content.subtitle ?? undefined,
    body: content.body ?? undefined,
    image: push?.remoteMessage?.notification?.imageUrl ?? data.picture ?? data.image,
    data,
    isRemote: push !== null || foreignTag !== undefined,
  };
}

/** A push message as it reaches the scripts, whether the app is open or not. */
export function fromPush({ messageId = '', notification, data: fields = {} }: RemoteMessage): Notice {
  const data = textsOf(fields);
  return {
    id: messageId,
    title: notification?.title,
    subtitle: notification?.ios?.subtitle,
    body: notification?.body,
    image: notification?.android?.imageUrl ?? data.picture,
    data,
    isRemote: true,
  };
}
