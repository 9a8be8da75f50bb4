import type { Reply, Request } from '../questions.ts';
import { later } from './clock.ts';
import { ask, report, SETTINGS } from './engine.ts';
import { emit } from './events.ts';

const ONLINE = {
  type: 'wifi',
  isConnected: true,
  isInternetReachable: true,
  details: { isConnectionExpensive: false },
};
const OFFLINE = { type: 'none', isConnected: false, isInternetReachable: false, details: null };
const REFUSAL: Reply = {
  status: 500,
  headers: [['content-type', 'application/json']],
  body: '{"error":{"message":"INTERNAL_SERVER_ERROR"}}',
};

let isRefusing = false;
/** From now on, whatever the app asks for. */
export const refuseRequests = () => {
  isRefusing = true;
};

/** Asks the real services. */
export const send = (request: Request): Reply => {
  if (SETTINGS.isOffline) throw new Error('The Internet connection appears to be offline.');
  if (isRefusing && !request.url.includes('generate_204')) return REFUSAL;
  const reply = ask({ kind: 'request', request });
  if (!reply.failure) return reply;
  // The services run on this machine: that they cannot be reached is no fault of the app.
  report('WALK', reply.failure);
  throw new Error(reply.failure);
};

/** Sockets and requests that are open: their answers may take half a minute, while the app goes on. */
const open = new Set<string>();
const finish = (id: number, url: string, { status, headers, body, failure }: Partial<Reply>) => {
  if (!open.delete(`request ${id}`)) return;
  if (!failure) {
    emit('didReceiveNetworkResponse', [id, status, Object.fromEntries(headers!), url]);
    emit('didReceiveNetworkData', [id, body]);
  }
  emit('didCompleteNetworkResponse', [id, failure ?? null, false]);
};
const readNews = () =>
  ask({ kind: 'news' }).forEach((news) => {
    if (news.kind === 'answer') return finish(news.id, news.url, news.reply);
    const { event, ...details } = news;
    if (event !== 'websocketOpen' && event !== 'websocketMessage') open.delete(`socket ${news.id}`);
    return emit(event, details);
  });
const listen = () => {
  if (open.size && !SETTINGS.isOffline) readNews();
  later(listen, 100);
};
later(listen, 100);

type Headers = [string, string][] | Record<string, string>;
type Sent = { method: string; url: string; headers: Headers; data: { string?: string } };
const startRequest = (id: number, { method, url, headers, data }: Sent) => {
  open.add(`request ${id}`);
  if (SETTINGS.isOffline) return void later(() => finish(id, url, { failure: 'No line' }), 30);
  const pairs = Array.isArray(headers) ? headers : Object.entries(headers);
  return ask({ kind: 'longRequest', id, request: { method, url, headers: pairs, body: data.string } });
};

let lastRequest = 0;
const sendOnIOS = (given: Sent, tellId: (id: number) => void) => {
  lastRequest += 1;
  tellId(lastRequest);
  startRequest(lastRequest, given);
};
const sendOnAndroid = (method: string, url: string, id: number, headers: Headers, data: Sent['data']) =>
  startRequest(id, { method, url, headers, data });

export const networkModules = {
  Networking: {
    sendRequest: SETTINGS.platform === 'ios' ? sendOnIOS : sendOnAndroid,
    abortRequest: (id: number) => void open.delete(`request ${id}`),
  },
  WebSocketModule: {
    connect: (url: string, _protocols: unknown, _options: unknown, id: number) => {
      if (SETTINGS.isOffline)
        return void later(() => emit('websocketFailed', { id, message: 'No line' }), 30);
      open.add(`socket ${id}`);
      return ask({ kind: 'connect', id, url });
    },
    send: (text: string, id: number) => ask({ kind: 'say', id, text }),
    close: (_code: number, _reason: string, id: number) => ask({ kind: 'hangUp', id }),
    ping: () => {},
  },
  RNCNetInfo: { getCurrentState: async () => (SETTINGS.isOffline ? OFFLINE : ONLINE), configure: () => {} },
};
