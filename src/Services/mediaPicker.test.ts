import { getMedia } from './mediaPicker';
import { SUBSCRIPTION_TYPE, SubscriptionManager } from './subscriptions';

test('the first answer of the asked picker arrives, also one given at once', async () => {
  const { SHOW_PICKER_MEDIA, DONE_PICKER_MEIDIA } = SUBSCRIPTION_TYPE;
  const answer = (id: unknown, medias: string[]) =>
    SubscriptionManager.notify(`${DONE_PICKER_MEIDIA}${id}`, medias);
  SubscriptionManager.subscribe(SHOW_PICKER_MEDIA, (id) => {
    answer('cover', ['of another picker']);
    answer(id, ['a.jpg']);
  });
  expect(await getMedia('avatar')).toEqual(['a.jpg']);
  expect(SubscriptionManager.subscription[`${DONE_PICKER_MEIDIA}avatar`]).toEqual([]);
});
