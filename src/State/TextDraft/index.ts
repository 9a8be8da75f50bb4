import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { TEXT_DRAFT_PERSIST_KEY } from '@/Config/storageKeys';

import { keepRecent } from '../boundedStorage';
import { persistSlice } from '../persistence';

const initialState = { textJson: {} as Record<string, string> };
type Store = { textDraft: typeof initialState };

const slice = createSlice({
  name: 'TextDraft',
  initialState,
  reducers: {
    /** `key` tells what the text speaks of; without a text it is sent or given up. */
    keepText({ textJson }, { payload: { key, text } }: PayloadAction<{ key: string; text?: string }>) {
      if (text === undefined) delete textJson[key];
      else textJson[key] = text;
    },
  },
});

/** What was typed into dialogs and short forms, and not sent yet. */
export const TextDraftActions = slice.actions;
export const TextDraftReducer = persistSlice(TEXT_DRAFT_PERSIST_KEY, ['textJson'], slice.reducer, {
  textJson: keepRecent(20),
});
export const TextDraftSelectors = {
  selectText:
    (key: string) =>
    ({ textDraft }: Store): string | undefined =>
      textDraft.textJson[key],
};
