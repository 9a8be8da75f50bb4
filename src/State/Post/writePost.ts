import type { ApolloClient } from '@apollo/client';
import type { Action } from '@reduxjs/toolkit';
import { put } from 'redux-saga/effects';

import { LOCATION_ID_KEY_LIST } from '@/Config/places';
import { FILTER_ORDER, PAGE_LIMIT } from '@/Config/paging';
import { crashReporting } from '@/Device/crashReporting';
import { t } from '@/Locales';
import { GET_POSTS_QUERY, type ServerPost } from '@/Services/documents';
import { query } from '@/Services/graphql/requests';
import { getCurrentUserId } from '@/Utils/currentUser';
import { showSuccessMessage } from '@/Utils/flashMessage';

import { wait, type Steps } from '../routine';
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
    *show(post, input, isLate) {
      try {
        yield put(success(post, input));
        yield* renewProfile();
        if (!isLate) showSuccessMessage({ message: t('create.post.success') });
      } catch (error) {
        crashReporting.recordError(error);
        yield put(A.createPostFailure({ isShare }));
      }
    },
  });
