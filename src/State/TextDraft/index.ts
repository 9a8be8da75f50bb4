import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { TEXT_DRAFT_PERSIST_KEY } from '@/Config/storageKeys';
import type { MediaItem } from '@/Utils/mediaItem';

import { keepRecent, keepWritten } from '../boundedStorage';
import { persistSlice } from '../persistence';

/** The fields that the user has changed. */
export type FormDraft = Record<string, unknown> & {
  medias?: readonly MediaItem[];
  hasLostMedias?: boolean;
  /** What these fields had been before. */
  startedFrom?: Record<string, unknown>;
  /** An open form has it, or it is on its way. No flag of this name is read back after a restart. */
  loading?: boolean;
};

const initialState = {
  textJson: {} as Record<string, string>,
  formJson: {} as Record<string, FormDraft>,
};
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
    keepForm(state, { payload: { key, draft } }: PayloadAction<{ key: string; draft?: FormDraft }>) {
      const { formJson } = state as typeof initialState;
      if (draft) formJson[key] = draft;
      else delete formJson[key];
    },
  },
});

/** What was typed into dialogs and forms, and not sent yet. */
export const TextDraftActions = slice.actions;
export const TextDraftReducer = persistSlice(
  TEXT_DRAFT_PERSIST_KEY,
  ['textJson', 'formJson'],
  slice.reducer,
  {
    textJson: keepRecent(20),
    formJson: keepWritten(),
  },
);
export const TextDraftSelectors = {
  selectText:
    (key: string) =>
    ({ textDraft }: Store): string | undefined =>
      textDraft.textJson[key],
  selectForm:
    (key: string) =>
    ({ textDraft }: Store): FormDraft | undefined =>
      textDraft.formJson[key],
  /** Several forms with one key may be open, or on their way: the others stand under the key and a "+" for each. */
  selectForms:
    (key: string) =>
    ({ textDraft }: Store) =>
      Object.entries(textDraft.formJson).filter(([place]) => place.replace(/\++$/, '') === key),
};
