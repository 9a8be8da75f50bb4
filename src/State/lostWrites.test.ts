import { COMMENT_STATUS } from '@/Config/community';

import { AttemptSelectors } from './Attempt';
import { CommentStoreActions, CommentStoreSelectors } from './CommentStore';
import { GoodsActions, GoodsSelectors } from './Goods';
import { PostActions } from './Post';
import { PostDraftActions, PostDraftSelectors } from './PostDraft';
import { StartupActions } from './Startup/slice';
import { inWorld, type Phone } from './testWorld';
import { until } from './until';

const LINH = 1;
const [POST, GOODS] = [1, 1];
const TEXT = 'Đẹp quá 😍';

type World = Parameters<Parameters<typeof inWorld>[0]>[0]['world'];
type Kind = {
  /** The mutation, and the read that looks for what it has written. */
  names: [write: string, read: string];
  /** An equal one from before, which answers no attempt of now. */
  writeOld: (world: World) => unknown;
  send: (id: number, isRetry?: boolean) => Parameters<Phone['ask']>[0];
  giveUp: (id: number) => Parameters<Phone['dispatch']>[0];
  /** How many the phone could not send, and how many it shows as sent. */
  countFailed: (phone: Phone) => number;
  countShown: (phone: Phone) => number;
};

const own = () => ({
  userId: LINH,
  creatorId: LINH,
  rawContent: TEXT,
  createdAt: new Date(Date.now() - 1000).toISOString(),
  reactions: new Map(),
});
const request = (id: number, isRetry = false, commentId = id) => {
  const status = isRetry ? COMMENT_STATUS.FAILURE : COMMENT_STATUS.POSTING;
  const counts = { totalLike: 0, totalReply: 0, reacted: false, statisticReaction: [] };
  const createdAt = new Date(id).toISOString();
  return {
    content: TEXT,
    isRetry,
    previewData: { id, commentId, content: TEXT, createdAt, status, ...counts },
  };
};
type Select = Parameters<Phone['read']>[0];
const countWith = (wanted: COMMENT_STATUS, select: Select) => (phone: Phone) =>
  (phone.read(select) as { status: COMMENT_STATUS }[]).filter(({ status }) => status === wanted).length;
/** Of a list of comments. */
const counts = (select: Select) => ({
  countFailed: countWith(COMMENT_STATUS.FAILURE, select),
  countShown: countWith(COMMENT_STATUS.POSTED, select),
});

const withText = ({ comments }: World) => comments.where(({ rawContent }) => rawContent === TEXT);

let thread = 0;
const subject = 'EXPERIENCE';
const draft = { content: TEXT, accessType: 'PUBLIC', medias: [], tagUser: [] } as const;

const kinds: Record<string, Kind> = {
  comment: {
    names: ['createComment', 'getComments'],
    writeOld: (world) => world.comments.add({ ...own(), postId: POST }),
    send: (id, isRetry) =>
      CommentStoreActions.createCommentRequest({ postId: POST, ...request(id, isRetry) }),
    giveUp: (id) => CommentStoreActions.deleteCommentRequest({ postId: POST, id, commentId: id }),
    ...counts(CommentStoreSelectors.selectCommentList(POST)),
  },
  reply: {
    names: ['createChildComment', 'getChildComments'],
    writeOld(world) {
      thread = world.comments.add({ ...own(), postId: POST, rawContent: 'Đi đâu?' }).id;
      world.comments.add({ ...own(), postId: POST, commentId: thread });
    },
    send: (id, isRetry) =>
      CommentStoreActions.createChildCommentRequest({
        postId: POST,
        commentId: thread,
        ...request(id, isRetry, thread),
      }),
    giveUp: (id) => CommentStoreActions.deleteCommentRequest({ postId: POST, id, commentId: thread }),
    ...counts((state) => CommentStoreSelectors.selectChildCommentList(thread)(state)),
  },
  'comment on a price': {
    names: ['createCommentForGoods', 'getComments'],
    writeOld: (world) => world.comments.add({ ...own(), goodsId: GOODS }),
    send: (id, isRetry) =>
      GoodsActions.createCommentForGoodsRequest({ goodsId: GOODS, ...request(id, isRetry) }),
    giveUp: (commentId) => GoodsActions.deleteCommentRequest({ goodsId: GOODS, commentId }),
    ...counts(GoodsSelectors.selectCommentList(GOODS)),
  },
  post: {
    names: ['createPost', 'getPosts'],
    writeOld: (world) => world.posts.add({ ...world.posts.need(POST), ...own(), mediaIds: [] }),
    send: () =>
      PostActions.createPostRequest({ content: TEXT, accessType: 'PUBLIC', postType: 'EXPERIENCE', subject }),
    giveUp: () => PostDraftActions.dropDraft({ key: subject, draft }),
    countFailed: (phone) => (phone.read(PostDraftSelectors.selectDraft(subject)) ? 1 : 0),
    countShown: (phone) => Object.keys(phone.read(({ post }) => post.postJson)).length,
  },
};

test.each(Object.entries(kinds))(
  'a %s whose answer is lost is there once, also when it was given up',
  async (name, { names: [write, read], ...kind }) => {
    await inWorld(async ({ world }, open) => {
      const device = new Map<string, string>();
      const phone = await open(LINH, device);
      const rows = name === 'post' ? world.posts : world.comments;
      const count = () => rows.where(({ rawContent }) => rawContent === TEXT).length;
      const getUnsure = (of: Phone) => of.read(AttemptSelectors.selectUnsure);
      let id = Date.now();
      const fail = async (obstacle: string) => {
        id += 1;
        if (name === 'post') phone.dispatch(PostDraftActions.keepDraft({ key: subject, draft }));
        world.obstruct(obstacle, { drop: true });
        await expect(phone.ask(kind.send(id))).rejects.toBeInstanceOf(Error);
        expect(kind.countFailed(phone)).toBe(1);
      };
      kind.writeOld(world);

      // It never arrived: the one from before is another one.
      await fail(write);
      expect(count()).toBe(1);
      await phone.ask(kind.send(id, true));
      // As `sendDraft` does it.
      if (name === 'post') phone.dispatch(kind.giveUp(id));
      expect([kind.countFailed(phone), count()]).toEqual([0, 2]);

      // It arrived: the app finds it by itself, and shows it in any case.
      await fail(`ANSWER ${write}`);
      await until(() => kind.countFailed(phone) === 0);
      expect(count()).toBe(3);
      await fail(`ANSWER ${write}`);
      const shown = kind.countShown(phone);
      phone.dispatch(kind.giveUp(id));
      await until(() => kind.countShown(phone) > shown);
      expect([getUnsure(phone), count()]).toEqual([[], 4]);

      // The app ends before it could look.
      await fail(`ANSWER ${write}`);
      world.obstruct(read, { drop: true, times: Infinity });
      await phone.leave();
      const next = await open(undefined, device);
      expect(kind.countFailed(next)).toBe(1);
      world.obstruct(read, {});
      next.dispatch(StartupActions.startup());
      await until(() => kind.countFailed(next) === 0);
      expect([getUnsure(next), count()]).toEqual([[], 5]);
    })();
  },
);

test(
  'two that say the same at once are both there, whether they arrived or not',
  inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    const { send, countFailed } = kinds.comment!;
    const count = () => withText(world).length;
    const sendTwo = (id: number, isRetry?: boolean) =>
      Promise.allSettled([id, id + 1].map((each) => phone.ask(send(each, isRetry))));
    const id = Date.now();
    world.obstruct('createComment', { drop: true, times: 2 });
    await sendTwo(id);
    expect([countFailed(phone), count()]).toEqual([2, 0]);
    await sendTwo(id, true);
    expect([countFailed(phone), count()]).toEqual([0, 2]);
    world.obstruct('ANSWER createComment', { drop: true, times: 2 });
    await sendTwo(id + 2);
    await until(() => countFailed(phone) === 0);
    expect(count()).toBe(4);
  }),
);

test(
  'what is written anew after a failure is the one that is found, not the one that was given up',
  inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    const { send, giveUp, countFailed } = kinds.comment!;
    const id = Date.now();
    world.obstruct('createComment', { drop: true });
    await expect(phone.ask(send(id))).rejects.toBeInstanceOf(Error);
    phone.dispatch(giveUp(id));
    world.obstruct('ANSWER createComment', { drop: true });
    await expect(phone.ask(send(id + 1))).rejects.toBeInstanceOf(Error);
    await until(() => countFailed(phone) === 0);
    expect(withText(world)).toHaveLength(1);
  }),
);

test(
  'a gateway that fails again and again lets nothing be made twice',
  inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    const id = Date.now();
    const send = (isRetry?: boolean) => phone.ask(kinds.comment!.send(id, isRetry));
    const fault = { refuse: 'BAD_GATEWAY', status: 502 };
    world.obstruct('ANSWER getComments', fault);
    await expect(send()).rejects.toBeInstanceOf(Error);
    world.obstruct('ANSWER createComment', fault);
    await expect(send(true)).rejects.toBeInstanceOf(Error);
    await until(() => kinds.comment!.countFailed(phone) === 0);
    expect(withText(world)).toHaveLength(1);
  }),
);

test(
  'a look that is refused proves nothing, however late it comes',
  inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    const { send, countFailed } = kinds.comment!;
    world.obstruct('ANSWER createComment', { delay: 100, drop: true });
    const sending = phone.ask(send(Date.now()));
    await until(() => withText(world).length === 1);
    world.obstruct('getComments', { refuse: 'INTERNAL_SERVER_ERROR', times: Infinity });
    await expect(sending).rejects.toBeInstanceOf(Error);
    const { now } = Date;
    const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + 3_600_000);
    world.obstruct('getComments', { refuse: 'INTERNAL_SERVER_ERROR' });
    phone.dispatch(StartupActions.startup());
    await until(() => !world.obstacles.isWaiting('getComments'));
    // By then the look has ended.
    await phone.ask(CommentStoreActions.getCommentRequest({ postId: POST, refresh: true }));
    phone.dispatch(StartupActions.startup());
    await until(() => countFailed(phone) === 0);
    clock.mockRestore();
    expect(withText(world)).toHaveLength(1);
  }),
);

test(
  'a comment that takes long holds up none under another post',
  inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    const id = Date.now();
    world.obstruct('createComment', { delay: 1000 });
    const slow = phone.ask(kinds.comment!.send(id));
    await until(() => !world.obstacles.isWaiting('createComment'));
    const { previewData, ...comment } = request(id + 1);
    await phone.ask(CommentStoreActions.createCommentRequest({ ...comment, previewData, postId: POST + 1 }));
    expect(withText(world).map(({ postId }) => postId)).toEqual([POST + 1]);
    await slow;
  }),
);

test.each([{ refuse: 'BAD_REQUEST' }, { drop: true }])(
  'a post that was changed after its answer was lost stays to be sent, beside the former one: %j',
  (obstacle) =>
    inWorld(async ({ world }, open) => {
      const phone = await open(LINH);
      const texts = () =>
        world.posts.where(({ creatorId }) => creatorId === LINH).map((own) => own.rawContent);
      const former = texts();
      const send = (content: string) => {
        phone.dispatch(PostDraftActions.keepDraft({ key: subject, draft: { ...draft, content } }));
        return phone.ask(
          PostActions.createPostRequest({
            content,
            accessType: 'PUBLIC',
            postType: 'EXPERIENCE',
            subject,
          }),
        );
      };
      world.obstruct('ANSWER createPost', { drop: true });
      await expect(send(TEXT)).rejects.toBeInstanceOf(Error);
      // It is changed before the app could look, and cannot be sent yet.
      world.obstruct('getPosts', obstacle);
      await until(() => !world.obstacles.isWaiting('getPosts'));
      world.obstruct('getPosts', obstacle);
      world.obstruct('createPost', { drop: true });
      await expect(send('Đẹp lắm!')).rejects.toBeInstanceOf(Error);
      phone.dispatch(StartupActions.startup());
      await until(() =>
        Object.values(phone.read(({ post }) => post.postJson)).some(({ content }) => content === TEXT),
      );
      expect(phone.read(PostDraftSelectors.selectDraft(subject))?.content).toBe('Đẹp lắm!');
      world.obstruct('createPost', {});
      await send('Đẹp lắm!');
      expect(texts()).toEqual([...former, TEXT, 'Đẹp lắm!']);
    })(),
);
