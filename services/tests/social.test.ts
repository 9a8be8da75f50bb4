import assert from 'node:assert/strict';
import { PEOPLE } from '../accounts/samples.ts';
import { REUNION } from '../posts/samples/index.ts';
import { openWorld, test } from './client.ts';

const { world, ask } = await openWorld();
const tokenOf = (id: number) => world.signIn(id).accessToken;
const { main, partner, newcomer, hostile } = PEOPLE;

type Row = { id: number; createdAt: string };

/** Follows a list page by page, as the app does, until a page is empty. */
async function walk(load: (shown: Row[]) => Promise<Row[]>) {
  const shown: Row[] = [];
  for (let rows = await load(shown); rows.length; rows = await load(shown)) shown.push(...rows);
  return shown.map(({ id }) => id);
}

test('lists page without gaps or repeats', async () => {
  const token = tokenOf(main);
  const load = async (field: string, filter: string) => {
    const { data, code } = await ask(`{ ${field}(filter: { ${filter} }) { data { id createdAt } } }`, token);
    assert.equal(code, undefined);
    return data[field].data as Row[];
  };
  const before = (shown: Row[]) => `createdAtLt: "${shown.at(-1)?.createdAt ?? ''}"`;
  const lists: Record<string, (shown: Row[], limit: number) => Promise<Row[]>> = {
    community: (shown, limit) =>
      load(
        'getPostCommunity',
        `limit: ${limit}, postType: REVIEW, ignorePostIds: [${shown.map(({ id }) => id)}]`,
      ),
    following: (shown, limit) => load('getPostFollowing', `limit: ${limit}, where: { ${before(shown)} }`),
    comments: (shown, limit) =>
      load('getComments', `limit: ${limit}, where: { postId: ${REUNION}, ${before(shown)} }`),
    posts: (shown, limit) => load('getPosts', `limit: ${limit}, offset: ${shown.length}`),
  };
  for (const [name, next] of Object.entries(lists)) {
    const whole = (await next([], 1000)).map(({ id }) => id);
    assert.ok(whole.length > 10, name);
    assert.deepEqual(await walk((shown) => next(shown, 5)), whole, name);
  }
});

test('the comments open at the one that a notice leads to', async () => {
  const comments = world.comments.where(({ postId, commentId }) => postId === REUNION && !commentId);
  const middle = comments[6]!;
  const { data } = await ask(
    `{ getComments(filter: { limit: 5, order: ["createdAt DESC"], where: { postId: ${REUNION}, idLte: ${middle.id} } })
      { commentPrevCount commentNextCount data { id } } }`,
  );
  const { commentPrevCount, commentNextCount, data: page } = data.getComments;
  assert.equal(page[0].id, middle.id);
  assert.equal(commentPrevCount + page.length + commentNextCount, comments.length);
  assert.equal(commentPrevCount, comments.length - 7);
});

test('what somebody blocked has written is neither shown nor counted, its replies included', async () => {
  const postId = world.posts.find(
    ({ creatorId, accessType }) => creatorId === 4 && accessType === 'PUBLIC',
  )!.id;
  const count = async () => {
    const { data } = await ask(
      `{ getPost(filter: { where: { id: ${postId} } }) { totalComment }
        getComments(filter: { where: { postId: ${postId} } }) { count } }`,
      tokenOf(newcomer),
    );
    return [data.getPost.totalComment, data.getComments.count];
  };
  const [all, comments] = await count();
  const { data } = await ask(
    `mutation { createComment(input: { postId: ${postId}, content: "a" }) { id } }`,
    tokenOf(150),
  );
  const reply = `{ commentId: ${data.createComment.id}, content: "b" }`;
  await ask(`mutation { createChildComment(input: ${reply}) { id } }`, tokenOf(4));
  assert.deepEqual(await count(), [all + 2, comments + 1]);
  await ask('mutation { blockUser(id: 150) }', tokenOf(newcomer));
  assert.deepEqual(await count(), [all, comments]);
});

test('a reaction changes and is taken back', async () => {
  const token = tokenOf(newcomer);
  const read = async () => {
    const { data } = await ask(
      `{ getPost(filter: { where: { id: ${REUNION} } }) { likes { emoticonType } statisticReaction { emoticonType count } } }`,
      token,
    );
    const { likes, statisticReaction } = data.getPost;
    const counts = statisticReaction.map(({ count }: { count: number }) => count);
    return { own: likes[0]?.emoticonType, counts };
  };
  const react = (kind: string) =>
    ask(`mutation { reactionSocial(input: { postId: ${REUNION} ${kind} }) }`, token);
  const [first, ...rest] = (await read()).counts;

  await react('emoticonType: LOVE');
  await react('emoticonType: LIKE');
  assert.deepEqual(await read(), { own: 'LIKE', counts: [first + 1, ...rest] });
  await react('');
  assert.deepEqual(await read(), { own: undefined, counts: [first, ...rest] });
});

test('a private post is closed on every road', async () => {
  const { id } = world.posts.find(({ accessType }) => accessType === 'PRIVATE')!;
  const token = tokenOf(partner);
  const lists = [
    `{ getPosts(filter: { where: { id: ${id} } }) { count } }`,
    `{ searchPostsCommunity(search: { q: "ghi chú cho riêng" }) { count } }`,
  ];
  for (const query of lists) {
    assert.deepEqual(Object.values((await ask(query, token)).data), [{ count: 0 }]);
    assert.deepEqual(Object.values((await ask(query, tokenOf(main))).data), [{ count: 1 }]);
  }
  assert.equal((await ask(`{ getPost(filter: { where: { id: ${id} } }) { id } }`, token)).data.getPost, null);
  const refused = [
    `{ getComments(filter: { where: { postId: ${id} } }) { count } }`,
    `{ getReactions(filter: { where: { postId: ${id} } }) { count } }`,
    `mutation { createComment(input: { postId: ${id}, content: "a" }) { id } }`,
    `mutation { reactionSocial(input: { postId: ${id}, emoticonType: LIKE }) }`,
    `mutation { sharePost(createPostShareRequest: { postId: ${id} }) { id } }`,
    `mutation { createBookmark(input: { postId: ${id} }) { id } }`,
  ];
  for (const query of refused) assert.equal((await ask(query, token)).code, 'OBJECT_NOT_FOUND', query);
});

test('a post for followers opens with the accepted request and closes with a block', async () => {
  const post = world.posts.find(
    ({ accessType, creatorId }) => accessType === 'FOLLOW' && creatorId === main,
  )!;
  const [asker, owner] = [tokenOf(newcomer), tokenOf(main)];
  const isOpen = async () =>
    !!(await ask(`{ getPost(filter: { where: { id: ${post.id} } }) { id } }`, asker)).data.getPost;

  await ask(`mutation { followUser(followingId: ${main}) { success } }`, asker);
  assert.equal(await isOpen(), false);
  await ask(`mutation { acceptFollow(followingId: ${newcomer}) { success } }`, owner);
  assert.equal(await isOpen(), true);
  await ask(`mutation { blockUser(id: ${newcomer}) }`, owner);
  assert.equal(await isOpen(), false);

  const follow = await ask(`mutation { followUser(followingId: ${main}) { success } }`, tokenOf(hostile));
  assert.equal(follow.code, 'PERMISSION_DENIED');
});

test('only the owner changes and deletes', async () => {
  const write = async (text: string, id: number) => {
    const { data } = await ask(`mutation { ${text} { id } }`, tokenOf(id));
    return (Object.values(data)[0] as Row).id;
  };
  const postId = await write('createPost(post: { postType: EXPERIENCE, content: "Mới" })', partner);
  const comment = () => write(`createComment(input: { postId: ${postId}, content: "a" })`, 4);
  const [first, second] = [await comment(), await comment()];
  const remove = async (what: string, id: number, by: number) =>
    (await ask(`mutation { delete${what}(id: ${id}) }`, tokenOf(by))).code;

  assert.equal(await remove('Comment', first, 5), 'PERMISSION_DENIED');
  assert.equal(await remove('Comment', first, 4), undefined);
  assert.equal(await remove('Comment', second, partner), undefined, 'the author tidies up');
  const edit = await ask(`mutation { updatePost(id: ${postId}, input: { content: "b" }) }`, tokenOf(main));
  assert.equal(edit.code, 'PERMISSION_DENIED');
  assert.equal(await remove('Post', postId, main), 'PERMISSION_DENIED');
  assert.equal(await remove('Post', postId, partner), undefined);
});

test('an edit keeps what it leaves out', async () => {
  const post = world.posts.find(
    ({ creatorId, mediaIds, taggedUserIds }) =>
      creatorId === main && mediaIds.length > 1 && taggedUserIds.length > 0,
  )!;
  const { mediaIds, taggedUserIds, regionId } = post;
  const { code } = await ask(
    `mutation { updatePost(id: ${post.id}, input: { content: "Sửa", tagPostRequest: { foodId: 3 } }) }`,
    tokenOf(main),
  );
  assert.equal(code, undefined);
  assert.deepEqual(post.mediaIds, mediaIds);
  assert.deepEqual(post.taggedUserIds, taggedUserIds);
  assert.deepEqual([post.rawContent, post.foodId, post.regionId], ['Sửa', 3, regionId]);
  await ask(
    `mutation { updatePost(id: ${post.id}, input: { tagPostRequest: { foodId: null } }) }`,
    tokenOf(main),
  );
  assert.deepEqual([post.foodId, post.regionId], [null, undefined]);
});

test('people hear of what concerns them, and of nothing that is closed to them', async () => {
  const noticesOf = (id: number) =>
    world.notifications.where(({ userId, creatorId }) => userId === id && creatorId === partner);
  const token = tokenOf(partner);
  const before = noticesOf(main).length;
  const tag = (accessType: string) =>
    ask(
      `mutation { createPost(post: { postType: EXPERIENCE, accessType: ${accessType}, content: "a",
        tagPostRequest: { userIds: [${main}] } }) { id } }`,
      token,
    );
  await tag('PRIVATE');
  assert.equal(noticesOf(main).length, before);
  await tag('PUBLIC');
  for (const kind of ['LOVE', 'WOW'])
    await ask(`mutation { reactionSocial(input: { postId: 41, emoticonType: ${kind} }) }`, token);
  await ask('mutation { createComment(input: { postId: 41, content: "a" }) { id } }', token);
  const kinds = noticesOf(main).map(({ notificationType }) => notificationType);
  assert.deepEqual(kinds.slice(before), ['MENTION_POST', 'REACT_POST', 'COMMENT_POST']);
});
