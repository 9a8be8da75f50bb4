import { put, select, take } from 'redux-saga/effects';

import { POST_TYPE } from '@/Config/posts';

import { PostActions } from './Post/actions';
import type { PostRecord } from './Post/formatters';
import { PostSelectors } from './Post/selectors';
import type { Steps } from './routine';

const { createPostSuccess, updatePostSuccess, deletePostSuccess } = PostActions;
type Change = ReturnType<typeof createPostSuccess | typeof updatePostSuccess | typeof deletePostSuccess>;

/** The kind of the post, and what it is about. */
function* readPost(change: Change) {
  if (createPostSuccess.match(change)) return change.payload.post;
  if (deletePostSuccess.match(change)) return { ...change.payload.location, ...change.payload };
  const post: PostRecord | null = yield select(PostSelectors.selectPostById(change.payload.id));
  return { ...post?.location, postType: post?.postType };
}

/**
 * Reads a store or transport again when a review of it is written, changed or deleted: unlike that of a place, the
 * review does not tell what all of them now give.
 */
export const renewReviewed = (
  key: 'storeId' | 'transportId',
  request: (reviewed: { id: number }) => { type: string },
) =>
  function* (): Steps<void> {
    while (true) {
      const change: Change = yield take([createPostSuccess, updatePostSuccess, deletePostSuccess]);
      const { postType, [key]: id } = yield* readPost(change);
      if (postType === POST_TYPE.REVIEW && id) yield put(request({ id }));
    }
  };
