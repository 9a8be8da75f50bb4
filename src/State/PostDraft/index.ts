export { getDraftKey } from './getDraftKey';
export { sendDraft } from './sendDraft';
export { PostDraftActions, PostDraftReducer, PostDraftSelectors } from './slice';
export type { DraftBackground, DraftLocation, DraftUser, PostDraft } from './slice';
