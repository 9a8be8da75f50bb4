import { put, select } from 'redux-saga/effects';

import { POST_TYPE } from '@/Config/posts';
import { t } from '@/Locales';
import {
  DELETE_POST_MUTATION,
  GET_POST_QUERY,
  GET_TAGGED_USER_POST_QUERY,
  UPDATE_POST_MUTATION,
} from '@/Services/documents';
import { mutate, query } from '@/Services/graphql/requests';
import { getCurrentUserId } from '@/Utils/currentUser';
import { showErrorMessage, showSuccessMessage } from '@/Utils/flashMessage';

import { LocationActions } from '../Location/actions';
import { getPlaceKey } from '../Location/kinds';
import { readAnew } from '../lostAnswers';
import { ProfileActions } from '../Profile/actions';
import { remove } from '../remove';
import { formatFollowStatusReaction } from '../Profile/formatters';
import { routine, wait } from '../routine';
import { getMediaContentIds } from '../uploadFiles';
import { PostActions as A } from './actions';
import { forgetPost, getPostSubject, tryToWrite } from './attempts';
import { createPost, createShareMyMapPost, createSharePlanPost, createSharePost } from './creations';
import type { PostRecord } from './formatters';
import { PostSelectors } from './selectors';
import { renewProfile } from './renewProfile';
import { leaveOutBlocked, renewCounts, renewWriter } from './watchers';

export const getPostById = routine(
  A.getPostById,
  (id: number) => A.getPostByIdFailure(id),
  function* (client, id) {
    const { getPost } = yield* wait(query(GET_POST_QUERY, { filter: { where: { id } } }, client));
    // Nothing comes for a post that is gone or no longer meant for the viewer.
    if (!getPost) forgetPost(id);
    yield put(getPost ? A.importItemPostJson({ data: getPost }) : A.deleteItemPostJson({ postId: id }));
  },
  (id) => id,
);

export const deletePost = routine(
  A.deletePostRequest,
  ({ postId }) => A.deletePostFailure({ postId }),
  function* (client, { postId, postType }) {
    try {
      yield* remove(mutate(DELETE_POST_MUTATION, { id: postId }, client));
    } catch (error) {
      showErrorMessage({ message: t('delete.post.failed') });
      throw error;
    }
    forgetPost(postId);
    // The lists of reviews find the post by its place, which leaves the store with it.
    const post: PostRecord | null = yield select(PostSelectors.selectPostById(postId));
    const location = postType === POST_TYPE.REVIEW ? post?.location : undefined;
    yield put(A.deletePostSuccess({ postId, postType, ...(location && { location }) }));
    showSuccessMessage({ message: t('delete.post.success') });
    yield* renewProfile();
    // It counts one share less.
    if (post?.sourcePost) yield put(A.getPostById(post.sourcePost.id));
    // The other reviews alone now tell what the place is worth.
    if (location?.id) {
      const { keyId, id } = getPlaceKey(location);
      yield put(LocationActions.getLocationByIdWithTypeRequest({ [keyId]: id }));
    }
  },
  ({ postId }) => postId,
);

export const updatePost = routine(
  A.updatePostRequest,
  () => A.updatePostFailure(),
  function* (client, payload) {
    const { id, input, medias, shouldRefreshProfile } = payload;
    const { content, accessType, backgroundPost, tagPostRequest, point, showOnMode } = input;
    const failedText = 'update.post.failed';
    const attempt = {
      request: A.updatePostRequest,
      payload,
      subject: getPostSubject(id),
      failedText,
      postId: id,
    } as const;
    yield* tryToWrite(attempt, function* () {
      const mediaContentIds = yield* wait(getMediaContentIds(medias, { failedText: t(failedText) }));
      const changes = {
        content,
        accessType,
        backgroundPost,
        tagPostRequest,
        mediaContentIds,
        point,
        showOnMode,
      };
      yield* wait(mutate(UPDATE_POST_MUTATION, { id, input: changes }, client));
    });
    yield put(A.updatePostSuccess({ id, showOnMode }));
    // The next change sends the whole post along, so it waits until this one stands there.
    yield* readAnew(A.getPostById(id));
    showSuccessMessage({ message: t('update.post.success') });
    const userId = getCurrentUserId();
    if (!shouldRefreshProfile || !userId) return;
    yield put(ProfileActions.getPostAllRequest({ offset: 0, userId }));
    yield put(ProfileActions.getPostTimeRequest({}));
    yield put(ProfileActions.getPostLocationRequest({}));
    yield* renewProfile();
  },
  ({ id }) => id,
);

export const getTaggedUserPost = routine(
  A.getTaggedUserPostRequest,
  undefined,
  function* (client, { postId, input }) {
    const { getTaggedUserByPostId: page } = yield* wait(
      query(GET_TAGGED_USER_POST_QUERY, { postId, input }, client),
    );
    const listTaggedUser = page.data ?? [];
    const users = listTaggedUser.map((user) => formatFollowStatusReaction(user));
    yield put(ProfileActions.addUsers({ users }));
    yield put(
      A.getTaggedUserPostSuccess({ postId, listTaggedUser, count: page.count, offset: input.offset }),
    );
  },
);

export const reads = [getPostById, getTaggedUserPost];
export const writes = [createSharePlanPost, createShareMyMapPost, createSharePost];
/** A slow change must not be written over a newer one. */
export const turns = [updatePost];
/** A second one is refused while the first is on its way. */
export const pages = [createPost, deletePost];
export const watchers = [leaveOutBlocked, renewCounts, renewWriter];
