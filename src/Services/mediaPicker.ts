import { SUBSCRIPTION_TYPE, SubscriptionManager } from './subscriptions';

/** Opens the media picker of that name and gives its first answer. */
export const getMedia = (id = '') =>
  new Promise<unknown>((resolve) => {
    const topic = `${SUBSCRIPTION_TYPE.DONE_PICKER_MEIDIA}${id}`;
    const take = (medias: unknown) => {
      SubscriptionManager.unsubscribe(topic, take);
      resolve(medias);
    };
    // Before the picker opens: it may answer at once.
    SubscriptionManager.subscribe(topic, take);
    SubscriptionManager.notify(SUBSCRIPTION_TYPE.SHOW_PICKER_MEDIA, id);
  });

export const hidePickerMedia = () => SubscriptionManager.notify(SUBSCRIPTION_TYPE.HIDE_PICKER_MEDIA, {});
