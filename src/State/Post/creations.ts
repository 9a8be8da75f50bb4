/*
 * Runs four ways to create a post as sagas: a new post, a shared plan, a shared map and a share of
 * another post. Each is a small description handed to creation, which binds it to its request
 * action. A request passes through tryToWrite, which handles the offer to retry, and on to the
 * post writer, which is given prepare, send and success. What prepare returns is the input of send
 * and reaches success too, so a field that success reads has to be in it. The isShare flag travels
 * with the progress and failure actions.
 */
import type { ApolloClient } from '@apollo/client';
import type { Action, PayloadActionCreator } from '@reduxjs/toolkit';
import { put } from 'redux-saga/effects';

import { PROGRESS_STEP, RESOURCE_TYPE, SHOW_ON_MODE } from '@/Config/posts';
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
import type { MediaItem } from '@/Utils/mediaItem';

import { routine, wait, type Steps } from '../routine';
import { uploadIds } from '../uploadFiles';
import { PostActions as A, type CreatePost, type ShareMyMap, type Write } from './actions';
import { getShareSubject, tryToWrite } from './attempts';
import { CheckOnlyCreateOnePostAtOneTime } from './onePostAtATime';
import { onProgress } from './progress';
import { makePostWriter } from './writePost';

const CREATE_FAILED = 'create.post.failed';

/**
 * Only builds the effect: nothing reaches the store until a caller yields it.
 */
const setProgress = (progress: number, isShare = false) => put(A.setProgressPostUser({ progress, isShare }));

function* uploadWithProgress(medias: MediaItem[], isShare = false) {
  // Read by the progress callback, which may still be called after this saga has failed or been
  // cancelled. The finally block runs in both cases, so a late call stops at the flag and doesn't
  // move the bar.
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

type Creation<Payload, Input> = {
  request: PayloadActionCreator<Payload>;
  isShare: boolean;
  failedText: TextKey;
  /** The post that the new one shares. */
  sharedId?: (payload: Payload) => number;
  /** Uploads the media. A sign-out stops it between its steps, or the next user would be the writer. */
  prepare: (payload: Payload) => Steps<Input>;
  send: (client: ApolloClient, input: Input) => Steps<ServerPost>;
  success: (post: ServerPost, input: Input) => Action;
};

/** What an attempt says. The user may have moved before the next one, and the picture of a map is made anew. */
const describe = (payload: Partial<CreatePost & ShareMyMap>) => {
  // JSON.stringify leaves out keys that are undefined, so the same text tried again from another
  // place gives the same string, while a changed text gives a new one. Functions such as onRetry
  // drop out in the same way.
  const isMap = !!payload.mapZoom;
  return JSON.stringify({
    ...payload,
    myCoordinates: undefined,
    ...(isMap && { mapZoom: undefined, medias: undefined }),
  });
};

const creation = <Payload extends Write, Input extends object>({
  request,
  isShare,
  failedText,
  sharedId,
  prepare,
  ...writing
}: Creation<Payload, Input>) => {
  // Built once for each kind of creation, not for each request, so all runs of a kind go through
  // the same writer.
  const write = makePostWriter({ ...writing, name: request.type, isShare });
  return routine(
    request,
    () => A.createPostFailure({ isShare }),
    function* (client, payload) {
      const postId = sharedId?.(payload);
      // A share of post 12 gets the subject share-12, so it doesn't end the retry offer for a
      // share of post 13. Without a shared post or a subject from the caller, the action type
      // stands in, and all such requests count as attempts at one thing.
      const subject = postId ? getShareSubject(postId) : (payload.subject ?? request.type);
      const guard = CheckOnlyCreateOnePostAtOneTime;
      // With a postId, an error saying that the post is gone makes tryToWrite load that post again
      // instead of offering a retry.
      yield* tryToWrite({ request, payload, subject, failedText, postId, guard }, () =>
        write(client, { subject, content: describe(payload), prepare: () => prepare(payload) }),
      );
    },
  );
};

/**
 * The first item decides for the whole post, and a text without media counts as an image.
 */
const getResourceType = ({ mediaContents }: ServerPost) =>
  mediaContents?.[0]?.resourceType ?? RESOURCE_TYPE.IMAGE;

export const createPost = creation({
  request: A.createPostRequest,
  isShare: false,
  failedText: CREATE_FAILED,
  // Without media the upload is skipped and progress starts at PROCESS_MEDIA. Fields are picked by
  // name, which keeps subject and onRetry out of the input. Coordinates that fail the check leave
  // their key out altogether.
  *prepare({ medias = [], myCoordinates, content, ...payload }) {
    const mediaContentIds = medias.length > 0 ? yield* uploadWithProgress(medias) : [];
    yield setProgress(PROGRESS_STEP.PROCESS_MEDIA);
    const { postType, showOnMode, accessType, backgroundPost, tagPostRequest, point } = payload;
    return {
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
  },
  *send(client, input) {
    return (yield* wait(mutate(CREATE_POST_MUTATION, { input }, client))).createPost;
  },
  success: (post, { showOnMode }) =>
    A.createPostSuccess({ post, showOnMode, resourceType: getResourceType(post), indexAnimation: 0 }),
});

export const createSharePlanPost = creation({
  request: A.createSharePlanPostRequest,
  isShare: true,
  failedText: CREATE_FAILED,
  *prepare({ content, accessType, planId, creatorId, tagPostRequest, showOnMode }) {
    yield setProgress(PROGRESS_STEP.UPLOAD_MEDIA, true);
    return { content, accessType, planId, creatorId, tagPostRequest, showOnMode };
  },
  *send(client, input) {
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
  *prepare({ medias = [], content, accessType, mapZoom, tagPostRequest }) {
    if (medias.length === 0) throw new Error('There is no picture of the map');
    // The input takes one picture, so only the first id is used; the check above makes sure that
    // there is a file to send.
    const [mediaContentId] = yield* uploadWithProgress(medias, true);
    yield setProgress(PROGRESS_STEP.PROCESS_MEDIA, true);
    return { content, accessType, mediaContentId: mediaContentId!, mapZoom, tagPostRequest };
  },
  *send(client, input) {
    return (yield* wait(mutate(CREATE_SHARE_MY_MAP, { input }, client))).shareMyMap;
  },
  success: (post) =>
    A.createPostSuccess({
      post,
      showOnMode: SHOW_ON_MODE.PROFILE,
      resourceType: getResourceType(post),
      indexAnimation: 0,
      isShare: true,
    }),
});

export const createSharePost = creation({
  request: A.createSharePostRequest,
  isShare: true,
  failedText: 'update.post.failed',
  sharedId: ({ input }) => input.postId,
  // Nothing needs preparing, but the writer expects saga steps, so the input goes through a
  // resolved promise.
  prepare: ({ input }) => wait(Promise.resolve(input)),
  *send(client, input) {
    return (yield* wait(mutate(CREATE_SHARE_POST, { input }, client))).sharePost;
  },
  success: (post, { postId }) => A.createSharePostSuccess({ post, postId }),
});
