import type { FOLLOW_STATUS } from '@/Config/follow';
import type { getFollowListQuery, ItemOf, ResultOf } from '@/Services/documents';

type Queries = typeof getFollowListQuery;
type Followers = ResultOf<Queries['queryFindFollowerByUserId']>['findFollowerByUserId'];
type Suggested = ResultOf<Queries['queryFindUserSuggestForFollow']>['findUserSuggestForFollowV2'];
type Received = ResultOf<Queries['queryFindFollowerRequestByUserId']>['findFollowerRequestByUserId'];
type Sent = ResultOf<Queries['queryFindFollowingRequestByUserId']>['findFollowingRequestByUserId'];

/** Whatever the server leaves out may be missing. */
type Given<Item extends { id: number }> = Pick<Item, 'id'> & Partial<Item>;
export type ServerFollowUser = Given<ItemOf<Followers['data']>>;
export type ServerSuggestedUser = Given<ItemOf<Suggested['data']>>;
export type ServerReceivedRequest = Given<ItemOf<Received['data']>>;
export type ServerSentRequest = Given<ItemOf<Sent['data']>>;

type Picture = { url?: string | null };

/** A user in a list of followers, follows or suggestions. */
export type FollowUserEntry = {
  id: number;
  name?: string | null;
  /** How the signed-in user stands to this one. */
  followStatusOfMe?: FOLLOW_STATUS;
  avatar?: Picture;
  label?: Record<string, unknown>;
  indexAnimation?: number;
};

type Person = { id?: number; name?: string | null; avatar: Picture };

/** A follow request that was sent or received; `id` is its own. */
export type FollowRequestEntry = {
  id?: number;
  user: Person;
  userId?: number;
  following: Person;
  followingId?: number;
  createdAt?: string;
  followStatusOfMe?: FOLLOW_STATUS;
  /** The signed-in user already follows the one who asks. */
  followed?: boolean;
  indexAnimation: number;
  /** The request has been accepted and the requester may be followed back. */
  showFollowBack: boolean;
};

export type ServerFollowRequest = Partial<ServerReceivedRequest & ServerSentRequest>;
