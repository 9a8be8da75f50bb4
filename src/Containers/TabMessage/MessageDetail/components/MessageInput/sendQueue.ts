/** How long the bar of the answered message takes to close, in milliseconds. */
const REPLY_CLOSING = 400;

/** Sends at once, or a little later; what waits is never overtaken by what is written after it. */
export const makeSendQueue = () => {
  let waiting: (() => void) | undefined;
  const flush = () => {
    const send = waiting;
    waiting = undefined;
    send?.();
  };
  return {
    flush,
    send(send: () => void) {
      flush();
      send();
    },
    sendSoon(send: () => void) {
      flush();
      waiting = send;
      setTimeout(() => waiting === send && flush(), REPLY_CLOSING);
    },
  };
};
