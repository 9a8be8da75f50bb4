import { dev } from '@/Device/dev';
import { lifecycle } from '@/Device/lifecycle';
import { notifications } from '@/Device/notifications';
import { createStore } from '@/State/createStore';

/** Built while the scripts load, so that a start in the background has a store too. */
export const { store, persistor, startEffects } = createStore();

/** The system may end an app that nobody looks at: what still waits to be stored is written before, drafts too. */
lifecycle.afterState((state) => void (state === 'active' || persistor.flush()));

let shownBadge: number | undefined;
// Push messages may have changed it while the app was covered.
lifecycle.onState((state) => void (state === 'active' && (shownBadge = undefined)));

/** Keeps the icon's badge at the unread chats and new notices. Runs after every action: it must stay cheap. */
store.subscribe(() => {
  const { message, notification } = store.getState();
  const badge = (message.unreadTotal ?? 0) + notification.countNew;
  if (badge === shownBadge) return;
  shownBadge = badge;
  void notifications.setBadge(badge);
});

export const getCountNew = () => store.getState().notification.countNew;

dev.addControls({ store });
