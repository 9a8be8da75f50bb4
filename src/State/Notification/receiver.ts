import type { Notice } from '@/Device/notifications/types';
import { getCurrentUserId } from '@/Utils/currentUser';
import { toId } from '@/Utils/toId';

import { readPushData } from './noticeData';

/** False for a notice that was meant for a former user of this phone. Many name nobody. */
export const isForUser = (notice: Pick<Notice, 'data'>, userId = getCurrentUserId()) => {
  const receiverId = toId(readPushData(notice).currentUserId);
  return receiverId === undefined || receiverId === userId;
};
