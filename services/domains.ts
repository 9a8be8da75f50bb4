/*
 * Gathers the parts of the services in two places: the list of domains and the set of tables that
 * their records live in. A domain brings what it has, be it a seed, resolvers or routes; dishes
 * has the first two, dev just routes. The list puts regions before events and places before
 * dishes, which suits seeds that look up rows of an earlier domain. Keep that order in mind when
 * adding a domain whose seed refers to others.
 */
import { accounts } from './accounts/index.ts';
import { accountTables } from './accounts/data.ts';
import { bookmarks } from './bookmarks/index.ts';
import { bookmarkTables } from './bookmarks/data.ts';
import { chat, chatTables } from './chat/index.ts';
import { comments } from './comments/index.ts';
import { commentTables } from './comments/data.ts';
import { contributions } from './contributions/index.ts';
import { contributionTables } from './contributions/data.ts';
import { dev } from './dev/index.ts';
import { dishes } from './dishes/index.ts';
import { dishTables } from './dishes/data.ts';
import { events } from './events/index.ts';
import { eventTables } from './events/data.ts';
import { feedback } from './feedback/index.ts';
import { feedbackTables } from './feedback/data.ts';
import { general } from './general/index.ts';
import { geography } from './geography/index.ts';
import { goods } from './goods/index.ts';
import { goodsTables } from './goods/data.ts';
import { media } from './media/index.ts';
import { mediaTables } from './media/data.ts';
import { notifications, notificationTables } from './notifications/index.ts';
import { outside } from './outside/index.ts';
import { personalPlaces } from './personalPlaces/index.ts';
import { personalPlaceTables } from './personalPlaces/data.ts';
import { places } from './places/index.ts';
import { placeTables } from './places/data.ts';
import { plans } from './plans/index.ts';
import { planTables } from './plans/data.ts';
import { posts } from './posts/index.ts';
import { postTables } from './posts/data.ts';
import { regions } from './regions/index.ts';
import { regionTables } from './regions/data.ts';
import { spas } from './spas/index.ts';
import { stickers, stickerTables } from './stickers/index.ts';
import { stores } from './stores/index.ts';
import { storeTables } from './stores/data.ts';
import { topLists } from './topLists/index.ts';
import { topListTables } from './topLists/data.ts';
import { transports } from './transports/index.ts';
import { transportTables } from './transports/data.ts';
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
  contributions,
  personalPlaces,
  spas,
  stores,
  transports,
  events,
  dishes,
  goods,
  geography,
  visits,
  plans,
  topLists,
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

/**
 * Spreads the tables of the domains into one flat object, so every table name must be unique: of
 * two equal names the later would silently replace the earlier. The names are those that the data
 * modules choose, not those of the domains; events, for one, keeps its rows in festivals. Domains
 * without a line here, such as spas, geography and dev, bring no table of their own.
 */
export const createTables = () => ({
  ...mediaTables(),
  ...accountTables(),
  ...userTables(),
  ...regionTables(),
  ...placeTables(),
  ...contributionTables(),
  ...personalPlaceTables(),
  ...storeTables(),
  ...transportTables(),
  ...eventTables(),
  ...dishTables(),
  ...goodsTables(),
  ...visitTables(),
  ...planTables(),
  ...topListTables(),
  ...voucherTables(),
  ...postTables(),
  ...commentTables(),
  ...bookmarkTables(),
  ...stickerTables(),
  ...feedbackTables(),
  ...notificationTables(),
  ...chatTables(),
});
