import { MESSAGE_STATUS, MESSAGE_TYPE } from '@/Config/messages';
import { PAGE_LIMIT } from '@/Config/paging';
import { getUniqueListBy } from '@/Utils/recordLists';

import { formatReadersForMessages, takeBack } from './formatters';
import type { MessageRecord } from './records';

/* What becomes of a conversation's messages. Lists may be long: none of this runs on a draft of the state. */

const FAILED: MESSAGE_STATUS[] = [MESSAGE_STATUS.FAILURE, MESSAGE_STATUS.UPLOAD_MEDIA_FAILURE];
const UNSENT: MESSAGE_STATUS[] = [
  ...FAILED,
  MESSAGE_STATUS.IN_QUEUE,
  MESSAGE_STATUS.SENDING,
  MESSAGE_STATUS.UPLOADING_MEDIA,
];
export const hasFailed = ({ status }: MessageRecord) => FAILED.includes(status);
/** Only this device knows the message. */
export const isUnsent = ({ status }: MessageRecord) => UNSENT.includes(status);

/** The newest first, each once. */
const arrange = (messages: MessageRecord[]) => {
  const sorted = [...messages].sort(({ createdAt: one = '' }, { createdAt: other = '' }) =>
    one === other ? 0 : one < other ? 1 : -1,
  );
  return formatReadersForMessages(getUniqueListBy(sorted));
};

/** The server's copy of a message has an id of its own, and the hash that this device gave it. */
const isCopy = (held: MessageRecord, { id, hash }: MessageRecord) =>
  (!!held.id && held.id === id) || (!!held.hash && held.hash === hash);

export const findCopy = (messages: MessageRecord[], message: MessageRecord) =>
  messages.find((held) => isCopy(held, message));

export const isTakenBack = ({ messageType }: MessageRecord) => messageType === MESSAGE_TYPE.DELETED;

/** What answers quote of a message goes with it, also where the message itself is far back and not held. */
const takeBackQuotes = (messages: MessageRecord[], ids: ReadonlySet<string>) =>
  messages.map((message) => {
    const { replyingMessage: quoted } = message.data ?? {};
    if (!quoted || !ids.has(quoted.id) || quoted.messageType === MESSAGE_TYPE.DELETED) return message;
    return {
      ...message,
      data: { ...message.data, replyingMessage: takeBack(quoted as object) },
    } as MessageRecord;
  });

const mergeCopies = (held: MessageRecord, message: MessageRecord): MessageRecord => {
  // Nothing stays of what was taken back, and a copy that comes late does not bring it back.
  if (isTakenBack(held) || isTakenBack(message)) return isTakenBack(held) ? held : message;
  const isLonger = (message.message?.length ?? 0) > (held.message?.length ?? 0);
  return {
    ...held,
    ...message,
    isFromPush: held.isFromPush,
    message: isLonger ? message.message : held.message,
    // The local pictures know their size.
    attachments: (message.attachments ?? []).map((one, place) => ({ ...held.attachments?.[place], ...one })),
  };
};

/**
 * A push message may be old, and so may the answer to what is sent again: an older page would begin before it, and
 * leave out all between. It comes with its own page. Whoever holds less than a page holds the whole conversation.
 */
const isFarBack = (held: MessageRecord[], message: MessageRecord) => {
  const sent = held.filter((one) => !isUnsent(one));
  const isSure = message.isFromPush || sent.length >= PAGE_LIMIT.MESSAGE;
  return isSure && !isUnsent(message) && (message.createdAt ?? '') < (sent.at(-1)?.createdAt ?? '');
};

export const saveMessage = (list: MessageRecord[], message: MessageRecord, onlyUpdateIfExist = false) => {
  const messages = isTakenBack(message) ? takeBackQuotes(list, new Set([message.id])) : list;
  const former = findCopy(messages, message);
  if ((!former || isUnsent(former)) && isFarBack(messages, message))
    return former ? messages.filter((held) => held !== former) : messages;
  if (!former) return onlyUpdateIfExist ? messages : arrange([message, ...messages]);
  return arrange(messages.map((held) => (held === former ? mergeCopies(held, message) : held)));
};

/** Where a newest page ends among the held messages. Before one that a push message has brought some may be missing. */
export const findEnd = (held: MessageRecord[], page: MessageRecord[]) =>
  held.findIndex(({ id, isFromPush }) => id === page.at(-1)?.id && !isFromPush);

type Page = { messages: MessageRecord[]; lastId?: string; newestBefore?: string; takenBack?: string[] };

/**
 * An older page joins at the end. The newest one replaces what it covers; older messages stay if it reaches them and
 * nothing was missed of them: what was taken back meanwhile must not stay readable.
 */
export const mergePage = (held: MessageRecord[], given: Page, isFollowed = true) => {
  const { messages, lastId, newestBefore = '', takenBack: known = [] } = given;
  const unsent = held.filter((message) => isUnsent(message) && !findCopy(messages, message));
  const sent = held.filter((message) => !isUnsent(message));
  const takenBack = new Set([...known, ...[...sent, ...messages].filter(isTakenBack).map(({ id }) => id)]);
  const page = messages.map((message) => (takenBack.has(message.id) ? takeBack(message) : message));
  const join = (...lists: MessageRecord[][]) => arrange(takeBackQuotes(lists.flat(), takenBack));

  if (lastId) {
    // A refresh has begun the list anew meanwhile: there would be a gap before this page.
    const isNext = sent.some(({ id }) => id === lastId);
    return isNext ? join(unsent, sent, page) : held;
  }
  const end = findEnd(sent, page);
  const older = end < 0 || !isFollowed ? [] : sent.slice(end + 1);
  // What came by socket while the page was on its way may be missing in it, but not below its end.
  const { createdAt: endsAt = '' } = page.at(-1) ?? {};
  const arrived = sent.filter(({ createdAt = '' }) => createdAt > newestBefore && createdAt > endsAt);
  return join(unsent, arrived, page, older);
};

/** Somebody has read all up to this message. */
export const addReader = (messages: MessageRecord[], messageId: string, userId: number) =>
  messages.some(({ id }) => id === messageId)
    ? formatReadersForMessages(
        messages.map((message) =>
          message.id === messageId
            ? { ...message, readUserIds: [...new Set([...(message.readUserIds ?? []), userId])] }
            : message,
        ),
      )
    : messages;
