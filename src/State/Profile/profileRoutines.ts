/*
 * Reads and changes profiles at the service. A reading that is denied also marks the user as
 * blocked before it fails. A change uploads its picture first, then sends the texts with the
 * picture's id, and at last stores what the screens are to show.
 */
import { put, select } from 'redux-saga/effects';

import { MEDIA_CONTENTS_IP } from '@/Config/endpoints';
import { ErrorCode } from '@/Config/errorCodes';
import { GET_PROFILE_QUERY, getTokenFbQuery, UPDATE_PROFILE_MUTATION } from '@/Services/documents';
import { mutate, query } from '@/Services/graphql/requests';
import { jsonParse } from '@/Utils/json';
import type { MediaItem } from '@/Utils/mediaItem';
import { getFormatToken } from '@/Utils/tokens';

import { BlockActions } from '../Block/actions';
import { routine, wait } from '../routine';
import { uploadFiles } from '../uploadFiles';
import { ProfileActions as A, type ProfileChanges } from './actions';
import { formatProfile } from './formatters';
import type { UserRecord } from './records';
import { ProfileSelectors } from './selectors';

export const getProfile = routine(
  A.getProfileRequest,
  A.getProfileFailure,
  function* (client, { id }) {
    try {
      const { getProfile: profile } = yield* wait(query(GET_PROFILE_QUERY, { id }, client));
      yield put(A.getProfileSuccess(formatProfile(profile)));
    } catch (error) {
      // The service hides a profile once one of the two has blocked the other.
      if ((error as Error).message === ErrorCode.PERMISSION_DENIED)
        yield put(BlockActions.blockUserSuccess({ targetUserId: id, isHidden: true }));
      // Thrown on, so that the reading still counts as failed for the routine after the block has
      // been recorded.
      throw error;
    }
  },
  ({ id }) => id,
);

/**
 * One file goes in, so the first stored item is its answer, and only the fields that a record
 * needs are kept.
 */
const upload = async (media: MediaItem, url: string) => {
  const [stored] = await uploadFiles([media], { url });
  const { id, url: address, urlBlur, urlOptimize, resourceType } = stored!;
  return { id, url: address, urlBlur, urlOptimize, resourceType };
};

/** The form types "05/03/1990"; the store keeps the server's "1990-03-05". */
const toServerDate = (typed: string) => typed.split(/[/-]/).reverse().join('-');

/**
 * The picked avatar and cover are dropped here, since the store takes the uploaded picture
 * instead. Spreading undefined adds no key, so a change without a birthday leaves the stored one
 * in place when merged. The public fields travel as JSON text and are kept as an object.
 */
const toShown = ({ avatar, cover, publicField, birthday, ...texts }: ProfileChanges): UserRecord => ({
  ...texts,
  ...(birthday ? { birthday: toServerDate(birthday) } : undefined),
  ...(publicField ? { publicField: jsonParse(publicField) } : undefined),
});

export const updateProfile = routine(
  A.updateProfileRequest,
  A.updateProfileFailure,
  function* (client, { data }) {
    const id: number = yield select(ProfileSelectors.selectCurrentUserId);
    const { avatar, cover, ...texts } = data;
    const picked = avatar ?? cover;
    const address = avatar ? `${MEDIA_CONTENTS_IP}/avatar` : MEDIA_CONTENTS_IP;
    // The upload has to end before the mutation, which refers to the picture by the id it gets
    // there. Without a picture nothing is uploaded and media stays undefined.
    const media = picked && (yield* wait(upload(picked, address)));
    // The service takes an id and the store the picture: an avatar stored under id 7 is sent as
    // avatarId 7, while the success action carries the whole media object as avatar.
    const input = { ...texts, ...(media && { [avatar ? 'avatarId' : 'coverId']: media.id }) };
    yield* wait(mutate(UPDATE_PROFILE_MUTATION, { id, input } as never, client));
    yield put(
      A.updateProfileSuccess({
        data: { ...toShown(data), ...(media && { [avatar ? 'avatar' : 'cover']: media }) },
      }),
    );
  },
  // Texts need not wait for a picture.
  ({ data }) => !!(data.avatar ?? data.cover),
);

/** Started by nothing in the app: an exchange of tokens that the service still offers. */
export const getTokenFb = routine(A.getTokenFbRequest, A.getTokenFbFailure, function* (client) {
  const tokenFB: string = yield select(ProfileSelectors.selectTokenFb);
  const answer = yield* wait(query(getTokenFbQuery.query, { token: getFormatToken(), tokenFB }, client));
  yield put(A.getTokenFbSuccess(answer.viewerAnyAuth?.getTokenFb?.access_token ?? ''));
});
