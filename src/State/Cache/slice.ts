import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { LinkPreview } from './preview';

/** Enough for the links of many conversations; the oldest make room for new ones. */
const MAX_PREVIEWS = 500;

type Entry = { loading: boolean; data?: LinkPreview };
const initialState = {
  jsonPreviewLink: {} as Record<string, Entry>,
  /** In points, as it last stood in a conversation: a panel can open at that height. */
  messageKeyboardHeight: undefined as number | undefined,
};
type Store = { cache: typeof initialState };

/**
 * Addresses that differ only in scheme, "www." and the letter case of the host are one page. The key always
 * holds a "/", so that no address can name a member that every record has.
 */
export const getCacheLinkKey = (address?: string | null) => {
  const [, host = '', rest = ''] =
    /^([^/?#]*)(.*)$/s.exec((address ?? '').replace(/^https?:\/\//i, '').replace(/^www\./i, '')) ?? [];
  return host.toLowerCase() + (rest || '/');
};

const slice = createSlice({
  name: 'Cache',
  initialState,
  reducers: {
    getPreviewLinkRequest({ jsonPreviewLink }, { payload }: PayloadAction<{ url: string }>) {
      const key = getCacheLinkKey(payload.url);
      jsonPreviewLink[key] = { ...jsonPreviewLink[key], loading: true };
    },
    getPreviewLinkSuccess(
      { jsonPreviewLink },
      { payload }: PayloadAction<{ url: string; data: LinkPreview }>,
    ) {
      jsonPreviewLink[getCacheLinkKey(payload.url)] = { data: payload.data, loading: false };
      const keys = Object.keys(jsonPreviewLink);
      for (const key of keys.slice(0, Math.max(0, keys.length - MAX_PREVIEWS))) delete jsonPreviewLink[key];
    },
    getPreviewLinkFailure({ jsonPreviewLink }, { payload }: PayloadAction<{ url: string }>) {
      const key = getCacheLinkKey(payload.url);
      jsonPreviewLink[key] = { ...jsonPreviewLink[key], loading: false };
    },
    updateMessageKeyboardHeight(state, { payload }: PayloadAction<{ keyboardHeight: number }>) {
      state.messageKeyboardHeight = payload.keyboardHeight;
    },
  },
});

export const { actions: CacheActions, reducer: CacheReducer } = slice;

const entry = (address: string, { cache }: Store): Entry | undefined =>
  cache.jsonPreviewLink[getCacheLinkKey(address)];

export const CacheSelectors = {
  selectPreviewLink: (address: string) => (store: Store) => entry(address, store)?.data,
  selectLoadingPreviewLink: (address: string) => (store: Store) => {
    const known = entry(address, store);
    return !!known?.loading && !known.data;
  },
  selectMessageKeyboardHeight: ({ cache }: Store) => cache.messageKeyboardHeight,
};
