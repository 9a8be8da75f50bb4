import type { UserRecord } from './records';
import type { ProfileState } from './state';

/** What everybody sees of a user, wherever the app names them. */
const getPublicFields = ({ id, name, avatar, cover, label }: UserRecord): UserRecord => ({
  id,
  name,
  avatar,
  cover,
  label,
});

/** Whom the app has met. Apple tells an account's name only once, at its first sign-in. */
export const keepKnownUsers = ({ objectUsers, appleAccountInfo }: ProfileState): Partial<ProfileState> => ({
  appleAccountInfo,
  objectUsers: Object.fromEntries(
    Object.entries(objectUsers).map(([id, user]) => [id, getPublicFields(user)]),
  ),
});
