import type { Ref } from 'react';

export type WebPageHandle = { reload(): void };

/** A page of the web inside the app, as large as its parent. */
export type WebPageProps = {
  ref?: Ref<WebPageHandle>;
  url: string;
  onLoadStart?(): void;
  /** Called after a success only. */
  onLoadEnd?(): void;
  onError?(): void;
};
