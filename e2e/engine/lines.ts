// Carries the made-up phone's requests and sockets to the services.
import { WebSocket } from 'ws';

import type { Answers, News, Question, Reply, Request } from './questions.ts';

/** How each kind of question is answered. */
export type Answerers<Kinds extends keyof Answers = keyof Answers> = {
  [Kind in Kinds]: (question: Extract<Question, { kind: Kind }>) => Answers[Kind] | Promise<Answers[Kind]>;
};

const send = async ({ url, method, headers, body }: Request): Promise<Reply> => {
  try {
    const bytes = typeof body === 'string' ? Buffer.from(body, 'latin1') : undefined;
    const reply = await fetch(url, { method, headers, body: bytes });
    return { status: reply.status, headers: [...reply.headers], body: await reply.text() };
  } catch (error) {
    return { status: 0, headers: [], body: '', failure: String(error) };
  }
};

export const makeLines = () => {
  const sockets = new Map<number, WebSocket>();
  let news: News[] = [];

  const answerers: Answerers<'request' | 'longRequest' | 'connect' | 'say' | 'hangUp' | 'news'> = {
    request: ({ request }) => send(request),
    longRequest: ({ id, request }) => {
      void send(request).then((reply) => news.push({ kind: 'answer', id, url: request.url, reply }));
      return null;
    },
    connect: ({ id, url }) => {
      const socket = new WebSocket(url);
      const note = (event: string, details: object) => news.push({ kind: 'socket', event, id, ...details });
      sockets.set(id, socket);
      socket.on('open', () => note('websocketOpen', { protocol: '' }));
      socket.on('message', (data) => note('websocketMessage', { type: 'text', data: String(data) }));
      socket.on('close', (code) => note('websocketClosed', { code, reason: '' }));
      socket.on('error', ({ message }) => note('websocketFailed', { message }));
      return null;
    },
    say: ({ id, text }) => {
      sockets.get(id)?.send(text);
      return null;
    },
    hangUp: ({ id }) => {
      sockets.get(id)?.close();
      return null;
    },
    news: async () => {
      // The services need a moment too: the app's time passes faster than theirs.
      await new Promise((resolve) => setTimeout(resolve, 5));
      const known = news;
      news = [];
      return known;
    },
  };
  return {
    answerers,
    cut: () => {
      for (const socket of sockets.values()) socket.terminate();
    },
  };
};
