import type { Notice } from '@/Device/notifications/types';
import { jsonParse, readRecord } from '@/Utils/json';

type Id = number | string | null;
type Text = string | null;

/** What opening a notice reads: a record of the notice list has it, and so has a push message once it is read. */
export type NoticeData = {
  notificationType?: Text;
  id?: Id;
  targetPostId?: Id;
  commentId?: Id;
  childCommentId?: Id;
  /** The user who got it, and the one who acted. */
  currentUserId?: Id;
  userId?: Id;
  createdAt?: Text;
  /** In a notice of the chat: the message, as JSON text. */
  message?: string;
  otherData?: Text;
  targetPost?: { reasonBlockKey?: Text; blockMessage?: Text } | null;
  location?: { name?: Text; reasonBlockKey?: Text; blockMessage?: Text } | null;
  locationRequest?: { reason?: Text } | null;
  goods?: {
    id?: Id;
    name?: Text;
    reason?: Text;
    reasonKey?: Text;
    reasonBlockKey?: Text;
    blockMessage?: Text;
  } | null;
  goodsId?: Id;
  voucher?: { id?: Id; name?: Text; reasonBlockKey?: Text; reasonBlockMessage?: Text } | null;
  voucherId?: Id;
  whereId?: Id;
  drinkId?: Id;
  foodId?: Id;
  stayId?: Id;
  spaId?: Id;
};

// Push messages come from outside: what should be a record may be anything.
const readPart = readRecord<Record<string, never>>;

const joinKeys = (keys: unknown) => {
  const list: unknown = jsonParse(keys);
  return Array.isArray(list) ? list.join(',') : '';
};

/** The fields of a push message. A notice that the app has shown itself holds them all as one text. */
export const readPushData = ({ data }: Pick<Notice, 'data'>): Record<string, string | undefined> =>
  data.data ? readPart(data.data) : data;

/** The record behind a pressed notice, whether the app has shown it or the system. */
export const readNoticeRecord = (notice: Pick<Notice, 'data'>): NoticeData => {
  const record = readPushData(notice);
  const targetPost = readPart(record.targetPost);
  const { name, reasonBlockKey, reasonBlockMessage } = readPart(record.voucher);
  return {
    ...record,
    notificationType: record.notificationType ?? (record.message && 'MESSAGE'),
    goods: readPart(record.goods),
    locationRequest: readPart(record.locationRequest),
    location: readPart(record.location),
    targetPost: {
      reasonBlockKey: joinKeys(targetPost.reasonBlockKey),
      blockMessage: targetPost.blockMessage,
    },
    voucher: { name, reasonBlockKey, reasonBlockMessage },
  };
};
