import type { PlaceIds } from '@/State/Location';

import { page, task } from './kinds';

/** The signed-in user without an id. */
type OfPerson = { userId?: number };
const person = ({ userId }: OfPerson) => userId;

/** The parameters of the screens that a notice opens: what it tells, and since when. */
type Notice = { createdAt?: string | null; name?: string | null };

export const peopleRoutes = {
  /** Also shows the user's own profile; there only `isGoBack` brings a way back. */
  OTHER_PROFILE: page<{ userId: number; isGoBack: true }>(person),
  PROFILE_MENU: page<OfPerson>(person),
  PROFILE_INFORMATION: page<OfPerson>(person),
  UPDATE_PROFILE_INFORMATION: task<OfPerson>(),
  PROFILE_FOLLOW: page<OfPerson & { isFollowing: boolean }>(({ userId, isFollowing }) => [
    userId,
    isFollowing,
  ]),
  FOLLOW_REQUEST_LIST: page<OfPerson>(person),
  FOLLOW_RECOMMEND_LIST: page<OfPerson>(person),
  FOLLOW_FOLLOWING_REQUEST_LIST: page<OfPerson>(person),

  /* The signed-in user's own. */
  PROFILE_BOOKMARK: page(),
  PROFILE_POST_TIME_DETAIL: page<{ /** The month. */ startTime: string }>(({ startTime }) => startTime),
  PROFILE_POST_LOCATION_DETAIL: page<{ keyCountry: string }>(({ keyCountry }) => keyCountry),
  PROFILE_SEARCH_POST: task(),
  PROFILE_FEEDBACK: task(),
  PROFILE_SEND_FEEDBACK: task(),

  NOTIFICATION: page(),
  NOTIFICATION_FEEDBACK_POST: page<Notice & { postId?: number; reason?: string }>(({ postId }) => postId),
  NOTIFICATION_LOCATION_NOT_AVAILABLE: page<Notice & PlaceIds & { content: string; reason?: string }>(
    ({ content }) => content,
  ),
  NOTIFICATION_GOODS_NOT_AVAILABLE: page<Notice & { id?: number; content: string }>(({ id }) => id),
};
