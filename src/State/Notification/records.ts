import type { ServerNotification } from '@/Services/documents';

/** Which notices the user wants to get. */
export type NotificationSetting = {
  isFollowRequest: boolean;
  isPost: boolean;
  isFollowAccept: boolean;
  isMessage: boolean;
  isSystem: boolean;
};

/** Why something was locked or refused: codes joined by commas, and a free text. */
type Reasons = { reason: string; reasonKey: string; reasonBlockKey: string; blockMessage: string };

/** A notice as its list shows it. */
export type NotificationListItem = Pick<
  ServerNotification,
  | 'id'
  | 'notificationType'
  | 'updatedAt'
  | 'createdAt'
  | 'targetPostId'
  | 'targetPost'
  | 'lastEmoticonType'
  | 'status'
  | 'drinkId'
  | 'stayId'
  | 'whereId'
  | 'foodId'
  | 'locationRequest'
> & {
  /** The text key of its sentence; "" when the kind has none. */
  message: string;
  /** How many users acted besides the one it names. */
  participants: number;
  isNotificationSystem: boolean;
  /** ": " and an excerpt of what it is about, or "". */
  content: string;
  /** The user who acted; notices of the administration have none. */
  name?: string | null;
  userId?: number;
  /** An address, or a picture of the app. */
  image?: string | number;
  imageBlur?: string | null;
  read: boolean;
  indexAnimation: number;
  commentId?: number;
  childCommentId?: number;
  /** The user who got it. */
  currentUserId: number;
  showName: boolean;
  location: Pick<Reasons, 'reasonBlockKey' | 'blockMessage'> & { id?: number; name?: string | null };
  goods: Reasons & { id?: number; name: string };
  voucher: { id?: number; name: string; reasonBlockKey: string; reasonBlockMessage: string };
  goodsId?: number;
  voucherId?: number;
};
