// What the made-up phone asks of machine.ts, and what it is answered.

export type Platform = 'android' | 'ios';
export type Settings = {
  platform: Platform;
  language: 'en' | 'vi';
  scheme: 'light' | 'dark';
  /** Where the local services are. */
  address: string;
  isOffline: boolean;
  /** What the app has written down before it was closed; nothing before its first start. */
  stored: [name: string, text: string][];
};

export type Request = {
  url: string;
  method: string;
  headers: [string, string][];
  /** Bytes, each as one letter. */
  body?: string | null;
};
export type Reply = { status: number; headers: [string, string][]; body: string; failure?: string };
/** What has happened since the phone has last asked. */
export type News =
  | { kind: 'answer'; id: number; url: string; reply: Reply }
  | { kind: 'socket'; event: string; id: number; [detail: string]: unknown };

export type Question =
  | { kind: 'settings' }
  /** The phone has done the last step, which gave this result. */
  | { kind: 'step'; result: unknown }
  | { kind: 'request'; request: Request }
  /** The answer comes with the news. */
  | { kind: 'longRequest'; id: number; request: Request }
  | { kind: 'connect'; id: number; url: string }
  | { kind: 'say'; id: number; text: string }
  | { kind: 'hangUp'; id: number }
  | { kind: 'news' };

export type Answers = {
  settings: Settings;
  /** What to do next, by the names of phone/steps.ts; nothing ends the phone. */
  step: { name?: string; given?: unknown[] };
  request: Reply;
  longRequest: null;
  connect: null;
  say: null;
  hangUp: null;
  news: News[];
};
