import { dev } from '../dev';
import { connect, disconnect, ensureToken, type Push } from './pushStream';
import type { Notice, Notifications } from './types';

type Listener = (notice: Notice) => void;

const messageListeners = new Set<Listener>();
const openedListeners = new Set<Listener>();
let onBackground: (notice: Notice) => Promise<void> = async () => {};

/** What a phone would list among its notices. */
let shown: Notice[] = [];
let lastId = 0;

function listenWith(listeners: Set<Listener>, report: Listener) {
  const listener: Listener = (notice) => report(notice);
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

const put = (notice: Notice) => {
  shown = [...shown.filter(({ id }) => id !== notice.id), notice];
};

/** As phones do it: an open app gets the message itself, else the system shows it and wakes the scripts. */
function receive({ notification, data }: Push): void {
  const notice: Notice = { id: `push-${++lastId}`, ...notification, data, isRemote: true };
  if (document.visibilityState === 'visible') {
    messageListeners.forEach((report) => report(notice));
    return;
  }
  if (notification) put(notice);
  void onBackground(notice);
}

dev.addControls({
  /** Plays in a push message: `{ notification: { title, body }, data }`. */
  push: receive,
  /** The notices that a phone would show now. */
  notices: () => shown,
  /** Presses the notice of this id. */
  tap(id: string) {
    const notice = shown.find((one) => one.id === id);
    if (!notice) throw new Error(`No notice with the id ${id} is shown`);
    shown = shown.filter((one) => one !== notice);
    openedListeners.forEach((report) => report(notice));
  },
});

export const notifications: Notifications = {
  async requestPermission() {
    dev.record('notifications', 'requestPermission');
    return true;
  },
  async getToken() {
    const token = ensureToken();
    connect(receive);
    return token;
  },
  async turnOff() {
    dev.record('notifications', 'turnOff');
    disconnect();
  },
  onMessage(received) {
    connect(receive);
    return listenWith(messageListeners, received);
  },
  onOpened: (opened) => listenWith(openedListeners, opened),
  initial: async () => null,
  onBackground: (received) => void (onBackground = received),
  async show(notice) {
    dev.record('notifications', 'show', notice);
    const { isSilent: _, ...shownNotice } = notice;
    put({ ...shownNotice, isRemote: false });
  },
  delivered: async () => shown,
  async remove(ids) {
    shown = shown.filter(({ id }) => !ids.includes(id));
  },
  async cancelAll() {
    shown = [];
  },
  async setBadge(count) {
    dev.record('notifications', 'setBadge', count);
    if (!globalThis.document) return;
    const title = document.title.replace(/^\(\d+\) /, '');
    document.title = count > 0 ? `(${count}) ${title}` : title;
  },
};
