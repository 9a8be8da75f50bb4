import { put, take } from 'redux-saga/effects';

import { POST_TYPE } from '@/Config/posts';

import { PostActions } from './Post/actions';
import type { Steps } from './routine';

const { createPostSuccess, deletePostSuccess } = PostActions;
type Change = ReturnType<typeof createPostSuccess | typeof deletePostSuccess>;
const readReviewed = (change: Change) =>
  createPostSuccess.match(change) ? change.payload.post : change.payload.location;

/**
 * Reads a store or transport again after each new or deleted review of it: unlike that of a place, the review does
 * not tell what all of them now give.
 */
export const renewReviewed = (
  key: 'storeId' | 'transportId',
  request: (reviewed: { id: number }) => { type: string },
) =>
  function* (): Steps<void> {
    while (true) {
      const change: Change = yield take([createPostSuccess, deletePostSuccess]);
      const id = readReviewed(change)?.[key];
      const { postType } = createPostSuccess.match(change) ? change.payload.post : change.payload;
      if (postType === POST_TYPE.REVIEW && id) yield put(request({ id }));
    }
  };
