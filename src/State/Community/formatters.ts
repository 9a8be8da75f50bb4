import type { ResultOf, SEARCH_USERS_COMMUNITY } from '@/Services/documents';
import { readRecord } from '@/Utils/json';
import { mapV2 } from '@/Utils/lists';

export type ServerUserPage = ResultOf<typeof SEARCH_USERS_COMMUNITY>['searchUsersCommunity'];

/** The users that a search found. */
export const formatUser = (users?: ServerUserPage['data'] | null) =>
  mapV2(users, ({ id, name, label, totalFollower, totalPost, avatar }, indexAnimation) => ({
    id,
    name,
    label: readRecord(label),
    totalFollower,
    totalPost,
    avatar: avatar?.urlTiny,
    indexAnimation,
  }));
export type CommunityUser = ReturnType<typeof formatUser>[number];
