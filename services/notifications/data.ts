import type { EmoticonType, NotificationSettings, NotificationStatus } from '../generated.ts';
import type { GoodsRow } from '../goods/data.ts';
import type { PlaceLink } from '../places/data.ts';
import { Table } from '../table.ts';

/** Why the administration locked or refused something: a text, and codes joined by commas. */
type Reasons = { reason?: string; reasonKey?: string };

export type NotificationRow = PlaceLink & {
  id: number;
  /** Who gets it. */
  userId: number;
  /** Who acted last; nobody for a notice of the administration. */
  creatorId?: number;
  /** All who acted. */
  participantIds?: number[];
  /** Such as FOLLOW_USER. */
  notificationType: string;
  /** BEFORE: read already. */
  status: NotificationStatus;
  createdAt: string;
  lastEmoticonType?: EmoticonType;
  postId?: number;
  commentId?: number;
  /** The reply. */
  childCommentId?: number;
  goods?: GoodsRow;
  voucherId?: number;
  reasons?: Reasons;
};

export const notificationTables = () => ({
  notifications: new Table<NotificationRow>(),
  /** By user id, for those who changed them. */
  notificationSettings: new Map<number, NotificationSettings>(),
  /** When each user last opened their list: what came before is not new any more. */
  notificationsSeen: new Map<number, number>(),
});

export const ALL_ON: NotificationSettings = {
  isFollowRequest: true,
  isFollowAccept: true,
  isPost: true,
  isMessage: true,
  isSystem: true,
};
