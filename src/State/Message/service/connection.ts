import { io, type Socket } from 'socket.io-client';

import { MESSAGES_IP } from '@/Config/endpoints';
import { ErrorCode } from '@/Config/errorCodes';
import { SOCKET_EVENT } from '@/Config/socketEvents';
import { noteSender } from '@/Services/repeatToken';
import { session } from '@/Services/session';
import { formatToken } from '@/Utils/tokens';

import { forgetAwaited } from '../underway';
import { incoming } from './incoming';
import { RECONNECT_AFTER } from './times';

const { CONNECT, DISCONNECT, CONNECT_ERROR } = SOCKET_EVENT;

/** Why the service refuses a connection that a new token may open. */
const TOKEN_CODES: string[] = [ErrorCode.EXPIRED_ACCESS_TOKEN, ErrorCode.INVALID_TOKEN];

let socket: Socket | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
let whenConnected: (isLate: boolean) => void = () => undefined;
/** The line was lost, or has not come at the first attempt. */
let isLate = false;
/** The service has been asked to let this phone in. A second question would make it count one more phone. */
let isEntering = false;

/** What has to be done on each new line; `isLate` says that there was none for a while. */
export const atEachConnection = (run: typeof whenConnected) => {
  whenConnected = run;
};

const reconnectLater = () => {
  isLate = true;
  clearTimeout(timer);
  timer = setTimeout(getSocket, RECONNECT_AFTER);
};

const create = () => {
  let getNewAuthorization = async (): Promise<string | undefined> => undefined;
  let isRenewed = false;
  const created = io(MESSAGES_IP, {
    autoConnect: false,
    // The library gives up when the service refuses, such as a token that has run out.
    reconnection: false,
    forceNew: true,
    auth: (give) => {
      const token = session.getToken();
      getNewAuthorization = noteSender(formatToken(token));
      isEntering = true;
      give({ token });
    },
  });
  const noteAnswer = () => {
    isEntering = false;
  };
  for (const event of [CONNECT, DISCONNECT, CONNECT_ERROR]) created.on(event, noteAnswer);
  created.on(CONNECT, () => {
    isRenewed = false;
    whenConnected(isLate);
    isLate = false;
  });
  created.on(DISCONNECT, () => {
    forgetAwaited();
    reconnectLater();
  });
  created.on(CONNECT_ERROR, async ({ message }) => {
    reconnectLater();
    if (!TOKEN_CODES.includes(message) || !(await getNewAuthorization())) return;
    // A new token that is refused too waits like any other failure.
    if (!isRenewed && created === socket) created.connect();
    isRenewed = true;
  });
  for (const [event, listener] of Object.entries(incoming)) created.on(event, listener);
  // At once: what still comes for the user who has left must not reach the next one.
  session.getSignal().addEventListener('abort', closeSocket);
  return created;
};

/**
 * The one socket, connected or on its way to be: what it is given meanwhile goes out once it is there. A guest
 * has none.
 */
export const getSocket = () => {
  if (!session.getToken()) return undefined;
  socket ??= create();
  return isEntering ? socket : socket.connect();
};

export const isConnected = () => !!socket?.connected;

export const closeSocket = () => {
  clearTimeout(timer);
  // Without the listeners the end of this socket does not open a new one.
  socket?.removeAllListeners().disconnect();
  socket = undefined;
  isEntering = false;
  isLate = false;
};
