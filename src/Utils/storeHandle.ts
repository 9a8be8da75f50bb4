import type { Action } from 'redux';

/** What helpers need of a user record; the profile domain keeps more in it. */
export type StoredUser = { id: number; name?: string; avatar?: string };

/** A unit of measure with its name in each language. */
type Measurement = { id: number; vi?: string; en?: string };

/**
 * The members of the store that helpers outside components read. The store itself stands further down
 * in the order of folders and hands itself over once, at start.
 */
export type StoreView = {
  profile: {
    token: string;
    refreshToken: string;
    currentUserId: number | null;
    objectUsers: Record<string, StoredUser>;
  };
  post: { createPostLoading: boolean };
  cache: { messageKeyboardHeight?: number };
  notification: { countNew: number };
  generalInformation: {
    currencyList: { id: number; code: string; symbol: string }[];
    currencyCodeSetting: string;
    /** Keyed by the two currency codes joined, such as "USDVND". */
    exchangeRateJson: Record<string, number>;
    measurementList: Measurement[];
  };
};

type StoreHandle = { getState: () => unknown; dispatch: (action: Action) => unknown };

let handle: StoreHandle | undefined;

export const setStoreHandle = (store: StoreHandle) => {
  handle = store;
};

/** The present state; nothing while no store has been built. */
export const getState = () => handle?.getState() as StoreView | undefined;

/** The store's dispatch for code that is not a component. */
export const GlobalDispatch = (action: Action) => handle?.dispatch(action);
