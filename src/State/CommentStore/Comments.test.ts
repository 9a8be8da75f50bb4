import { COMMENT_STATUS } from '@/Config/community';

import { ProfileActions } from '../Profile';
import { later, settle, startStore } from '../testStore';
import { inWorld } from '../testWorld';
import { until } from '../until';
import { CommentStoreActions as A, CommentStoreSelectors as S, type CommentRecord } from '.';

const POST = 1;
const TEMP = 1767000000000;

const server = (id: number, more = {}) => ({
  id,
  rawContent: `Comment ${id}`,
  createdAt: `2026-01-${String(id).padStart(2, '0')}T00:00:00Z`,
  totalReply: 0,
  childComments: [],
  ...more,
});
const preview = (id = TEMP, commentId = id): CommentRecord => ({
  id,
  commentId,
  content: 'Đẹp quá',
  createdAt: '2026-02-01T00:00:00Z',
  totalLike: 0,
  totalReply: 0,
  reacted: false,
  statisticReaction: [],
  status: COMMENT_STATUS.POSTING,
});
const refuse = () => {
  throw new Error('refused');
};

const start = (answers: Parameters<typeof startStore>[0]) => {
  const store = startStore(answers);
  const list = () => S.selectCommentList(POST)(store.getState());
  return {
    store,
    list,
    shown: () => list().map(({ id, status }) => `${id} ${status}`),
    replies: (id: number) => S.selectChildCommentList(id)(store.getState()).map((reply) => reply.id),
    send: async (action: Parameters<typeof store.dispatch>[0]) => {
      store.dispatch(action);
      await settle();
    },
  };
};

test('older comments stand before, newer ones after those held, with what is left on both sides', async () => {
  const pages = [
    {
      commentPrevCount: 2,
      commentNextCount: 1,
      data: [server(4), server(3, { totalReply: 3, childComments: [server(31), server(30)] })],
    },
    { commentNextCount: 0, data: [server(2)] },
    { commentNextCount: 1, data: [server(5), server(6)] },
  ];
  const getComments = jest.fn(() => pages.shift());
  const { store, list, replies, send } = start({ getComments });
  const ids = () => list().map(({ id }) => id);
  const count = () => S.selectCommentCount(POST)(store.getState());

  await send(A.getCommentRequest({ postId: POST, refresh: true }));
  expect([ids(), count()]).toEqual([[3, 4], { prev: 2, next: 1 }]);
  expect([replies(3), S.selectChildCommentCount(3)(store.getState())]).toEqual([
    [30, 31],
    { prev: 0, next: 1 },
  ]);

  await send(A.getCommentRequest({ postId: POST, isLoadNext: true, createdAtLt: 'x' }));
  expect([ids(), count()]).toEqual([[2, 3, 4], { prev: 2, next: 0 }]);

  const newer = { isLoadPrev: true, createdAtGt: 'y' };
  await send(A.getCommentRequest({ postId: POST, ...newer }));
  expect([ids(), count()]).toEqual([[2, 3, 4, 5, 6], { prev: 1, next: 0 }]);
  expect(getComments).toHaveBeenLastCalledWith({
    filter: { limit: 5, where: { postId: POST, createdAtGt: 'y' }, order: ['createdAt ASC'] },
  });

  store.dispatch(ProfileActions.logout());
  expect(ids()).toEqual([]);
});

test('what others have written and deleted meanwhile shows as the service has it', async () => {
  const pages = [
    [server(4, { totalReply: 1, childComments: [server(41)] })],
    [server(5), server(6)],
    [server(6), server(5), server(4)],
  ];
  // Before a comment is sent, the app asks for the newest.
  const getComments = ({ filter }: { filter: { limit: number } }) => ({
    data: filter.limit === 1 ? [server(4)] : pages.shift(),
  });
  const { shown, replies, send } = start({ getComments, createComment: () => ({ id: 6 }) });
  await send(A.getCommentRequest({ postId: POST, refresh: true }));
  await send(A.createCommentRequest({ postId: POST, previewData: preview() }));
  expect(shown()).toEqual(['4 POSTED', '5 POSTED', '6 POSTED']);

  expect(replies(4)).toEqual([41]);
  await send(A.getCommentRequest({ postId: POST, refresh: true }));
  expect(replies(4)).toEqual([]);
});

test.each(['comments', 'replies'])('all %s of a talk stand there, in their order', async (kind) => {
  await inWorld(async ({ world }, open) => {
    const phone = await open(1);
    const postId = world.posts.find((post) => post.creatorId === 2 && post.accessType === 'PUBLIC')!.id;
    const row = { postId, userId: 2, rawContent: 'Đẹp quá', reactions: new Map() };
    const write = (commentId?: number) =>
      world.comments.add({ ...row, commentId, createdAt: new Date().toISOString() }).id;
    for (const { id } of world.comments.where((comment) => comment.postId === postId))
      world.comments.delete(id);
    const thread = kind === 'replies' ? write() : undefined;
    await phone.ask(A.getCommentRequest({ postId, refresh: true }));

    const request = (content: string) => ({ postId, content, previewData: preview(Date.now()) });
    const answer = (content: string) =>
      thread
        ? A.createChildCommentRequest({ ...request(content), commentId: thread })
        : A.createCommentRequest(request(content));
    const held = thread ? S.selectChildCommentList(thread) : S.selectCommentList(postId);
    const isLoading = thread ? S.selectChildCommentPreviousLoading(thread) : S.selectCommentLoading(postId);
    // More of one's own than a page holds, and somebody else in between.
    for (let turn = 0; turn < 9; turn++) {
      if (turn % 7 === 0) write(thread);
      await phone.ask(answer(`${turn}`));
      await until(() => !phone.read(isLoading));
    }
    const all = world.comments.where((comment) => comment.postId === postId && comment.id !== thread);
    expect(phone.read(held).map(({ id }) => id)).toEqual(all.map(({ id }) => id));
    const count = thread ? S.selectChildCommentCount(thread) : S.selectCommentCount(postId);
    expect(phone.read(count)).toEqual({ prev: 0, next: 0 });
  })();
});

test.each(['comment', 'reply'])('a %s whose answer is lost is not written twice', async (kind) => {
  await inWorld(async ({ world }, open) => {
    const phone = await open(1);
    const postId = world.posts.find((post) => post.creatorId === 2 && post.accessType === 'PUBLIC')!.id;
    const row = { postId, userId: 1, createdAt: new Date().toISOString(), reactions: new Map() };
    const thread = kind === 'reply' ? world.comments.add({ ...row, rawContent: 'Đẹp' }).id : undefined;
    const name = thread ? 'createChildComment' : 'createComment';
    // What was written earlier answers no attempt of now.
    world.comments.add({ ...row, commentId: thread, rawContent: '😍' });
    const refresh = () => phone.ask(A.getCommentRequest({ postId, refresh: true }));
    await refresh();

    const send = (id: number, isRetry?: boolean) => {
      const content = '😍';
      const previewData = { ...preview(id, thread), content };
      const request = { postId, content, previewData, isRetry };
      return phone.ask(
        thread
          ? A.createChildCommentRequest({ ...request, commentId: thread })
          : A.createCommentRequest(request),
      );
    };
    const count = () => world.comments.where(({ rawContent }) => rawContent === '😍').length;
    world.obstruct(`ANSWER ${name}`, { drop: true });
    await expect(send(TEMP)).rejects.toBeInstanceOf(Error);
    await refresh();
    // The same once more, on purpose.
    await send(TEMP + 1);
    expect(count()).toBe(3);
    await send(TEMP, true);
    expect(count()).toBe(3);

    world.obstruct(name, { drop: true });
    await expect(send(TEMP + 2)).rejects.toBeInstanceOf(Error);
    await send(TEMP + 2, true);
    expect(count()).toBe(4);

    // Two that say the same: each attempt finds its own, also where the second knows of the first.
    for (const id of [TEMP + 3, TEMP + 4]) {
      world.obstruct(`ANSWER ${name}`, { drop: true });
      await expect(send(id)).rejects.toBeInstanceOf(Error);
      await refresh();
    }
    for (const id of [TEMP + 3, TEMP + 4]) await send(id, true);
    expect(count()).toBe(6);

    await refresh();
    const held = thread ? S.selectChildCommentList(thread) : S.selectCommentList(postId);
    expect(phone.read(held).filter(({ isUnsent }) => isUnsent)).toEqual([]);
  })();
});

test('a refused comment outlives a refresh, can be sent again, and is counted once', async () => {
  const createComment = jest.fn(refuse as () => object);
  const { store, shown, send } = start({
    createComment,
    getComments: () => ({ data: [server(4)] }),
  });
  const callback = jest.fn();
  await send(A.createCommentRequest({ postId: POST, content: 'Đẹp quá', previewData: preview(), callback }));
  expect(shown()).toEqual([`${TEMP} FAILURE`]);
  expect(callback.mock.calls).toEqual([[new Error('refused'), undefined]]);

  store.dispatch(A.getCommentRequest({ postId: POST, refresh: true }));
  expect(shown()).toEqual([`${TEMP} FAILURE`]);
  await settle();
  expect(shown()).toEqual(['4 POSTED', `${TEMP} FAILURE`]);

  createComment.mockImplementation(() => ({ id: 5 }));
  store.dispatch(A.createCommentRequest({ postId: POST, previewData: preview(), isRetry: true, callback }));
  expect(shown()).toEqual(['4 POSTED', `${TEMP} POSTING`]);
  await settle();
  expect(shown()).toEqual(['4 POSTED', '5 POSTED']);
  expect(callback).toHaveBeenLastCalledWith(undefined, { commentId: 5, tempCommentId: TEMP });
});

test('a comment that a page has brought before the answer to its sending stands there once', async () => {
  const answer = later<object>();
  const { shown, send } = start({
    createComment: () => answer.promise,
    getComments: () => ({ data: [server(5), server(4)] }),
  });
  await send(A.createCommentRequest({ postId: POST, previewData: preview() }));
  await send(A.getCommentRequest({ postId: POST, refresh: true }));
  answer.resolve({ id: 5 });
  await settle();
  expect(shown()).toEqual(['4 POSTED', '5 POSTED']);
});

test('what the server never had is edited, answered and removed without asking it', async () => {
  const deleteComment = jest.fn();
  const updateComment = jest.fn();
  const createChildComment = jest.fn();
  const { list, shown, replies, send } = start({
    createComment: refuse,
    deleteComment,
    updateComment,
    createChildComment,
  });
  await send(A.createCommentRequest({ postId: POST, previewData: preview() }));
  const edited = { ...list()[0]!, content: 'Rất đẹp', status: COMMENT_STATUS.UPDATING };
  await send(A.updateCommentRequest({ postId: POST, previewData: edited, content: 'Rất đẹp' }));
  expect([shown(), list()[0]?.content]).toEqual([[`${TEMP} FAILURE`], 'Rất đẹp']);

  const reply = { postId: POST, commentId: TEMP, previewData: preview(TEMP + 1, TEMP) };
  await send(A.createChildCommentRequest(reply));
  expect(replies(TEMP)).toEqual([TEMP + 1]);

  await send(A.deleteCommentRequest({ postId: POST, id: TEMP, commentId: TEMP }));
  expect(shown()).toEqual([]);
  for (const asked of [deleteComment, updateComment, createChildComment])
    expect(asked).not.toHaveBeenCalled();
});

test('a retried edit changes the comment and writes no second one', async () => {
  const createComment = jest.fn();
  const updateComment = jest.fn(refuse as () => boolean);
  const { list, shown, send } = start({
    createComment,
    updateComment,
    getComments: () => ({ data: [server(4, { mediaContent: { id: 8 } })] }),
  });
  await send(A.getCommentRequest({ postId: POST, refresh: true }));
  const edited = { ...list()[0]!, content: 'Mới', status: COMMENT_STATUS.UPDATING };
  await send(A.updateCommentRequest({ postId: POST, previewData: edited, content: 'Mới', imageId: 8 }));
  expect(shown()).toEqual(['4 FAILURE']);

  updateComment.mockImplementation(() => true);
  await send(
    A.createCommentRequest({ postId: POST, previewData: list()[0]!, content: 'Mới', isRetry: true }),
  );
  expect(shown()).toEqual(['4 POSTED']);
  expect(createComment).not.toHaveBeenCalled();
  expect(updateComment).toHaveBeenLastCalledWith({
    id: 4,
    input: { content: 'Mới', stickerId: null, mediaContentId: 8 },
  });
});

test('a deleted comment leaves its list once the server has agreed', async () => {
  const answer = later<boolean>();
  const { store, shown, send } = start({
    getComments: () => ({ data: [server(4), server(3)] }),
    deleteComment: ({ id }) => (id === 4 ? answer.promise : refuse()),
  });
  await send(A.getCommentRequest({ postId: POST, refresh: true }));
  await send(A.deleteCommentRequest({ postId: POST, id: 3, commentId: 3 }));
  await send(A.deleteCommentRequest({ postId: POST, id: 4, commentId: 4 }));
  expect(shown()).toEqual(['3 POSTED', '4 POSTED']);
  answer.resolve(true);
  await settle();
  expect(shown()).toEqual(['3 POSTED']);
  expect(S.selectDeleteCommentLoading(store.getState())).toBe(false);
});
