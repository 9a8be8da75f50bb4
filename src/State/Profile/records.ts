import type { FOLLOW_STATUS } from '@/Config/follow';
import type { ServerProfile } from '@/Services/documents';

/** Why the login screen shows a notice instead of a form. */
export type BlockInfo = { isBlocked: boolean; blockMessage: string; blockKey: string };

/** What Sign in with Apple gives, and gives only once. */
export type AppleAccountInfo = { user: string; givenName: string; familyName: string; email: string };

/** A picture as the server keeps it. */
export type StoredMedia = {
  id: number;
  url: string;
  urlBlur?: string;
  urlOptimize?: string;
  resourceType?: string;
  metadata?: string;
};

/** Which profile fields others may see. */
export type PublicField = Record<string, boolean>;

/** A profile as screens hold it: empty texts in place of missing ones, label and public fields parsed. */
export type ProfileRecord = Omit<
  ServerProfile,
  'label' | 'publicField' | 'avatar' | 'cover' | 'followers' | 'followings'
> & {
  label: Record<string, unknown>;
  publicField: PublicField;
  avatar: StoredMedia | '';
  cover: StoredMedia | '';
  followStatusOfMe: FOLLOW_STATUS;
  followStatusWithMe: FOLLOW_STATUS;
};

/** A user as follow, reaction, share and tag lists show one. */
export type UserChip = {
  id?: number;
  name?: string | null;
  avatar?: unknown;
  label: Record<string, unknown>;
  followStatusOfMe: FOLLOW_STATUS;
  isBlocked: boolean;
};

export type PostEntry = { id: number; indexAnimation: number; createdAt: string };

/** A month or a country, shown by one post of it. */
export type PostGroupEntry = {
  id: number;
  postId: number;
  indexAnimation: number;
  title: string;
  /** It has no post that could stand for it. */
  isGone?: boolean;
};

/** The lists of such groups, which several screens show in turns. */
export type PostGroupList = 'postTimeDetail' | 'postTimeSearch' | 'postLocationDetail' | 'postLocationSearch';
/** A day or an area with its posts. */
export type PostGroup = {
  title: string;
  listPost: { id: number; indexAnimation: number; resourceType: string; createdAt: string }[];
};

/** All that the app has learnt about a user, from whichever list it met them in. */
export type UserRecord = Partial<Omit<ProfileRecord, 'id' | 'name' | 'avatar' | 'gender'>> & {
  id?: number;
  name?: string | null;
  avatar?: unknown;
  gender?: string | null;
  isBlocked?: boolean;
  postAll?: PostEntry[];
  countPostAll?: number;
};
