/*
 * Answers the GraphQL queries and mutations on notices and their settings, always for the
 * signed-in user. Two marks are kept apart: a notice's own status tells whether it was read, and
 * notificationsSeen tells when its owner last opened the list. The count of new notices depends on
 * both.
 */
import { signedIn } from '../accounts/sessions.ts';
import type { Resolvers } from '../generated.ts';
import { byTime, page } from '../list.ts';
import { Refusal } from '../refusal.ts';
import type { Context } from '../world.ts';
import { ALL_ON } from './data.ts';
import { countNew } from './push.ts';
import { seedNotifications } from './samples.ts';
import { showNotice } from './show.ts';

export { notificationTables } from './data.ts';
export { notify } from './push.ts';

function needOwn(context: Context, id: number) {
  // Somebody else's notice is refused as not found, so callers must go through here before they
  // change or delete one by id.
  const notice = context.world.notifications.need(id);
  if (notice.userId !== signedIn(context).id) throw new Refusal('OBJECT_NOT_FOUND');
  return notice;
}

const ownNotices = (context: Context) => {
  const { id } = signedIn(context);
  return context.world.notifications.where(({ userId }) => userId === id);
};

const resolvers: Resolvers = {
  Query: {
    getNotifications(_, { filter }, context) {
      const { count, data } = page(byTime(ownNotices(context)), filter ?? {});
      // Only the first page counts as opening the list; an offset of 0 or none sets the mark,
      // later pages leave it. The count of new notices drops while their status stays NEW.
      if (!filter?.offset) context.world.notificationsSeen.set(signedIn(context).id, Date.now());
      return { count, data: data.map((notice) => showNotice(context, notice)) };
    },
    getCountUnRead: (_root, _args, context) => ({ count: countNew(context.world, signedIn(context).id) }),
    getNotificationSettings: (_root, _args, context) =>
      context.world.notificationSettings.get(signedIn(context).id) ?? ALL_ON,
  },
  Mutation: {
    readNotification(_, { id }, context) {
      needOwn(context, id).status = 'BEFORE';
      return true;
    },
    readAllNotification(_root, _args, context) {
      for (const notice of ownNotices(context)) notice.status = 'BEFORE';
      return true;
    },
    deleteNotification: (_, { id }, context) => context.world.notifications.delete(needOwn(context, id).id),
    updateNotificationSetting(_, { data }, context) {
      const { id } = signedIn(context);
      const { notificationSettings } = context.world;
      // Fields sent as null are dropped, so { isPost: false, isMessage: null } changes isPost
      // alone. The rest keeps its earlier value, or that of ALL_ON, which is copied and not
      // altered.
      const changes = Object.entries(data).filter(([, isOn]) => typeof isOn === 'boolean');
      notificationSettings.set(id, {
        ...(notificationSettings.get(id) ?? ALL_ON),
        ...Object.fromEntries(changes),
      });
      return { status: true };
    },
  },
};

export const notifications = { seed: seedNotifications, resolvers: [resolvers] };
