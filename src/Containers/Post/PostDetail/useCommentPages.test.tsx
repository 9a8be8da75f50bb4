/*
 * Checks which cursor `useCommentPages` sends for older comments when the loaded ones are all new.
 */
import { act, renderHook } from '@testing-library/react-native';

import type { CommentRecord } from '@/State/CommentStore';

import type { Props } from '.';
import { useCommentPages } from './useCommentPages';

jest.mock('@/HOOK/useAskingUser', () => ({ useAskingUser: () => 1 }));

test("older comments are found also when all those that are loaded are the reader's own", () => {
  // Answers at once and without an error, so the older page no longer counts as loading when the
  // call returns.
  const getComment = jest.fn(({ callback }) => callback());
  const commentList = [4, 5].map((id) => ({ id, isNew: true, createdAt: `2026-05-0${id}` }) as CommentRecord);
  const props = {
    commentList,
    commentCount: { prev: 0, next: 13 },
    getComment,
    getPostById: jest.fn(),
    route: {},
  };
  const { result } = renderHook(() =>
    useCommentPages({ ...(props as unknown as Props), postId: 1, onFirstPage: jest.fn() }),
  );
  // `next` is 13, so the handler does not return early; the first entry, id 4, supplies the time.
  act(result.current.commentHandlers.ON_LOAD_MORE);
  expect(getComment).toHaveBeenLastCalledWith(expect.objectContaining({ createdAtLt: '2026-05-04' }));
});
