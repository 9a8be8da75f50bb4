type StoreVersion = { isNeeded: boolean; storeUrl: string };

export type RemoteConfig = {
  /** Fetches the values; without an answer the last ones stay. */
  refresh(): Promise<void>;
  /** "" for a value that is not there. */
  text(key: string): string;
  /** Whether the store has a newer version of the app than this one. */
  storeVersion(): Promise<StoreVersion>;
};
