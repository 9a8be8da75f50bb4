/*
 * Runs the connected comment bar against a real store with canned server answers. The tests type
 * and press as a user would, call the bar's ref as the screen would, and then read the field and
 * the store. Together they hold the bar to two promises: a comment goes out once, and written text
 * survives refusals, changes, replies, deletions and leaving the post.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Provider } from 'react-redux';

import { COMMENT_STATUS } from '@/Config/community';
import { lifecycle } from '@/Device/lifecycle';
import { setLocale } from '@/Locales';
import { CommentStoreSelectors as S, type CommentRecord } from '@/State/CommentStore';
import { ProfileActions } from '@/State/Profile';
import { later, settle, startStore } from '@/State/testStore';
import { getUserToken } from '@/Utils/tokens';

import { CommentInput, type CommentInputRef } from '.';
import type { FieldRef } from './types';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => ({}),
  useFocusEffect: jest.fn(),
}));
jest.mock('@/Utils/tokens', () => ({ ...jest.requireActual('@/Utils/tokens'), getUserToken: jest.fn() }));

const POST = 1;
const COMMENT: CommentRecord = {
  id: 7,
  commentId: 7,
  content: 'Đẹp quá',
  createdAt: '2026-02-01T00:00:00Z',
  creatorId: 2,
  creatorName: 'An',
  totalLike: 0,
  totalReply: 0,
  reacted: false,
  statisticReaction: [],
  status: COMMENT_STATUS.POSTED,
};

/**
 * Accepts an existing store, so that a test can unmount the bar and open it again on the same
 * state.
 */
const open = (answers: Parameters<typeof startStore>[0] = {}, store = startStore(answers)) => {
  const ref = createRef<CommentInputRef>();
  const inputRef: FieldRef = createRef<NonNullable<FieldRef['current']>>();
  const calls = { scrollToTop: jest.fn() };
  render(
    <Provider store={store}>
      <CommentInput
        ref={ref}
        inputRef={inputRef}
        postId={POST}
        onCreateChildCommentSuccess={jest.fn()}
        {...calls}
      />
    </Provider>,
  );
  return { store, calls, bar: ref.current!, comments: () => S.selectCommentList(POST)(store.getState()) };
};
const field = () => screen.getByPlaceholderText('Enter text');
type Node = string | { children: Node[] };
/**
 * Joins the nested text nodes of the field, since its content is rendered as children and not as
 * one string.
 */
const readText = (node: Node): string =>
  typeof node === 'string' ? node : node.children.map(readText).join('');
const text = () => readText(field());
const type = (value: string) => fireEvent.changeText(field(), value);
/**
 * The presses follow each other with nothing awaited between them, so the second comes before the
 * server has answered.
 */
const send = async (presses = 1) => {
  for (let press = 0; press < presses; press += 1) fireEvent.press(screen.getByLabelText('Send'));
  await act(settle);
};

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  setLocale('en');
  // The tests run as a logged-in user unless they replace this token.
  jest.mocked(getUserToken).mockReturnValue('token');
});
afterEach(() => jest.useRealTimers());

test('a comment goes out once, and the next one can be written meanwhile', async () => {
  // Stays open until resolved below, which gives the time in which the next comment is typed.
  const answer = later<object>();
  const createComment = jest.fn(() => answer.promise);
  const { calls, comments } = open({ createComment });
  // Trimmed to ":like" first and then looked up as an emoticon, hence the thumb in the list.
  type('  :like ');
  await send(2);
  expect(createComment).toHaveBeenCalledTimes(1);
  expect(comments()).toMatchObject([{ content: '👍', status: 'POSTING', isUnsent: true }]);

  expect(text()).toBe('');
  type('Next');
  await send();
  // While the first comment is under way a press on Send is refused, and the text must stay in the
  // field.
  expect(text()).toBe('Next');
  answer.resolve({ id: 9 });
  await act(settle);
  expect(calls.scrollToTop).toHaveBeenCalledTimes(1);
  // The server's id 9 replaces the temporary one in the same row, so there is still one comment.
  expect(comments()).toMatchObject([{ id: 9, status: 'POSTED' }]);
});

test('no word is lost: not to a refusal, not by changing a comment, not by leaving the post', async () => {
  const createComment = () => {
    throw new Error('offline');
  };
  const { store, bar, comments } = open({ createComment });
  type('Refused');
  await send();
  expect(comments()).toMatchObject([{ content: 'Refused', status: 'FAILURE' }]);

  type('Half written');
  act(() => bar.onUpdateComment(COMMENT));
  expect(text()).toBe('Đẹp quá');
  fireEvent.press(screen.getByText('Cancel'));
  expect(text()).toBe('Half written');

  act(() => bar.setReplyInformation(COMMENT));
  expect(text()).toBe('An Half written');
  // This name carries mention markup of its own. It has to appear as a plain name, and the former
  // mention of An has to go.
  act(() => bar.setReplyInformation({ ...COMMENT, creatorId: 3, creatorName: 'Bình](userId:9)' }));
  expect(text()).toBe('Bình(userId:9) Half written');

  screen.unmount();
  open({}, store);
  expect(text()).toBe('Bình(userId:9) Half written');
  screen.unmount();
  // Drafts belong to the user: after a logout the same post opens with an empty field.
  store.dispatch(ProfileActions.logout());
  open({}, store);
  expect(text()).toBe('');
});

test('what is being written is in the state as the app is left, where the system may end it', () => {
  const onState = jest.spyOn(lifecycle, 'onState');
  const { store } = open();
  // Plays the app going to the background by calling each listener that was registered through the
  // spy.
  const leave = () => act(() => onState.mock.calls.forEach(([changed]) => changed('background')));
  type('Half written');
  leave();
  expect(S.selectDraft(POST)(store.getState())?.content).toBe('Half written');
  // An emptied field removes the stored draft instead of leaving the old one.
  type('');
  leave();
  expect(S.selectDraft(POST)(store.getState())).toBeUndefined();
});

test('a deleted comment is neither changed nor answered any more', () => {
  const { bar } = open();
  // Id 8 with commentId 7: a reply in the thread of COMMENT.
  const reply = { ...COMMENT, id: 8 };
  type('Half written');
  act(() => bar.onUpdateComment(reply));
  // Another thread, 5, is deleted, so the change of reply 8 goes on.
  act(() => bar.onDeleteComment({ ...COMMENT, id: 5, commentId: 5 }));
  expect(text()).toBe('Đẹp quá');
  act(() => bar.onDeleteComment(reply));
  expect(text()).toBe('Half written');

  act(() => bar.setReplyInformation(COMMENT));
  expect(screen.getByText(/^Replying/)).toBeOnTheScreen();
  act(() => bar.onUpdateComment(reply));
  // Deleting thread 7 ends the change of its reply 8 and also the answer that was set aside; only
  // the text comes back.
  act(() => bar.onDeleteComment(COMMENT));
  expect(text()).toBe('An Half written');
  expect(screen.queryByText(/^Replying/)).toBeNull();
});

test('a guest keeps what they have typed', async () => {
  jest.mocked(getUserToken).mockReturnValue('');
  const { comments } = open();
  type('Hello');
  await send();
  expect([text(), comments()]).toEqual(['Hello', []]);
});

test('whoever answers somebody else instead names only them, and keeps the text', () => {
  const { bar } = open();
  act(() => bar.setReplyInformation(COMMENT));
  type('An Hẹn gặp lại');
  // Giving up the reply leaves the mention of An in the text; it goes when Mai is answered.
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  expect(text()).toContain('Hẹn gặp lại');
  act(() => bar.setReplyInformation({ ...COMMENT, creatorId: 3, creatorName: 'Mai' }));
  expect(text()).toBe('Mai Hẹn gặp lại');
});
