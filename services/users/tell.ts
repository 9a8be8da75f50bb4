import type { NotificationRow } from '../notifications/data.ts';
import { notify } from '../notifications/push.ts';
import type { World } from '../world.ts';

export type Subject = Pick<NotificationRow, 'postId' | 'commentId' | 'childCommentId' | 'lastEmoticonType'>;

/** Lets people know what somebody has done; nobody hears of their own deeds. */
export function tell(
  world: World,
  userIds: number[],
  notificationType: string,
  creatorId: number,
  subject: Subject = {},
) {
  for (const userId of new Set(userIds))
    if (userId !== creatorId)
      notify(world, { userId, creatorId, participantIds: [creatorId], notificationType, ...subject });
}
