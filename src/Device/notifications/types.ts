import type { Off } from '../types';

export type Notice = {
  /** On Android a push message that the system has shown has the name that its sender gave it. */
  id: string;
  title?: string;
  subtitle?: string;
  body?: string;
  image?: string;
  data: Record<string, string>;
  /** Whether it came as a push message; otherwise the app itself showed it. */
  isRemote: boolean;
};

type ShownNotice = Omit<Notice, 'isRemote'> & { isSilent?: boolean };

export type Notifications = {
  requestPermission(): Promise<boolean>;
  /** The device's push token; "" when it has none. */
  getToken(): Promise<string>;
  /** Ends push messages for this device. */
  turnOff(): Promise<void>;
  /** Push messages that arrive while the app is open. The system shows none of them: `show` does. */
  onMessage(received: (notice: Notice) => void): Off;
  /** Notices that the user pressed. */
  onOpened(opened: (notice: Notice) => void): Off;
  /** The notice whose press started the app, given once. */
  initial(): Promise<Notice | null>;
  /** Push messages that arrive while the app is not open. Call it while the scripts load. */
  onBackground(received: (notice: Notice) => Promise<void>): void;
  /** A notice with the id of a shown one takes its place. */
  show(notice: ShownNotice): Promise<void>;
  /** What the system still shows of the app. */
  delivered(): Promise<Notice[]>;
  remove(ids: string[]): Promise<void>;
  cancelAll(): Promise<void>;
  setBadge(count: number): Promise<void>;
};
