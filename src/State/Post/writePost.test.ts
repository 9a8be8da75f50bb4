import { inWorld } from '../testWorld';
import { PostActions as A } from '.';

const [planId, sharedId] = [1, 2];
const written = { content: 'Đẹp quá @[Linh](id:1)', accessType: 'PUBLIC' } as const;
const medias = [{ uri: 'file:///bay.jpg', resourceType: 'IMAGE' }];
const review = { ...written, postType: 'REVIEW', showOnMode: 'NONE', point: 70 } as const;

test.each([
  ['post', 'createPost', A.createPostRequest({ ...written, postType: 'EXPERIENCE', medias })],
  ['review', 'createPost', A.createPostRequest({ ...review, tagPostRequest: { whereId: 1 } })],
  ['review of a shop', 'createPost', A.createPostRequest({ ...review, tagPostRequest: { storeId: 1 } })],
  ['shared plan', 'sharePlanToPost', A.createSharePlanPostRequest({ ...written, planId })],
  ['shared map', 'shareMyMap', A.createShareMyMapPostRequest({ ...written, medias })],
  ['shared post', 'sharePost', A.createSharePostRequest({ input: { ...written, postId: sharedId } })],
])('a %s whose answer is lost is not written twice, but anew on purpose', async (_, name, request) => {
  await inWorld(async ({ world }, open) => {
    const phone = await open(1);
    const count = () => world.posts.where(({ rawContent }) => rawContent === written.content).length;
    await phone.ask(request);
    for (const total of [2, 3]) {
      world.obstruct(`ANSWER ${name}`, { drop: true });
      await expect(phone.ask(request)).rejects.toBeInstanceOf(Error);
      expect(count()).toBe(total);
      await phone.ask(request);
      expect(count()).toBe(total);
    }
    world.obstruct(name, { drop: true });
    await expect(phone.ask(request)).rejects.toBeInstanceOf(Error);
    await phone.ask(request);
    expect(count()).toBe(4);
  })();
});
