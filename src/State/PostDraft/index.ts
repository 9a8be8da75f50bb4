export { PostDraftActions, PostDraftReducer, PostDraftSelectors } from './slice';
export type { DraftBackground, DraftLocation, DraftUser, PostDraft } from './slice';
