import type { Action } from '@reduxjs/toolkit';

import { ACCESS_TYPE } from '@/Config/posts';
import { isEqual } from '@/Utils/isEqual';

import { BookmarkActions, BookmarkSelectors } from './Bookmark';
import { CommentStoreActions, CommentStoreSelectors, type CommentRecord } from './CommentStore';
import { CommunityActions } from './Community';
import { FollowActions, FollowSelectors } from './Follow';
import { LocationActions } from './Location';
import { LocationStoreSelectors } from './LocationStore';
import { MyLocationActions } from './MyLocation';
import { NotificationActions, NotificationSelectors } from './Notification';
import { getPostSubject, PostActions, PostSelectors } from './Post';
import { PostDraftActions, PostDraftSelectors } from './PostDraft';
import { ProfileActions, ProfileSelectors } from './Profile';
import { ReactionSocialActions } from './ReactionSocial';
import { StartupActions } from './Startup';
import { inWorld, type Phone } from './testWorld';
import { until } from './until';
import { VoucherSelectors } from './Voucher';

type World = Parameters<Parameters<typeof inWorld>[0]>[0]['world'];
type Case = {
  /** What tells of the mark, and the field of the service that answers it. */
  read: Action;
  field: string;
  change: Action;
  shown: (phone: Phone) => unknown;
};
const [LINH, MINH] = [1, 2];

/** The sample user begins with nothing saved and nowhere visited. */
const forget = ({ bookmarks, visits }: World) => {
  for (const table of [bookmarks, visits])
    for (const { id } of table.where(({ userId }: { userId: number }) => userId === LINH)) table.delete(id);
};
const save = (world: World, row: object) =>
  world.bookmarks.add({ userId: LINH, createdAt: new Date().toISOString(), ...row }).id;
const findPost = (world: World) =>
  world.posts.find(({ creatorId, accessType }) => creatorId === MINH && accessType === 'PUBLIC')!;

const savedPosts = BookmarkActions.getPostBookmarkRequest({ bookmarkType: 'POST_ALL' });
const savedPost = (world: World) => {
  const post = findPost(world);
  post.reactions.clear();
  return {
    id: save(world, { postId: post.id }),
    postId: post.id,
    field: 'getBookmarks',
    read: savedPosts,
  };
};
const place = (world: World) => {
  const { id, location } = world.places.SPA.all()[0]!;
  return {
    id,
    coordinate: { latitude: location.latitude!, longitude: location.longitude! },
    field: 'getLocationsByIdWithType',
    read: LocationActions.getLocationByIdWithTypeRequest({ spaId: id }),
    shown: (phone: Phone) => {
      const { isSaved, isVisited } = phone.read(LocationStoreSelectors.selectSpa(id)) ?? {};
      return [isSaved, isVisited];
    },
  };
};

const addComment = (world: World, commentId?: number) => {
  const postId = findPost(world).id;
  const createdAt = new Date().toISOString();
  const comment = { postId, commentId, userId: MINH, createdAt, rawContent: 'Đẹp quá', reactions: new Map() };
  return { postId, id: world.comments.add(comment).id };
};
const reactTo = (
  place: { postId: number; id: number; commentId: number },
  held: ReturnType<typeof CommentStoreSelectors.selectCommentList>,
) => ({
  change: ReactionSocialActions.reactionSocialRequest({
    ...(place.id === place.commentId ? { commentId: place.id } : { childCommentId: place.id }),
    emoticonType: 'LOVE',
    commentDataExtra: place,
  }),
  shown: (phone: Phone) => {
    const comment = phone.read(held).find((one) => one.id === place.id);
    return [comment?.emoticonReacted, comment?.totalLike];
  },
});

const CASES: Record<string, (world: World) => Case> = {
  'a reaction to a post': (world) => {
    const { postId, ...saved } = savedPost(world);
    return {
      ...saved,
      change: ReactionSocialActions.reactionSocialRequest({ postId, emoticonType: 'LOVE' }),
      shown: (phone) => {
        const post = phone.read(PostSelectors.selectPostById(postId));
        return [post?.liked, post?.social.totalLike];
      },
    };
  },
  'a reaction to a comment': (world) => {
    const { postId, id } = addComment(world);
    const read = CommentStoreActions.getCommentRequest({ postId, refresh: true });
    const held = CommentStoreSelectors.selectCommentList(postId);
    return { field: 'getComments', read, ...reactTo({ postId, id, commentId: id }, held) };
  },
  'a reaction to a reply': (world) => {
    const { postId, id: commentId } = addComment(world);
    const { id } = addComment(world, commentId);
    const read = CommentStoreActions.getChildCommentRequest({ commentId });
    const held = CommentStoreSelectors.selectChildCommentList(commentId);
    return { field: 'getChildComments', read, ...reactTo({ postId, id, commentId }, held) };
  },
  'a post that is no longer saved': (world) => {
    const { id, postId, ...saved } = savedPost(world);
    return {
      ...saved,
      change: BookmarkActions.deleteBookmarkRequest({ id, type: 'POST' }),
      shown: (phone) => phone.read(PostSelectors.selectPostById(postId))?.bookmarked,
    };
  },
  'a voucher that is no longer saved': (world) => {
    const voucherId = world.vouchers.find(({ verifyStatus }) => verifyStatus === 'ACCEPTED')!.id;
    const id = save(world, { voucherId });
    return {
      field: 'getBookmarks',
      read: BookmarkActions.getVoucherBookmarkRequest({ bookmarkType: 'VOUCHER' }),
      change: BookmarkActions.deleteBookmarkRequest({ id, type: 'VOUCHER', voucherId }),
      shown: (phone) => phone.read(VoucherSelectors.selectVoucherById(voucherId))?.isSaved,
    };
  },
  'a saved place': (world) => {
    const { id: spaId, ...spa } = place(world);
    return { ...spa, change: BookmarkActions.createBookmarkRequest({ spaId, bookmarkType: 'LOCATION' }) };
  },
  'a visited place': (world) => {
    const { id: targetPlaceId, coordinate: myCoordinate, ...spa } = place(world);
    return {
      ...spa,
      change: MyLocationActions.createMyLocationRequest({ targetPlaceId, targetType: 'SPA', myCoordinate }),
    };
  },
  'somebody whom the user asks to follow': (world) => {
    const pair = { followingId: MINH, userId: LINH };
    for (const { id } of world.follows.where((row) => row.userId === LINH && row.followingId === MINH))
      world.follows.delete(id);
    return {
      field: 'getProfile',
      read: ProfileActions.getProfileRequest({ id: MINH }),
      change: FollowActions.followUser(pair),
      shown: (phone) => phone.read(ProfileSelectors.selectFollowStatusOfMeWithOtherUser(MINH)),
    };
  },
};

/** Their rows and texts, which no mark holds in sight. */
const RECORDS: Record<string, (world: World) => Case> = {
  'a deleted post': (world) => {
    const { id: postId } = world.posts.add({
      ...findPost(world),
      id: undefined,
      creatorId: LINH,
      postType: 'EXPERIENCE',
      isPublicCommunity: true,
      createdAt: new Date().toISOString(),
    });
    return {
      field: 'getPostCommunity',
      read: CommunityActions.getExperiencePostListRequest({ firstPage: true }),
      change: PostActions.deletePostRequest({ postId, postType: 'EXPERIENCE' }),
      shown: (phone) => !!phone.read(PostSelectors.selectPostById(postId)),
    };
  },
  'a deleted notice': (world) => {
    const { id } = world.notifications.add({
      userId: LINH,
      creatorId: MINH,
      notificationType: 'FOLLOW_USER',
      status: 'NEW',
      createdAt: new Date().toISOString(),
    });
    return {
      field: 'getNotifications',
      read: NotificationActions.getNotificationRequest({}),
      change: NotificationActions.deleteNotificationByIdRequest({ id }),
      shown: (phone) => phone.read(NotificationSelectors.selectNotificationList).map((notice) => notice.id),
    };
  },
  'a saved post that was taken off the list': (world) => {
    const { id, ...saved } = savedPost(world);
    return {
      ...saved,
      change: BookmarkActions.deleteBookmarkRequest({ id, type: 'POST' }),
      shown: (phone) =>
        phone.read(BookmarkSelectors.selectListPost({ bookmarkType: 'POST_ALL' })).map((entry) => entry.id),
    };
  },
  'a new name': () => ({
    field: 'getProfile',
    read: ProfileActions.getProfileRequest({ id: LINH }),
    change: ProfileActions.updateProfileRequest({ data: { name: 'Linh Mới' } }),
    shown: (phone) => phone.read(ProfileSelectors.selectUserNameById(LINH)),
  }),
};

type Talk = {
  world: World;
  phone: Phone;
  postId: number;
  /** A comment with seven replies. */
  id: number;
  write: (commentId?: number) => number;
  comment: () => Promise<unknown>;
};
/** After each of them the number under the post is the one that a phone reads which has just been opened. */
const TALKS: Record<string, (talk: Talk) => Promise<unknown>> = {
  'a comment that a read has found before its own answer came': async ({ world, phone, comment }) => {
    world.obstruct('ANSWER createComment', { delay: 300 });
    const answered = comment();
    await until(() => !world.obstacles.isWaiting('ANSWER createComment'));
    await phone.ask(savedPosts);
    await answered;
  },
  'a comment beside one of somebody else': ({ write, comment }) => {
    write();
    return comment();
  },
  'a comment that goes with its replies': ({ phone, postId, id }) =>
    phone.ask(CommentStoreActions.deleteCommentRequest({ postId, id, commentId: id })),
  'a comment that somebody else has deleted before': async ({ world, phone, postId, id }) => {
    for (const row of world.comments.where((one) => one.id === id || one.commentId === id))
      world.comments.delete(row.id);
    await phone.ask(savedPosts);
    await phone.ask(CommentStoreActions.deleteCommentRequest({ postId, id, commentId: id }));
  },
};

test.each(Object.entries(TALKS))('the number of comments after %s', async (_, talk) => {
  await inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    const { postId } = savedPost(world);
    const write = (commentId?: number) =>
      world.comments.add({
        postId,
        commentId,
        userId: LINH,
        createdAt: new Date().toISOString(),
        rawContent: 'Đẹp quá',
        reactions: new Map(),
      }).id;
    const id = write();
    for (let reply = 0; reply < 7; reply++) write(id);
    await phone.ask(savedPosts);
    await phone.ask(CommentStoreActions.getCommentRequest({ postId, refresh: true }));
    const now = new Date();
    const previewData = { id: now.getTime(), createdAt: now.toISOString() } as CommentRecord;
    const comment = () =>
      phone.ask(CommentStoreActions.createCommentRequest({ postId, content: 'Đẹp quá', previewData }));
    await talk({ world, phone, postId, id, write, comment });
    await until(() => !phone.read(PostSelectors.selectLoadingPost));
    expect(phone.read(PostSelectors.selectPostById(postId))?.social.totalComment).toBe(
      world.comments.where((row) => row.postId === postId).length,
    );
  })();
});

const POSTS: Record<string, (world: World, phone: Phone, id: number) => Promise<unknown>> = {
  'an old one was hidden there': (_, phone, id) =>
    phone.ask(
      PostActions.updatePostRequest({ id, input: { showOnMode: 'COMMUNITY' }, shouldRefreshProfile: true }),
    ),
  'an old one was deleted': (_, phone, postId) =>
    phone.ask(PostActions.deletePostRequest({ postId, postType: 'EXPERIENCE' })),
  'a read has found a new one before its own answer came': async (world, phone) => {
    world.obstruct('ANSWER createPost', { delay: 300 });
    const request = { postType: 'EXPERIENCE', content: 'Đẹp quá', showOnMode: 'ALL' } as const;
    const answered = phone.ask(PostActions.createPostRequest(request));
    await until(() => !world.obstacles.isWaiting('ANSWER createPost'));
    await phone.ask(ProfileActions.getProfileRequest({ id: LINH }));
    await answered;
  },
};

test.each(Object.entries(POSTS))('the number of posts on the profile after %s', async (_, change) => {
  await inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    const count = () => phone.read(ProfileSelectors.selectUserById(LINH))?.totalPost;
    const own = () => world.posts.where((post) => post.creatorId === LINH && post.showOnProfile);
    await until(() => count() === own().length);
    await change(world, phone, own()[0]!.id);
    await until(() => count() === own().length);
    expect(count()).toBe(own().length);
  })();
});

test.each(Object.entries({ ...CASES, ...RECORDS }))(
  '%s: an answer that was found before and comes after does not undo it',
  async (_, make) => {
    await inWorld(async ({ world }, open) => {
      forget(world);
      const phone = await open(LINH);
      // The start asks for the user's own profile.
      await until(() => phone.read(ProfileSelectors.selectUserById(LINH))?.totalFollower !== undefined);
      const { read, field, change, shown } = make(world);
      await phone.ask(read);
      const before = shown(phone);

      world.obstruct(`ANSWER ${field}`, { delay: 300 });
      const late = phone.ask(read);
      await until(() => !world.obstacles.isWaiting(`ANSWER ${field}`));
      await phone.ask(change);
      await late;
      const after = shown(phone);
      expect(after).not.toEqual(before);
      await phone.ask(read);
      expect(shown(phone)).toEqual(after);
    })();
  },
);

const MARKS = Object.entries(CASES).filter(([name]) => !name.includes('no longer'));
test.each(MARKS)(
  '%s: where the answer is lost with the line, the app finds out what is true',
  async (_, make) => {
    await inWorld(async ({ world }, open) => {
      forget(world);
      const phone = await open(LINH);
      const { read, change, shown } = make(world);
      await phone.ask(read);
      const before = shown(phone);

      const sent = ['reactionSocial', 'createBookmark', 'createMyLocation', 'followUser'];
      for (const field of sent) world.obstruct(`ANSWER ${field}`, { drop: true });
      await expect(phone.ask(change)).rejects.toBeInstanceOf(Error);
      await until(() => !isEqual(shown(phone), before));
      const found = shown(phone);
      await phone.ask(read);
      expect(shown(phone)).toEqual(found);
    })();
  },
);

test(
  'a new text of a post whose answer was lost stands there',
  inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    const { id } = world.posts.where(({ creatorId }) => creatorId === LINH)[0]!;
    world.obstruct('ANSWER updatePost', { drop: true });
    const change = PostActions.updatePostRequest({ id, input: { content: 'Mới' } });
    await expect(phone.ask(change)).rejects.toBeInstanceOf(Error);
    await until(() => phone.read(PostSelectors.selectPostById(id))?.content === 'Mới');
  }),
);

test(
  'a change of a post ends once the post stands there as it is now, and is not undone by one that waits',
  inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    const { id } = world.posts.where(({ creatorId }) => creatorId === LINH)[0]!;
    const key = getPostSubject(id);
    const { FOLLOW, PRIVATE, PUBLIC } = ACCESS_TYPE;
    const draft = { content: 'Mai gửi', accessType: PUBLIC, medias: [], tagUser: [] };
    const choose = (accessType: ACCESS_TYPE) =>
      phone.ask(PostActions.updatePostRequest({ id, input: { accessType } }));
    const waiting = () => phone.read(PostDraftSelectors.selectDraft(key));
    phone.dispatch(PostDraftActions.keepDraft({ key, draft }));
    await choose(FOLLOW);
    expect(phone.read(PostSelectors.selectPostById(id))).toMatchObject({ accessType: FOLLOW });

    // What could not be sent goes along with the waiting change, unless it would make the post public.
    for (const [chosen, taken] of [
      [PRIVATE, PRIVATE],
      [PUBLIC, undefined],
    ] as const) {
      world.obstruct('updatePost', { refuse: 'INTERNAL_SERVER_ERROR' });
      await expect(choose(chosen)).rejects.toBeInstanceOf(Error);
      expect(waiting()).toEqual({ ...draft, accessType: taken });
    }
  }),
);

test(
  'a request whose acceptance was not answered is no longer there to accept',
  inWorld(async ({ world }, open) => {
    const createdAt = new Date().toISOString();
    for (const { id } of world.follows.where((row) => row.followingId === LINH)) world.follows.delete(id);
    world.follows.add({ userId: MINH, followingId: LINH, followStatus: 'REQUESTED', createdAt });
    const phone = await open(LINH);
    await phone.ask(FollowActions.getFollowerRequestRequest({}));
    expect(phone.read(FollowSelectors.selectFollowerRequest)).toMatchObject([{ userId: MINH }]);

    world.obstruct('ANSWER acceptFollow', { drop: true });
    const accept = FollowActions.acceptFollowUser({ followingId: MINH, userId: LINH });
    await expect(phone.ask(accept)).rejects.toBeInstanceOf(Error);
    await until(() => phone.read(FollowSelectors.selectFollowerRequest).length === 0);
  }),
);

test(
  'while there is no line it waits, and asks when the line is back',
  inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    const { read, change, shown } = CASES['a reaction to a post']!(world);
    await phone.ask(read);
    // A gateway has waited for the service in vain.
    world.obstruct('ANSWER reactionSocial', { refuse: 'GATEWAY_TIMEOUT', status: 504 });
    world.obstruct('getPost', { drop: true });
    await expect(phone.ask(change)).rejects.toBeInstanceOf(Error);
    await until(() => !world.obstacles.isWaiting('getPost') && !phone.read(PostSelectors.selectLoadingPost));
    expect(shown(phone)).toEqual([false, 0]);
    phone.dispatch(StartupActions.startup());
    await until(() => isEqual(shown(phone), [true, 1]));
  }),
);
