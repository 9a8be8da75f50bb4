/*
 * Runs the live connections of the chat on the '/messages' namespace. A connection first passes
 * the token check, which leaves the user's id and token in the socket's data; then the socket
 * joins world.sockets, its user is marked online and the event listeners are attached. An event
 * goes through answer, which looks the session up again, finds the handler by the event's name and
 * turns the outcome into an acknowledgement, a disconnection or a log entry. Storing and reading
 * messages is left to the neighbouring modules.
 */
import type { Server } from 'socket.io';
import { sessionOf, viewerByToken } from '../accounts/sessions.ts';
import { Dropped, Refusal } from '../refusal.ts';
import { text } from '../text.ts';
import type { World } from '../world.ts';
import { needConversation, type ChatSocket } from './data.ts';
import { blockStatusOf, setOnline } from './live.ts';
import { receiveMessage, receiveScreenshot } from './receive.ts';
import { needOpenConversation, readUpTo } from './write.ts';

/** Gives what the app's acknowledgement gets, if it asked for one. */
type Handler = (world: World, socket: ChatSocket, given: unknown[]) => unknown;

/**
 * The code is the second argument, and the first is passed over. A conversation with a block
 * status throws here, before anything is sent, and socket.to leaves out the sender's own socket.
 */
const tellTyping =
  (event: string): Handler =>
  (world, socket, [, code]) => {
    const { id, name } = world.accounts.need(socket.data.userId);
    const conversation = needOpenConversation(world, text(code), id);
    socket.to(conversation.code).emit(event, { id, name }, conversation.code);
  };

/** What the app sends. Names and ids of users in it are passed over: the token says who it is. */
const handlers: Record<string, Handler> = {
  joinRoom(world, socket, [code]) {
    const conversation = needConversation(world, text(code), socket.data.userId);
    // The room is named after the conversation's code, the same name that tellTyping sends to.
    void socket.join(conversation.code);
    const blockStatus = blockStatusOf(world, conversation, socket.data.userId);
    return { roomId: conversation.code, blockStatus };
  },
  leaveRoom: (_, socket, [code]) => void socket.leave(text(code)),
  addMessage: (world, { data }, [message]) => void receiveMessage(world, data.userId, message),
  addScreenshotMessage: (world, { data }, [notice]) => receiveScreenshot(world, data.userId, notice),
  readMessage: (world, { data }, [, messageId]) => readUpTo(world, text(messageId), data.userId),
  startTyping: tellTyping('startTyping'),
  stopTyping: tellTyping('stopTyping'),
};

async function answer(world: World, socket: ChatSocket, event: string, given: unknown[]) {
  // The callback comes last if there is one. Popping it keeps it out of the data that the handlers
  // read.
  const acknowledge = typeof given.at(-1) === 'function' ? (given.pop() as (answer: unknown) => void) : null;
  try {
    const obstacle = await world.obstacles.meet(`SOCKET ${event}`);
    // Checked for each event and after the wait, so a session that ended since the connection, or
    // during the wait, stops the socket here.
    if (!sessionOf(world, socket.data.token)) throw new Dropped();
    // An obstacle's answer takes the place of the handler, which then does not run. The result is
    // not awaited, so only what a handler throws synchronously reaches the catch below.
    const result = obstacle ? obstacle.answer : handlers[event]?.(world, socket, given);
    acknowledge?.(result);
  } catch (error) {
    // With true the whole underlying connection closes, not just this namespace.
    if (error instanceof Dropped) socket.disconnect(true);
    else if (error instanceof Refusal) acknowledge?.({ error: { message: error.message } });
    else console.error(error);
  }
}

function welcome(world: World, socket: ChatSocket) {
  const { userId } = socket.data;
  world.sockets.add(socket);
  setOnline(world, userId, true);
  socket.on('disconnect', () => {
    world.sockets.delete(socket);
    // One user may have several sockets: with two open, closing one keeps the user online. The
    // closing socket has to be deleted first, or it would count itself.
    setOnline(
      world,
      userId,
      [...world.sockets].some(({ data }) => data.userId === userId),
    );
  });
  // What comes while the obstacle delays this is lost, without an answer.
  const listen = () => {
    for (const event of Object.keys(handlers))
      socket.on(event, (...given: unknown[]) => void answer(world, socket, event, given));
  };
  world.obstacles.meet('SOCKET listen').then(listen, () => socket.disconnect(true));
}

/** The live half of the chat. A refusal of the connection carries the code that the other services give. */
export function openSockets(world: World, server: Server) {
  const chat = server.of('/messages');
  chat.use(async (socket, next) => {
    try {
      await world.obstacles.meet('SOCKET connect');
      const token = text(socket.handshake.auth.token);
      const viewer = viewerByToken(world, token);
      if (!viewer) throw new Refusal('INVALID_TOKEN');
      // Must be set before next, because welcome and the handlers take the user from here.
      socket.data = { userId: viewer.id, token };
      next();
    } catch (error) {
      next(error as Error);
    }
  });
  chat.on('connection', (socket) => welcome(world, socket));
}
