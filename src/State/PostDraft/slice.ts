import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit';

import { POST_DRAFT_PERSIST_KEY } from '@/Config/storageKeys';
import { ACCESS_TYPE } from '@/Config/posts';
import type { MediaItem } from '@/Utils/mediaItem';

import type { PlaceIds } from '../Location/kinds';
import { keepWritten } from '../boundedStorage';
import { persistSlice } from '../persistence';
import { PostActions } from '../Post/actions';
import { getPostSubject } from '../Post/attempts';

export type DraftUser = { id: number; name?: string | null; avatar?: string | null };
export type DraftLocation = PlaceIds & {
  id?: number;
  name?: string | null;
  locationType?: string | null;
  averagePoint?: number | null;
  totalReview?: number | null;
  storeId?: number | null;
  transportId?: number | null;
};
export type DraftBackground = Partial<
  Record<'url' | 'color' | 'colorMentionUser' | 'colorMentionLocation', string | null>
>;

/** Everything that the user has put into a post. */
export type PostDraft = {
  content: string;
  /** Who may see it. Missing in the change of a post that leaves it as it is. */
  accessType?: ACCESS_TYPE;
  medias: readonly MediaItem[];
  tagUser: readonly DraftUser[];
  location?: DraftLocation;
  background?: DraftBackground;
  /** The rating of a review. */
  point?: number;
  /** Files that the user had picked are gone. */
  hasLostMedias?: boolean;
  /** An open form has it, or it is on its way. No flag of this name is read back: after a restart the draft waits. */
  loading?: boolean;
};

/** `key` tells what is being written: a new post, the change of one, the review of a place. */
type Entry = { key: string; draft: PostDraft };

const initialState = { draftJson: {} as Record<string, PostDraft> };
type PostDraftState = typeof initialState;
type Store = { postDraft: PostDraftState };

const slice = createSlice({
  name: 'PostDraft',
  initialState,
  reducers: {
    keepDraft(state, { payload: { key, draft } }: PayloadAction<Entry>) {
      (state as PostDraftState).draftJson[key] = draft;
    },
    /** It is sent or given up. Leaves a newer one alone, as the next does. */
    dropDraft(state, { payload: { key, draft } }: PayloadAction<Entry>) {
      if (original(state)?.draftJson[key] === draft) delete state.draftJson[key];
    },
    /** It was on its way, and could not be sent. Another one may have been sent from its place meanwhile. */
    returnDraft(state, { payload: { key, draft } }: PayloadAction<Entry>) {
      const held = original(state)?.draftJson[key];
      if (!held || held === draft) (state as PostDraftState).draftJson[key] = { ...draft, loading: false };
    },
  },
  extraReducers: (builder) =>
    // Who may see a post is also chosen without its form: the last choice counts, also where it could not be sent.
    // Only "Public" stays out: given up after a failure, it would still make the post public with its next change.
    builder.addCase(PostActions.updatePostRequest, (state, { payload: { id, input } }) => {
      const draft = state.draftJson[getPostSubject(id)];
      if (!draft || draft.loading || !input.accessType) return;
      draft.accessType = input.accessType === ACCESS_TYPE.PUBLIC ? undefined : input.accessType;
    }),
});

export const PostDraftActions = slice.actions;
export const PostDraftReducer = persistSlice(POST_DRAFT_PERSIST_KEY, ['draftJson'], slice.reducer, {
  draftJson: keepWritten(),
});
export const PostDraftSelectors = {
  selectDraft:
    (key: string) =>
    ({ postDraft }: Store): PostDraft | undefined =>
      postDraft.draftJson[key],
  /** Leaves out what is on its way: shown in another form, it would be sent twice. */
  selectWaitingDraft:
    (key: string) =>
    ({ postDraft }: Store): PostDraft | undefined => {
      const draft = postDraft.draftJson[key];
      return draft?.loading ? undefined : draft;
    },
};
