import { put, take } from 'redux-saga/effects';

import { POST_TYPE } from '@/Config/posts';

import { PostActions } from './Post/actions';
import type { Steps } from './routine';

/**
 * Reads a store or transport again after each new review of it: unlike that of a place, the review does not tell
 * what all of them now give.
 */
export const renewReviewed = (
  key: 'storeId' | 'transportId',
  request: (reviewed: { id: number }) => { type: string },
) =>
  function* (): Steps<void> {
    while (true) {
      const { payload }: ReturnType<typeof PostActions.createPostSuccess> = yield take(
        PostActions.createPostSuccess,
      );
      const { postType, [key]: id } = payload.post;
      if (postType === POST_TYPE.REVIEW && id) yield put(request({ id }));
    }
  };
