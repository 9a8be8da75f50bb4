import { showMessageInModal, type BannerOptions } from './flashMessage';

type Banner = {
  id: number;
  host: object;
  options: BannerOptions;
  /** When it goes by itself. */
  end: number;
  timer?: ReturnType<typeof setTimeout>;
};

/** Of all hosts together: however many dialogs are open, the user reads one banner at a time, the last. */
let banners: readonly Banner[] = [];
let lastId = 0;
const listeners = new Set<() => void>();

const replace = (next: readonly Banner[]) => {
  banners = next;
  for (const listener of listeners) listener();
};

export const listBanners = () => banners;
export const listenToBanners = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

const TEXTS = ['type', 'message', 'description', 'onRetry'] as const;

export const raiseBanner = (host: object, options: BannerOptions) => {
  const former = banners.find((banner) => TEXTS.every((text) => banner.options[text] === options[text]));
  clearTimeout(former?.timer);
  // The same text stays where it is, and only its time begins again.
  const id = former?.host === host ? former.id : ++lastId;
  const { autoHide, duration = 0 } = options;
  const timer = autoHide ? setTimeout(() => hideBanner(id), duration) : undefined;
  const end = Date.now() + duration;
  // The newest message counts. Only a longer one, or one that offers a retry, comes back once that is gone.
  const waiting = banners.filter(
    (banner) => banner !== former && (banner.options.onRetry || banner.end > end),
  );
  replace([...waiting, { id, host, options, timer, end }]);
};

export const hideBanner = (id: number) => replace(banners.filter((banner) => banner.id !== id));

export const hideBanners = (isMeant: (options: BannerOptions) => boolean) =>
  replace(banners.filter(({ options }) => !isMeant(options)));

/** A message raised together with the closing of its dialog would vanish unread: the next host shows the rest. */
export const passBannersOn = (host: object) => {
  const own = banners.filter((banner) => banner.host === host);
  if (!own.length) return;
  replace(banners.filter((banner) => banner.host !== host));
  for (const { options, timer, end } of own) {
    clearTimeout(timer);
    showMessageInModal({ ...options, duration: end - Date.now() });
  }
};
