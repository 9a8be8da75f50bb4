import type { Action, PayloadActionCreator } from '@reduxjs/toolkit';
import { put, spawn, take } from 'redux-saga/effects';

import { LOCATION_KEY_ID } from '@/Config/places';
import { checkIsUnsure } from '@/Utils/tellFailure';

import { BookmarkActions } from './Bookmark/actions';
import { CommentStoreActions } from './CommentStore/actions';
import { FollowActions, type FollowPair } from './Follow/actions';
import { requestEnded } from './loadingFlags';
import { LocationActions } from './Location/actions';
import { getPlaceKey } from './Location/kinds';
import { MessageActions } from './Message/actions';
import { MyLocationActions } from './MyLocation/actions';
import { NotificationActions } from './Notification/actions';
import { PostActions } from './Post/actions';
import { ProfileActions } from './Profile/actions';
import { ReactionSocialActions } from './ReactionSocial/actions';
import type { Steps } from './routine';
import { StartupActions } from './Startup/slice';
import { VoucherActions } from './Voucher/actions';

type Read = Action & { payload?: unknown };
type Truth = { change: { type: string }; read: (payload: never) => Read | undefined };

const tell = <Payload>(
  change: PayloadActionCreator<Payload>,
  read: (payload: Payload) => Read | undefined,
): Truth => ({ change, read });

const readRequests = () => FollowActions.getFollowerRequestRequest({});
const readProfile = ({ followingId }: FollowPair) => ProfileActions.getProfileRequest({ id: followingId });

/** What sets a mark or changes a post, and the read that tells whether it has done so. */
const TRUTHS = [
  tell(PostActions.updatePostRequest, ({ id }) => PostActions.getPostById(id)),
  tell(ReactionSocialActions.reactionSocialRequest, ({ postId, commentDataExtra }) => {
    if (commentDataExtra) return CommentStoreActions.renewCommentRequest(commentDataExtra);
    return postId ? PostActions.getPostById(postId) : undefined;
  }),
  tell(BookmarkActions.createBookmarkRequest, ({ postId, voucherId, ...place }) => {
    if (postId) return PostActions.getPostById(postId);
    if (voucherId) return VoucherActions.getVoucherByIdRequest({ voucherId });
    const { keyId, id } = getPlaceKey(place);
    return LocationActions.getLocationByIdWithTypeRequest({ [keyId]: id });
  }),
  tell(MyLocationActions.createMyLocationRequest, ({ targetPlaceId, targetType }) =>
    LocationActions.getLocationByIdWithTypeRequest({ [LOCATION_KEY_ID[targetType]]: targetPlaceId }),
  ),
  tell(FollowActions.followUser, readProfile),
  tell(FollowActions.unFollowUser, readProfile),
  tell(FollowActions.acceptFollowUser, readRequests),
  tell(FollowActions.rejectFollower, readRequests),
  tell(NotificationActions.updateNotificationSettingRequest, () =>
    NotificationActions.getNotificationSettingRequest({}),
  ),
  tell(MessageActions.changeNotifyStatusRequest, () => MessageActions.getConversationsRequest({})),
];

const isEndOf = (read: Read) => (action: Action) =>
  requestEnded.match(action) &&
  action.payload.type === read.type &&
  action.payload.payloads.includes(read.payload);

/** Reads at once, since a line may break for a moment only, and else when it is back. */
function* readWhenPossible(read: Read): Steps<void> {
  while (true) {
    yield put(read);
    const { payload }: ReturnType<typeof requestEnded> = yield take(isEndOf(read));
    if (!checkIsUnsure(payload.error)) return;
    const { type }: Action = yield take([StartupActions.startup.type, ProfileActions.logout.type]);
    if (type === ProfileActions.logout.type) return;
  }
}

/** Ends with the first attempt, whatever becomes of it. */
export function* readAnew(read: Read): Steps<void> {
  yield spawn(readWhenPossible, read);
  yield take(isEndOf(read));
}

/**
 * When the answer to a change is lost, the service may have made it all the same. The app shows how it was before, and
 * here it asks for what is true.
 */
function* readAfterLostAnswers(): Steps<void> {
  while (true) {
    const { payload }: ReturnType<typeof requestEnded> = yield take(requestEnded.match);
    const truth = TRUTHS.find(({ change }) => change.type === payload.type);
    if (!truth || !checkIsUnsure(payload.error)) continue;
    for (const request of payload.payloads) {
      const read = truth.read(request as never);
      if (read) yield spawn(readWhenPossible, read);
    }
  }
}

export const watchers = [readAfterLostAnswers];
