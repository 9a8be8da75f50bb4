/*
 * Cuts a related user from the server down to the four fields that the lists keep, which also
 * define the entry's type.
 */
import type { ServerRelatedUser } from '@/Services/rest';
import { mapV2 } from '@/Utils/lists';

export const formatRelatedUser = ({ id, name, avatar, avatarBlur }: ServerRelatedUser) => ({
  id,
  name,
  avatar,
  avatarBlur,
});
export type RelatedUserEntry = ReturnType<typeof formatRelatedUser>;

export const formatRelatedUsers = (list?: readonly ServerRelatedUser[] | null) =>
  mapV2(list, formatRelatedUser);
