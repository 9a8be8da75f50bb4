import { accounts } from './accounts/index.ts';
import { accountTables } from './accounts/data.ts';
import { bookmarks } from './bookmarks/index.ts';
import { bookmarkTables } from './bookmarks/data.ts';
import { chat, chatTables } from './chat/index.ts';
import { comments } from './comments/index.ts';
import { commentTables } from './comments/data.ts';
import { dev } from './dev/index.ts';
import { feedback } from './feedback/index.ts';
import { feedbackTables } from './feedback/data.ts';
import { general } from './general/index.ts';
import { media } from './media/index.ts';
import { mediaTables } from './media/data.ts';
import { notifications, notificationTables } from './notifications/index.ts';
import { outside } from './outside/index.ts';
import { places } from './places/index.ts';
import { placeTables } from './places/data.ts';
import { plans } from './plans/index.ts';
import { planTables } from './plans/data.ts';
import { posts } from './posts/index.ts';
import { postTables } from './posts/data.ts';
import { regions } from './regions/index.ts';
import { regionTables } from './regions/data.ts';
import { stickers, stickerTables } from './stickers/index.ts';
import { users } from './users/index.ts';
import { userTables } from './users/data.ts';
import { visits } from './visits/index.ts';
import { visitTables } from './visits/data.ts';
import { vouchers } from './vouchers/index.ts';
import { voucherTables } from './vouchers/data.ts';
import type { Domain } from './world.ts';

/** All that the services are made of; a new domain joins here, and below when it keeps records. */
export const domains: Domain[] = [
  media,
  accounts,
  users,
  regions,
  general,
  places,
  visits,
  plans,
  vouchers,
  posts,
  stickers,
  comments,
  bookmarks,
  feedback,
  notifications,
  chat,
  outside,
  dev,
];

export const createTables = () => ({
  ...mediaTables(),
  ...accountTables(),
  ...userTables(),
  ...regionTables(),
  ...placeTables(),
  ...visitTables(),
  ...planTables(),
  ...voucherTables(),
  ...postTables(),
  ...commentTables(),
  ...bookmarkTables(),
  ...stickerTables(),
  ...feedbackTables(),
  ...notificationTables(),
  ...chatTables(),
});
