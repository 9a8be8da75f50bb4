import { keepRecent, type Bounds } from '../boundedStorage';
import type { UserRecord } from './records';
import type { ProfileState } from './state';

const MAX_USERS = 300;
/** As many as the first screens of a profile show. */
const MAX_POSTS = 60;

const top = <Entry>(list: Entry[]) => list.slice(0, MAX_POSTS);
const keepUsers = keepRecent<UserRecord, ProfileState>(MAX_USERS, ({ currentUserId }) => [currentUserId]);

/** Of the many users whom the app meets in reactions and lists, and of their posts, only some are stored. */
export const storedProfile: Bounds<ProfileState> = {
  objectUsers: (users, state) =>
    Object.fromEntries(
      Object.entries(keepUsers(users, state)).map(([id, user]) => [
        id,
        user.postAll ? { ...user, postAll: top(user.postAll) } : user,
      ]),
    ),
  postTime: top,
  postLocation: top,
  listPostProfile: top,
  postTimeDetail: () => [],
  postTimeSearch: () => [],
  postLocationDetail: () => [],
  postLocationSearch: () => [],
};
