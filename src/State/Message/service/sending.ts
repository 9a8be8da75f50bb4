import { AWS_S3_MEDIA_URL, UPLOAD_URL_MESSAGE } from '@/Config/endpoints';
import { SOCKET_EVENT } from '@/Config/socketEvents';
import { MESSAGE_STATUS, MESSAGE_TYPE } from '@/Config/messages';
import { uploadMedia } from '@/Services/media/upload';
import { queueService } from '@/Services/queue';
import { generateUUID, getMessageCreateAt } from '@/Utils/ids';

import { findCopy, isUnsent } from '../messageList';
import type { MessageRecord } from '../records';
import { awaitCopy, getUnderway, giveUp, isQueued, queueUp } from '../underway';
import { getSocket, isConnected } from './connection';
import { keepMessage, readAllMessages, readMessages } from './keepMessage';
import { isOffline } from './line';
import { checkLater, stopChecking } from './overdue';
import { RESEND_AFTER } from './times';

/** What a screen writes; the rest of the record follows. */
type NewMessage = Partial<MessageRecord> & Pick<MessageRecord, 'conversationCode'>;
type Outgoing = MessageRecord & { hash: string };

/** Steps of the upload that are shown. */
const PROGRESS_STEP = 0.05;

const isUploaded = (url?: string | null) =>
  !!url && (url.startsWith('https://') || url.startsWith(AWS_S3_MEDIA_URL));

/** Forwarded pictures are on the server already. Picked ones may have an address of the web too: a browser's have. */
const upload = async (message: Outgoing, onProgress: (fraction: number) => void) => {
  const { messageType, attachments: medias = [], data } = message;
  if (messageType !== MESSAGE_TYPE.MEDIA || !medias[0]) return medias;
  if (data?.isForward && isUploaded(medias[0].url)) return medias;
  const answer = (
    await uploadMedia({ medias, url: UPLOAD_URL_MESSAGE, isCompress: false, onProgress })
  ).json();
  if (!Array.isArray(answer)) throw new Error(answer.message);
  return answer;
};

/** False when it was deleted, has arrived after all, or its sender has signed out. */
const isWanted = (message: Outgoing) => {
  const held = findCopy(readMessages(message.conversationCode), message);
  return !!held && isUnsent(held);
};

const update = (message: Outgoing, status: MESSAGE_STATUS, uploadMediaProgress: number) => {
  if (isWanted(message))
    keepMessage({ ...message, status, uploadMediaProgress }, { onlyUpdateIfExist: true });
};

const checkReady = (message: Outgoing) => {
  if (!isWanted(message)) throw new Error('Nobody wants it to be sent any more');
  if (isOffline() || !isConnected()) throw new Error('No internet connection');
};

const fail = (message: Outgoing) => {
  giveUp(message.hash);
  update(message, MESSAGE_STATUS.FAILURE, 0);
};

type Answer = { error?: unknown } | null | undefined;

const emit = (message: Outgoing, attachments: unknown[]) => {
  const { id, hash, conversationCode, messageType, message: text, createdAt } = message;
  const { userId, userName, locale, postId, data } = message;
  const head = { id, hash, conversationCode, messageType, message: text, createdAt };
  const payload = {
    ...head,
    userId,
    ...(messageType !== MESSAGE_TYPE.SHARE_POST && { userName }),
    locale,
    postId,
    data,
    ...(attachments.length > 0 && { attachments }),
  };
  // The service confirms a message by its own copy. Here it says only why there will be none.
  getSocket()?.emit(SOCKET_EVENT.SEND_MESSAGE, payload, (answer: Answer) => {
    if (answer?.error) fail(message);
  });
};

const sendOne = async (message: Outgoing) => {
  let shown = 0;
  const showProgress = (sent: number) => {
    if (sent - shown < PROGRESS_STEP) return;
    shown = sent;
    update(message, MESSAGE_STATUS.IN_QUEUE, sent);
  };
  try {
    checkReady(message);
    const attachments = await upload(message, showProgress);
    checkReady(message);
    emit(message, attachments);
    awaitCopy(message.hash);
    checkLater();
    update(message, MESSAGE_STATUS.SENDING, 1);
  } catch {
    fail(message);
  }
};

let timer: ReturnType<typeof setTimeout> | undefined;

/** Those that a broken line has held back, and that are about to be sent again. */
const listHeldBack = ({ conversationCode, createdAt = '' }: Outgoing) => {
  if (!timer) return [];
  const underway = getUnderway();
  const isHeldBack = (one: MessageRecord): one is Outgoing =>
    isUnsent(one) && !!one.hash && !underway.includes(one.hash) && (one.createdAt ?? '') < createdAt;
  return readMessages(conversationCode).filter(isHeldBack).toReversed();
};

/** By hash. Those that are sent again may have come here after newer ones. */
const waiting = new Map<string, Outgoing>();

const byTime = (one: MessageRecord, other: MessageRecord) =>
  (one.createdAt ?? '').localeCompare(other.createdAt ?? '');

/** Sends the oldest that waits. What is written on a new line does not overtake what was written before. */
const sendNext = async (code: string) => {
  const [message] = [...waiting.values()].filter((one) => one.conversationCode === code).sort(byTime);
  if (!message) return;
  waiting.delete(message.hash);
  for (const former of listHeldBack(message)) await sendOne(former);
  await sendOne(message);
};

/** The clock of this device may be slow: what is written now stands below all that is there. */
const getLatestTime = ({ createdAt = getMessageCreateAt(), conversationCode }: NewMessage) => {
  const newest = Date.parse(readMessages(conversationCode)[0]?.createdAt ?? '');
  return newest >= Date.parse(createdAt) ? new Date(newest + 1).toISOString() : createdAt;
};

const enqueue = (given: NewMessage, createdAt: string) => {
  const hash = given.hash ?? generateUUID();
  const message: Outgoing = {
    id: hash,
    emoticonStatistics: [],
    emoticons: [],
    reacted: false,
    ...given,
    hash,
    createdAt,
    status: MESSAGE_STATUS.IN_QUEUE,
    uploadMediaProgress: 0,
  };
  keepMessage(message);
  if (!queueUp(hash)) return;
  waiting.set(hash, message);
  queueService.addJob(() => sendNext(message.conversationCode));
};

/** Shows a message at once and sends it in its turn, also one that has failed before. */
export const addMessage = (given: NewMessage) => enqueue(given, getLatestTime(given));

/** The same message again: the service knows it by its hash. */
export const sendAgain = (message: MessageRecord) =>
  addMessage({ ...message, createdAt: getMessageCreateAt() });

const stopResending = () => {
  clearTimeout(timer);
  timer = undefined;
};

export const stopSending = () => {
  stopResending();
  stopChecking();
  waiting.clear();
};

const resend = () => {
  timer = undefined;
  const unsent = readAllMessages()
    .filter((one) => isUnsent(one) && !isQueued(one.hash))
    .sort(byTime);
  const newer = [...waiting.values()];
  for (const one of unsent) {
    const { conversationCode, createdAt = '' } = one;
    // They keep their place before what has been written since and waits already.
    const isFollowed = newer.some(
      (next) => next.conversationCode === conversationCode && (next.createdAt ?? '') > createdAt,
    );
    if (isFollowed) enqueue(one, createdAt);
    else sendAgain(one);
  }
};

/** Sends again whatever has not arrived, the oldest first. */
export const resendFailureMessages = () => {
  stopResending();
  timer = setTimeout(resend, RESEND_AFTER);
};
