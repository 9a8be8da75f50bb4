/*
 * Checks which visits a plan accepts, how it treats places that got hidden, how a shared plan is
 * found again, and what a region suggests. Most of it goes through GraphQL; the suggestions are
 * called directly. The tests work on the sample plans of one world, so a test that hides a place
 * has to bring it back.
 */
import assert from 'node:assert/strict';
import { PEOPLE } from '../accounts/samples.ts';
import { placeByName } from '../places/data.ts';
import { suggestedPlans } from '../plans/suggested.ts';
import { openWorld, test } from './client.ts';

const { world, ask } = await openWorld();
const { main, partner } = PEOPLE;
const token = world.signIn(main).accessToken;
const planCalled = (name: string) => world.plans.find(({ planName }) => planName === name)!;

test('a plan takes only visits that can be', async () => {
  const create = (task: string, totalDay = 2) =>
    ask(
      `mutation { createPlan(data: { planName: "P", totalDay: ${totalDay}, taskLists: [{ ${task} }] }) { id } }`,
      token,
    );
  // Days count from 0: with two days "1" is the last one and "2" is outside. A visit needs exactly
  // one place, of the kind that taskType names if it is given, and the place has to exist.
  const cases = [
    ['taskDate: "1", whereId: 12', undefined],
    ['taskDate: "2", whereId: 12', 'BAD_REQUEST'],
    ['taskDate: "x", whereId: 12', 'BAD_REQUEST'],
    ['taskDate: "0"', 'BAD_REQUEST'],
    ['taskDate: "0", whereId: 12, foodId: 12', 'BAD_REQUEST'],
    ['taskDate: "0", whereId: 12, taskType: FOOD', 'BAD_REQUEST'],
    ['taskDate: "0", whereId: 99999', 'OBJECT_NOT_FOUND'],
  ] as const;
  for (const [task, code] of cases) assert.equal((await create(task)).code, code, task);
  // The day itself is fine; the length of 31 days is refused.
  assert.equal((await create('taskDate: "0", whereId: 12', 31)).code, 'BAD_REQUEST');
});

test('a place that has been hidden since stays in a plan that has it; others see the visit without it', async () => {
  const plan = planCalled('Tour Sơn Trà cho khách lẻ');
  const place = placeByName(world, 'Chùa Linh Ứng');
  // Hidden after the plan took it in. The update may therefore keep its id, but the place itself
  // comes back as null.
  place.verifyStatus = 'REJECTED';
  const ofPartner = world.signIn(partner).accessToken;
  const update = (id: number) =>
    ask(
      `mutation { updatePlan(planId: ${plan.id}, data: { taskLists: [{ taskDate: "0", whereId: ${id} }] })
        { tasks { whereId where { name } } } }`,
      ofPartner,
    );
  assert.deepEqual((await update(place.id)).data.updatePlan.tasks, [{ whereId: place.id, where: null }]);
  // This place is not visible to the partner either, but the plan never had it, so it cannot be
  // added.
  assert.equal((await update(placeByName(world, 'Bờ kè Mân Thái').id)).code, 'OBJECT_NOT_FOUND');
  place.verifyStatus = 'ACCEPTED';
});

test('a shared plan is found among the bookmarks by its name and has its picture', async () => {
  const share = (name: string) =>
    ask(
      `mutation { sharePlanToPost(postSharePlan: { planId: ${planCalled(name).id}, content: "Look" }) { id } }`,
      token,
    );
  assert.equal((await share('Nhật Bản?')).code, 'BAD_REQUEST');
  assert.equal((await share('Cầu hôn')).code, 'OBJECT_NOT_FOUND');
  const postId = (await share('Hội An rằm tháng này')).data.sharePlanToPost.id;
  await ask(`mutation { createBookmark(input: { postId: ${postId} }) { id } }`, token);
  // The post says just "Look", so the match comes from the name of the plan, "Hội An rằm tháng
  // này", found here without its marks.
  const { data } = await ask(
    `{ getBookmarks(filter: { q: "ram thang", where: { bookmarkType: POST_SHARE_PLAN } })
      { data { post { id firstMediaContent { url } } } } }`,
    token,
  );
  const [{ post }] = data.getBookmarks.data;
  assert.equal(post.id, postId);
  assert.ok(post.firstMediaContent.url);
});

test('a region suggests enough plans for a row, all of them open to everybody', async () => {
  const region = world.regions.find(({ name }) => name === 'Đà Nẵng')!;
  const plans = suggestedPlans(world, region.id);
  // The lower bound also keeps the check below from passing on an empty list.
  assert.ok(plans.length >= 10);
  assert.ok(plans.every(({ accessType, status }) => accessType === 'PUBLIC' && status === 'COMPLETED'));
});
