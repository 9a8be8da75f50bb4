/*
 * Defines three request groups: reading the user's feedback page by page, sending new feedback,
 * and sending feedback from a locked account. The success of a new feedback carries the created
 * record, which the reducer puts into the list; that of a locked account carries nothing.
 */
import { createAction } from '@reduxjs/toolkit';

import type { GET_PROFILE_FEEDBACK, ItemOf, ResultOf } from '@/Services/documents';
import type { MediaItem } from '@/Utils/mediaItem';

import type { Callback } from '../routine';

/**
 * Derived from the query's result, so a changed selection in the query changes this type too.
 */
export type FeedbackRecord = ItemOf<ResultOf<typeof GET_PROFILE_FEEDBACK>['getFeedbacks']['data']>;

/**
 * Medias are local files here; the routine uploads them and sends their ids instead.
 */
type NewFeedback = { content: string; medias?: MediaItem[]; postId?: number };

const on = <Payload = void>(name: string) => createAction<Payload>(`Feedback/${name}`);

export const FeedbackActions = {
  getFeedbackRequest: on<{ offset: number } & Callback>('getFeedbackRequest'),
  getFeedbackSuccess: on<{ offset: number; data: FeedbackRecord[]; count: number }>('getFeedbackSuccess'),
  getFeedbackFailure: on('getFeedbackFailure'),

  createFeedbackRequest: on<NewFeedback & Callback>('createFeedbackRequest'),
  createFeedbackSuccess: on<{ data: FeedbackRecord }>('createFeedbackSuccess'),
  createFeedbackFailure: on('createFeedbackFailure'),

  /** From somebody whose account is locked, who therefore cannot sign in. */
  createUnblockAccountFeedbackRequest: on<{ content: string; email: string } & Callback>(
    'createUnblockAccountFeedbackRequest',
  ),
  createUnblockAccountFeedbackSuccess: on('createUnblockAccountFeedbackSuccess'),
  createUnblockAccountFeedbackFailure: on('createUnblockAccountFeedbackFailure'),
};
