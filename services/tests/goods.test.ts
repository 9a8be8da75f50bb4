/*
 * Plays two users against the goods calls of GraphQL: main, who owns the goods, and partner, who
 * does not. The first test runs the same calls before and after a block to compare what each may
 * do, and leaves its goods blocked; the second creates goods of its own.
 */
import assert from 'node:assert/strict';
import { PEOPLE } from '../accounts/samples.ts';
import { openWorld, test } from './client.ts';

const { world, ask } = await openWorld();
const [main, partner] = [PEOPLE.main, PEOPLE.partner].map((id) => world.signIn(id).accessToken);

test('comments on goods are answered and reacted to, by those who may see the goods', async () => {
  const goods = world.goods.find((row) => row.creatorId === PEOPLE.main && row.verifyStatus === 'ACCEPTED')!;
  const comment = world.comments.find(({ goodsId, commentId }) => goodsId === goods.id && !commentId)!;
  // Taken before the calls, since the partner's comment and reaction would be the ones to raise a
  // notice.
  const notices = world.notifications.all().length;
  const calls = [
    `mutation { reactionSocial(input: { commentId: ${comment.id}, emoticonType: LOVE }) }`,
    `mutation { createChildComment(input: { commentId: ${comment.id}, content: "Hay quá" }) { id } }`,
    `{ getComments(filter: { limit: 20, where: { goodsId: ${goods.id} } })
      { data { id totalReply likes { emoticonType } childComments { content } } } }`,
  ];
  for (const call of calls.slice(0, 2)) assert.equal((await ask(call, partner)).code, undefined);
  const { data } = (await ask(calls[2]!, partner)).data.getComments;
  const shown = data.find(({ id }: { id: number }) => id === comment.id);
  assert.deepEqual(shown.likes, [{ emoticonType: 'LOVE' }]);
  assert.equal(shown.childComments[0].content, 'Hay quá');
  // No notice could open them.
  assert.equal(world.notifications.all().length, notices);

  // Any date marks the goods as blocked. From here the partner is told that they do not exist,
  // while the creator can go on with the same calls.
  goods.blockedAt = goods.createdAt;
  for (const call of calls) {
    assert.equal((await ask(call, partner)).code, 'OBJECT_NOT_FOUND', call);
    assert.equal((await ask(call, main)).code, undefined, call);
  }
});

test('goods take neither foreign pictures nor a country for a province', async () => {
  // A copy of an existing picture under the partner's name; clearing the id lets the copy get its
  // own.
  const foreign = world.media.add({ ...world.media.need(1), id: undefined, userId: PEOPLE.partner }).id;
  // Gives just the error code, so undefined means that the goods were created.
  const create = async (fields: string) =>
    (await ask(`mutation { createGoods(input: { name: "Xoài", ${fields} }) { id } }`, main)).code;
  // Level 1 is a country and level 2 a province, and adId takes the latter.
  const [country, province] = [1, 2].map((level) => world.regions.find((row) => row.level === level)!.id);
  assert.equal(await create(`adId: ${province}, mediaContentIds: [${foreign}]`), 'PERMISSION_DENIED');
  assert.equal(await create(`adId: ${country}`), 'BAD_REQUEST');
  // Zero is the lowest price: -1 is refused, 0 passes.
  assert.equal(await create(`adId: ${province}, minPrice: -1`), 'BAD_REQUEST');
  assert.equal(await create(`adId: ${province}, minPrice: 0`), undefined);
});
