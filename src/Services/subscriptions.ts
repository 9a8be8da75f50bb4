import { lookup } from '@/Config/lookup';

type Subscriber = (data: unknown) => void;

/** Topics of the media picker. */
export const SUBSCRIPTION_TYPE = {
  SHOW_PICKER_MEDIA: 1,
  HIDE_PICKER_MEDIA: 2,
  DONE_PICKER_MEIDIA: 3,
} as const;

class SubscriptionService {
  /** Keys are compared as text: 3 and "3" are one topic. */
  subscription = lookup<Subscriber[]>({});

  subscribe(key: string | number, callback: Subscriber) {
    const subscribers = this.subscription[key] ?? [];
    if (!subscribers.includes(callback)) this.subscription[key] = [...subscribers, callback];
  }

  unsubscribe(key: string | number, callback: Subscriber) {
    this.subscription[key] = this.subscription[key]?.filter((subscriber) => subscriber !== callback);
  }

  notify(key: string | number, data?: unknown) {
    this.subscription[key]?.forEach((subscriber) => subscriber(data));
  }
}

export const SubscriptionManager = new SubscriptionService();
