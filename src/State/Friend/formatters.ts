/*
 * Flattens the service's friends into list entries, with `label` parsed from JSON and the pictures
 * undefined where there is no avatar. `FriendEntry` is derived from the result, so it follows each
 * change here.
 */
import type { GET_FRIEND_LIST_QUERY, ItemOf, ResultOf } from '@/Services/documents';
import { jsonParse } from '@/Utils/json';
import { mapV2 } from '@/Utils/lists';

type ServerFriend = ItemOf<ResultOf<typeof GET_FRIEND_LIST_QUERY>['findFriendByUserId']['data']>;

export const formatFriendList = (list?: readonly ServerFriend[] | null) =>
  mapV2(list, ({ id, name, avatar, label }) => ({
    id,
    name,
    avatar: avatar?.urlTiny,
    avatarBlur: avatar?.urlBlur,
    label: jsonParse<Record<string, unknown> | null>(label),
  }));
export type FriendEntry = ReturnType<typeof formatFriendList>[number];
