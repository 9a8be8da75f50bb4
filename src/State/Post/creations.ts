import type { ApolloClient } from '@apollo/client';
import type { Action, PayloadActionCreator } from '@reduxjs/toolkit';
import { put } from 'redux-saga/effects';

import { PROGRESS_STEP, RESOURCE_TYPE, SHOW_ON_MODE } from '@/Config/posts';
import { crashReporting } from '@/Device/crashReporting';
import { t, type TextKey } from '@/Locales';
import {
  CREATE_POST_MUTATION,
  CREATE_SHARE_MY_MAP,
  CREATE_SHARE_PLAN_POST,
  CREATE_SHARE_POST,
  type ServerPost,
} from '@/Services/documents';
import { mutate } from '@/Services/graphql/requests';
import { LatLng } from '@/Utils/coordinates';
import { showSuccessMessage } from '@/Utils/flashMessage';
import type { MediaItem } from '@/Utils/mediaItem';

import { routine, wait, type Steps } from '../routine';
import { uploadIds } from '../uploadFiles';
import { PostActions as A, type Write } from './actions';
import { getShareSubject, tryToWrite } from './attempts';
import { CheckOnlyCreateOnePostAtOneTime } from './onePostAtATime';
import { onProgress } from './progress';
import { renewProfile } from './renewProfile';
import { writePost } from './writePost';

const CREATE_FAILED = 'create.post.failed';

const setProgress = (progress: number, isShare = false) => put(A.setProgressPostUser({ progress, isShare }));
const getResourceType = (medias: MediaItem[]) => medias[0]?.resourceType ?? RESOURCE_TYPE.IMAGE;

function* uploadWithProgress(medias: MediaItem[], isShare = false) {
  let isAwaited = true;
  yield setProgress(PROGRESS_STEP.UPLOAD_MEDIA, isShare);
  try {
    const request = {
      failedText: t(CREATE_FAILED),
      onProgress: (fraction: number) => isAwaited && onProgress(fraction, isShare),
    };
    return yield* wait(uploadIds(medias, request));
  } finally {
    // Files go on being sent after a sign-out.
    isAwaited = false;
  }
}

type Creation<Payload> = {
  request: PayloadActionCreator<Payload>;
  isShare: boolean;
  failedText: TextKey;
  /** The post that the new one shares. */
  sharedId?: (payload: Payload) => number;
  /**
   * Everything that can fail: the upload and the request. A sign-out stops it between its steps, or the next
   * user would be the writer.
   */
  write: (client: ApolloClient, payload: Payload) => Steps<ServerPost>;
  success: (post: ServerPost, payload: Payload) => Action;
};

/** A new post. Once the server has it nothing may look like a failure any more: a retry would make another. */
const creation = <Payload extends Write>({
  request,
  isShare,
  failedText,
  sharedId,
  write,
  success,
}: Creation<Payload>) =>
  routine(
    request,
    () => A.createPostFailure({ isShare }),
    function* (client, payload) {
      const postId = sharedId?.(payload);
      const post = yield* tryToWrite(
        {
          request,
          payload,
          subject: postId ? getShareSubject(postId) : (payload.subject ?? request.type),
          failedText,
          postId,
          guard: CheckOnlyCreateOnePostAtOneTime,
        },
        () => writePost(client, request.type, payload, () => write(client, payload)),
      );
      try {
        yield put(success(post, payload));
        yield* renewProfile();
        showSuccessMessage({ message: t('create.post.success') });
      } catch (error) {
        crashReporting.recordError(error);
        yield put(A.createPostFailure({ isShare }));
      }
    },
  );

export const createPost = creation({
  request: A.createPostRequest,
  isShare: false,
  failedText: CREATE_FAILED,
  *write(client, { medias = [], myCoordinates, content, ...payload }) {
    const mediaContentIds = medias.length > 0 ? yield* uploadWithProgress(medias) : [];
    yield setProgress(PROGRESS_STEP.PROCESS_MEDIA);
    const { postType, showOnMode, accessType, backgroundPost, tagPostRequest, point } = payload;
    const input = {
      postType,
      showOnMode,
      accessType,
      backgroundPost,
      tagPostRequest,
      mediaContentIds,
      point,
      content: content?.trim(),
      ...(LatLng.validate(myCoordinates) && {
        myCoordinates: { latitude: myCoordinates.latitude, longitude: myCoordinates.longitude },
      }),
    };
    return (yield* wait(mutate(CREATE_POST_MUTATION, { input }, client))).createPost;
  },
  success: (post, { medias = [], showOnMode }) =>
    A.createPostSuccess({ post, showOnMode, resourceType: getResourceType(medias), indexAnimation: 0 }),
});

export const createSharePlanPost = creation({
  request: A.createSharePlanPostRequest,
  isShare: true,
  failedText: CREATE_FAILED,
  *write(client, { content, accessType, planId, creatorId, tagPostRequest, showOnMode }) {
    yield setProgress(PROGRESS_STEP.UPLOAD_MEDIA, true);
    const input = { content, accessType, planId, creatorId, tagPostRequest, showOnMode };
    return (yield* wait(mutate(CREATE_SHARE_PLAN_POST, { input }, client))).sharePlanToPost;
  },
  success: (post, { showOnMode }) =>
    A.createPostSuccess({
      post,
      showOnMode,
      resourceType: RESOURCE_TYPE.IMAGE,
      indexAnimation: 0,
      isShare: true,
    }),
});

export const createShareMyMapPost = creation({
  request: A.createShareMyMapPostRequest,
  isShare: true,
  failedText: CREATE_FAILED,
  *write(client, { medias = [], content, accessType, mapZoom, tagPostRequest }) {
    if (medias.length === 0) throw new Error('There is no picture of the map');
    const [mediaContentId] = yield* uploadWithProgress(medias, true);
    yield setProgress(PROGRESS_STEP.PROCESS_MEDIA, true);
    const input = { content, accessType, mediaContentId: mediaContentId!, mapZoom, tagPostRequest };
    return (yield* wait(mutate(CREATE_SHARE_MY_MAP, { input }, client))).shareMyMap;
  },
  success: (post, { medias = [] }) =>
    A.createPostSuccess({
      post,
      showOnMode: SHOW_ON_MODE.PROFILE,
      resourceType: getResourceType(medias),
      indexAnimation: 0,
      isShare: true,
    }),
});

export const createSharePost = creation({
  request: A.createSharePostRequest,
  isShare: true,
  failedText: 'update.post.failed',
  sharedId: ({ input }) => input.postId,
  *write(client, { input }) {
    return (yield* wait(mutate(CREATE_SHARE_POST, { input }, client))).sharePost;
  },
  success: (post, { input }) => A.createSharePostSuccess({ post, postId: input.postId }),
});
