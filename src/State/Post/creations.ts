import type { ApolloClient } from '@apollo/client';
import type { Action, PayloadActionCreator } from '@reduxjs/toolkit';
import { put } from 'redux-saga/effects';

import { PROGRESS_STEP, RESOURCE_TYPE, SHOW_ON_MODE } from '@/Config/posts';
import { crashReporting } from '@/Device/crashReporting';
import { t } from '@/Locales';
import {
  CREATE_POST_MUTATION,
  CREATE_SHARE_MY_MAP,
  CREATE_SHARE_PLAN_POST,
  CREATE_SHARE_POST,
  type ServerPost,
} from '@/Services/documents';
import { mutate } from '@/Services/graphql/requests';
import { LatLng } from '@/Utils/coordinates';
import { getCurrentUserId } from '@/Utils/currentUser';
import { showErrorCreatePost, showSuccessMessage } from '@/Utils/flashMessage';
import type { MediaItem } from '@/Utils/mediaItem';
import { GlobalDispatch } from '@/Utils/storeHandle';

import { routine, wait } from '../routine';
import { uploadIds } from '../uploadFiles';
import { PostActions as A } from './actions';
import { CheckOnlyCreateOnePostAtOneTime } from './onePostAtATime';
import { onProgress } from './progress';

const CREATE_FAILED = 'create.post.failed';

const setProgress = (progress: number) => GlobalDispatch(A.setProgressPostUser({ progress }));
const getResourceType = (medias: MediaItem[]) => medias[0]?.resourceType ?? RESOURCE_TYPE.IMAGE;

const uploadWithProgress = (medias: MediaItem[]) => {
  setProgress(PROGRESS_STEP.UPLOAD_MEDIA);
  return uploadIds(medias, { failedText: t(CREATE_FAILED), onProgress });
};

type Creation<Payload> = {
  request: PayloadActionCreator<Payload>;
  isShare: boolean;
  failedText: string;
  /** Everything that can fail: the upload and the request. */
  write: (client: ApolloClient, payload: Payload) => Promise<ServerPost>;
  success: (post: ServerPost, payload: Payload) => Action;
};

/**
 * A new post. Once the server has it nothing may look like a failure any more: a retry would make a second
 * one. A user who has signed out meanwhile leaves nothing to the next one, neither the post nor the retry.
 */
const creation = <Payload extends { onRetry?: () => void }>({
  request,
  isShare,
  failedText,
  write,
  success,
}: Creation<Payload>) =>
  routine(
    request,
    () => A.createPostFailure({ isShare }),
    function* (client, payload) {
      const writer = getCurrentUserId();
      const isPresent = () => getCurrentUserId() === writer;
      let post: ServerPost;
      try {
        post = yield* wait(write(client, payload));
      } catch (error) {
        if (isPresent())
          showErrorCreatePost({
            message: t(failedText),
            onRetry: CheckOnlyCreateOnePostAtOneTime(payload.onRetry),
          });
        throw error;
      }
      try {
        if (isPresent()) {
          yield put(success(post, payload));
          showSuccessMessage({ message: t('create.post.success') });
        } else yield put(A.createPostFailure({ isShare }));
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
  async write(client, { medias = [], myCoordinates, content, ...payload }) {
    const mediaContentIds = medias.length > 0 ? await uploadWithProgress(medias) : [];
    setProgress(PROGRESS_STEP.PROCESS_MEDIA);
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
    return (await mutate(CREATE_POST_MUTATION, { input }, client)).createPost;
  },
  success: (post, { medias = [], showOnMode }) =>
    A.createPostSuccess({ post, showOnMode, resourceType: getResourceType(medias), indexAnimation: 0 }),
});

export const createSharePlanPost = creation({
  request: A.createSharePlanPostRequest,
  isShare: true,
  failedText: CREATE_FAILED,
  async write(client, { content, accessType, planId, creatorId, tagPostRequest, showOnMode }) {
    setProgress(PROGRESS_STEP.UPLOAD_MEDIA);
    const input = { content, accessType, planId, creatorId, tagPostRequest, showOnMode };
    return (await mutate(CREATE_SHARE_PLAN_POST, { input }, client)).sharePlanToPost;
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
  async write(client, { medias = [], content, accessType, mapZoom, tagPostRequest }) {
    if (medias.length === 0) throw new Error('There is no picture of the map');
    const [mediaContentId] = await uploadWithProgress(medias);
    setProgress(PROGRESS_STEP.PROCESS_MEDIA);
    const input = { content, accessType, mediaContentId: mediaContentId!, mapZoom, tagPostRequest };
    return (await mutate(CREATE_SHARE_MY_MAP, { input }, client)).shareMyMap;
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
  write: async (client, { input }) => (await mutate(CREATE_SHARE_POST, { input }, client)).sharePost,
  success: (post, { input }) => A.createSharePostSuccess({ post, postId: input.postId }),
});
