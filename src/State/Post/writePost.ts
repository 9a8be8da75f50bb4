import type { ApolloClient } from '@apollo/client';
import type { Action } from '@reduxjs/toolkit';
import { put, select } from 'redux-saga/effects';

import { LOCATION_ID_KEY_LIST } from '@/Config/places';
import { FILTER_ORDER, PAGE_LIMIT } from '@/Config/paging';
import { crashReporting } from '@/Device/crashReporting';
import { t } from '@/Locales';
import { DELETE_POST_MUTATION, GET_POSTS_QUERY, type ServerPost } from '@/Services/documents';
import { mutate, query } from '@/Services/graphql/requests';
import { getCurrentUserId } from '@/Utils/currentUser';
import { showSuccessMessage } from '@/Utils/flashMessage';

import { PostDraftActions, PostDraftSelectors } from '../PostDraft';
import { remove } from '../remove';
import { wait, type Steps } from '../routine';
import { TextDraftActions, TextDraftSelectors, type FormDraft } from '../TextDraft';
import { hasSameMedias, isSameText, makeWriter } from '../writeOnce';
import { PostActions as A, type CreatePost, type ShareMyMap, type SharePlan } from './actions';
import { renewProfile } from './renewProfile';

/** What the requests for new posts tell, each a part of it. */
type Told = Partial<CreatePost & SharePlan & ShareMyMap> & {
  /** The post that is shared. */
  postId?: number;
  mediaContentId?: number;
  mediaContentIds?: number[] | null;
};

const MEMBERS = ['postType', 'accessType', 'planId', 'point'] as const;
const PLACES = [...LOCATION_ID_KEY_LIST, 'storeId', 'transportId'] as const;

const isWritten = (post: ServerPost, { postId, content, tagPostRequest, mediaContentId, ...told }: Told) => {
  const medias = mediaContentId ? [mediaContentId] : told.mediaContentIds;
  return (
    isSameText(post.rawContent, content) &&
    MEMBERS.every((member) => !told[member] || told[member] === post[member]) &&
    PLACES.every((place) => !tagPostRequest?.[place] || tagPostRequest[place] === post[place]) &&
    (!medias || hasSameMedias(post.mediaContents, medias)) &&
    (!postId || postId === post.sourcePost?.id)
  );
};

/** What the device keeps of it until it is sent goes, unless that is something newer by now. */
function* dropKept(key: string, content: string | null | undefined): Steps<void> {
  const draft = yield select(PostDraftSelectors.selectDraft(key));
  if (draft && isSameText(draft.content, content)) yield put(PostDraftActions.dropDraft({ key, draft }));
  const forms: [string, FormDraft][] = yield select(TextDraftSelectors.selectForms(key));
  for (const [place, form] of forms)
    if (isSameText(form.content as string, content)) yield put(TextDraftActions.keepForm({ key: place }));
  const text = yield select(TextDraftSelectors.selectText(key));
  if (text && isSameText(text, content)) yield put(TextDraftActions.keepText({ key }));
}

type Options<Input> = {
  name: string;
  isShare: boolean;
  send: (client: ApolloClient, input: Input) => Steps<ServerPost>;
  success: (post: ServerPost, input: Input) => Action;
};

export const makePostWriter = <Input extends object>({ name, isShare, send, success }: Options<Input>) =>
  makeWriter<Input, ServerPost>({
    name,
    *read(client, _, limit) {
      const where = { creatorId: getCurrentUserId() };
      // Posts are long, and one is written at a time.
      const filter = { limit: Math.min(limit, PAGE_LIMIT.SINGLE), where, order: [FILTER_ORDER.NEWEST] };
      return (yield* wait(query(GET_POSTS_QUERY, { filter }, client))).getPosts.data ?? [];
    },
    isSame: isWritten,
    write: send,
    /** The server has it: nothing may look like a failure any more, or a retry would make another. */
    *show(post, input, subject) {
      try {
        yield put(success(post, input));
        yield* dropKept(subject, (input as Told).content);
        yield* renewProfile();
        showSuccessMessage({ message: t('create.post.success') });
      } catch (error) {
        crashReporting.recordError(error);
        yield put(A.createPostFailure({ isShare }));
      }
    },
    *remove(client, { id: postId, postType }) {
      yield* remove(mutate(DELETE_POST_MUTATION, { id: postId }, client));
      yield put(A.deletePostSuccess({ postId, postType }));
    },
  });
