import type { Action } from '@reduxjs/toolkit';

import { BookmarkActions } from './Bookmark';
import { CommentStoreActions, CommentStoreSelectors } from './CommentStore';
import { FollowActions, FollowSelectors } from './Follow';
import { NotificationActions, NotificationSelectors } from './Notification';
import { PostActions, PostSelectors } from './Post';
import { ReactionSocialActions } from './ReactionSocial';
import { ReportActions } from './Report';
import { inWorld } from './testWorld';
import { until } from './until';
import { VoucherActions, VoucherSelectors } from './Voucher';

const [LINH, MINH] = [1, 2];

test.each(['acceptFollowUser', 'rejectFollower'] as const)(
  '%s ends a request that was taken back meanwhile',
  async (answer) => {
    await inWorld(async ({ world }, open) => {
      const phone = await open(LINH);
      const createdAt = new Date().toISOString();
      for (const row of world.follows.where((follow) => follow.followingId === LINH))
        world.follows.delete(row.id);
      const { id } = world.follows.add({
        userId: MINH,
        followingId: LINH,
        followStatus: 'REQUESTED',
        createdAt,
      });
      await phone.ask(FollowActions.getFollowerRequestRequest({}));
      const shown = () => [
        phone.read(FollowSelectors.selectFollowerRequest).length,
        phone.read(FollowSelectors.selectTotalFollowerRequest),
      ];
      expect(shown()).toEqual([1, 1]);

      world.follows.delete(id);
      const asked = phone.ask(FollowActions[answer]({ followingId: MINH, userId: LINH })).then(
        () => 'done',
        (error: Error) => error.message,
      );
      expect(await asked).toBe(answer === 'rejectFollower' ? 'done' : 'OBJECT_NOT_FOUND');
      expect(shown()).toEqual([0, 0]);
    })();
  },
);

test(
  'a notice that was deleted elsewhere goes when it is deleted here',
  inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    await phone.ask(NotificationActions.getNotificationRequest({}));
    const list = () => phone.read(NotificationSelectors.selectNotificationList).map(({ id }) => id);
    const [id] = list();
    world.notifications.delete(id!);
    await phone.ask(NotificationActions.deleteNotificationByIdRequest({ id: id! }));
    expect(list()).not.toContain(id);
  }),
);

test(
  'a comment on a post that was deleted meanwhile says so, and can be removed',
  inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    const postId = world.posts.find(({ creatorId }) => creatorId === MINH)!.id;
    phone.dispatch(PostActions.getPostById(postId));
    await until(() => !!phone.read(PostSelectors.selectPostById(postId)));
    world.posts.delete(postId);
    const previewData = { id: 7, commentId: 7, content: 'Đẹp quá', status: 'POSTING' } as never;
    const sent = phone.ask(CommentStoreActions.createCommentRequest({ postId, content: 'x', previewData }));
    await expect(sent).rejects.toThrow('OBJECT_NOT_FOUND');
    const comments = () => phone.read(CommentStoreSelectors.selectCommentList(postId));
    // The post leaves the feed, and the text stays to be read.
    await until(() => !phone.read(PostSelectors.selectPostById(postId)));
    expect(comments()).toMatchObject([{ id: 7, status: 'GONE' }]);
    await phone.ask(CommentStoreActions.deleteCommentRequest({ postId, id: 7, commentId: 7 }));
    expect(comments()).toEqual([]);
  }),
);

test(
  'a comment that could not be sent stays to be read when its post turns out to be gone',
  inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    const postId = world.posts.find(({ creatorId }) => creatorId === MINH)!.id;
    phone.dispatch(PostActions.getPostById(postId));
    await until(() => !!phone.read(PostSelectors.selectPostById(postId)));
    world.obstruct('createComment', { drop: true });
    const previewData = { id: 7, commentId: 7, content: 'Đẹp quá', status: 'POSTING' } as never;
    const sent = phone.ask(CommentStoreActions.createCommentRequest({ postId, content: 'x', previewData }));
    await expect(sent).rejects.toBeInstanceOf(Error);
    world.posts.delete(postId);
    phone.dispatch(PostActions.getPostById(postId));
    await until(() => !phone.read(PostSelectors.selectPostById(postId)));
    const comments = phone.read(CommentStoreSelectors.selectCommentList(postId));
    expect(comments).toMatchObject([{ id: 7, status: 'GONE' }]);
  }),
);

test(
  'a post and a comment that are gone go when somebody reacts to them',
  inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    const react = (subject: object) =>
      phone.ask(ReactionSocialActions.reactionSocialRequest({ ...subject, emoticonType: 'LIKE' }));
    const postId = world.comments.find((comment) => !!world.posts.get(comment.postId))!.postId!;
    const comments = () => phone.read(CommentStoreSelectors.selectCommentList(postId));
    phone.dispatch(PostActions.getPostById(postId));
    await phone.ask(CommentStoreActions.getCommentRequest({ postId }));
    await until(() => !!phone.read(PostSelectors.selectPostById(postId)));

    const commentId = comments()[0]!.id;
    const place = { postId, id: commentId, commentId };
    world.comments.delete(commentId);
    await expect(react({ commentId, commentDataExtra: place })).rejects.toThrow('OBJECT_NOT_FOUND');
    expect(comments().map(({ id }) => id)).not.toContain(commentId);
    world.posts.delete(postId);
    await expect(react({ postId })).rejects.toThrow('OBJECT_NOT_FOUND');
    await until(() => !phone.read(PostSelectors.selectPostById(postId)));
  }),
);

test.each<[string, (postId: number) => Action]>([
  ['saved', (postId) => BookmarkActions.createBookmarkRequest({ postId, bookmarkType: 'POST' })],
  [
    'reported',
    (targetPostId) =>
      ReportActions.createReportRequest({
        data: { reportType: 'REPORT_POST', content: 'Sai', targetPostId },
      }),
  ],
])('a post that was deleted elsewhere goes when it is %s', async (_case, write) => {
  await inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    const { id } = world.posts.find((post) => post.creatorId === MINH && post.accessType === 'PUBLIC')!;
    phone.dispatch(PostActions.getPostById(id));
    await until(() => !!phone.read(PostSelectors.selectPostById(id)));
    world.posts.delete(id);
    world.obstruct('createReport', { refuse: 'OBJECT_NOT_FOUND' });
    await expect(phone.ask(write(id))).rejects.toThrow('OBJECT_NOT_FOUND');
    await until(() => !phone.read(PostSelectors.selectPostById(id)));
  })();
});

test(
  'a voucher that was deleted elsewhere leaves the list when somebody saves it',
  inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    await phone.ask(VoucherActions.getVoucherListRequest({ offset: 0 }));
    const list = () => phone.read(VoucherSelectors.selectVoucherList).map(({ id }) => id);
    const [, voucherId] = list();
    world.vouchers.delete(voucherId!);
    const save = BookmarkActions.createBookmarkRequest({ voucherId, bookmarkType: 'VOUCHER' });
    await expect(phone.ask(save)).rejects.toThrow('OBJECT_NOT_FOUND');
    await until(() => !list().includes(voucherId!));
  }),
);

test(
  'a post that was deleted elsewhere goes when it is changed or shared',
  inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    const write = {
      [LINH]: (id: number) => PostActions.updatePostRequest({ id, input: { content: 'Mới' } }),
      [MINH]: (postId: number) => PostActions.createSharePostRequest({ input: { postId } }),
    };
    for (const writer of [LINH, MINH] as const) {
      const { id } = world.posts.find((post) => post.creatorId === writer && post.accessType === 'PUBLIC')!;
      phone.dispatch(PostActions.getPostById(id));
      await until(() => !!phone.read(PostSelectors.selectPostById(id)));
      world.posts.delete(id);
      await expect(phone.ask(write[writer](id))).rejects.toThrow('OBJECT_NOT_FOUND');
      await until(() => !phone.read(PostSelectors.selectPostById(id)));
    }
  }),
);
