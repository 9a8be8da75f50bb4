import type { Action } from '@reduxjs/toolkit';
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';

import { lifecycle } from '@/Device/lifecycle';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { t } from '@/Locales';
import { withdrawOffer } from '@/State/Attempt';
import {
  getDraftKey,
  PostDraftActions,
  PostDraftSelectors,
  sendDraft,
  type PostDraft,
} from '@/State/PostDraft';
import type { RootState } from '@/State/reducers';
import { showWarningMessage } from '@/Utils/flashMessage';

import type { CreatePostParams } from './types';

/** What an earlier screen of the same kind could not send, or had open when the system ended the app. */
export const useFoundDraft = (params: CreatePostParams) => {
  const store = useStore<RootState>();
  const [found] = useState(() => {
    const { selectDraft, selectWaitingDraft } = PostDraftSelectors;
    // A post still shows what it was before the change that is on its way.
    return (params.postIdEdit ? selectDraft : selectWaitingDraft)(getDraftKey(params))(store.getState());
  });
  useEffect(() => {
    if (found?.hasLostMedias) showWarningMessage({ message: t('post.draft.media.gone') });
  }, [found]);
  return found;
};

/**
 * Keeps what is written until it is sent: neither a cut line nor the system may lose it. Whoever leaves the
 * screen gives it up. What it returns sends a draft.
 */
export const usePostDraft = (params: CreatePostParams, found: PostDraft | undefined, present?: PostDraft) => {
  const store = useStore<RootState>();
  const [key] = useState(() => getDraftKey(params));
  const data = useDataToRef(present);
  const own = useRef(found);
  const isSent = useRef(false);

  const { keep } = useHandlers({
    keep(written: PostDraft) {
      const draft = { ...written, loading: true };
      own.current = draft;
      store.dispatch(PostDraftActions.keepDraft({ key, draft }));
    },
  });

  const { postIdEdit } = params;
  useEffect(() => {
    // What has failed stands in the form again: "Post" is the retry.
    if (found && !postIdEdit) keep(found);
    if (found || postIdEdit) withdrawOffer(key);
  }, [found, postIdEdit, key, keep]);

  useEffect(() => {
    const stop = lifecycle.onState((state) => {
      if (state === 'background' && data.current && !isSent.current) keep(data.current);
    });
    return () => {
      stop();
      if (isSent.current) return;
      if (own.current) store.dispatch(PostDraftActions.dropDraft({ key, draft: own.current }));
      if (found) withdrawOffer(key);
    };
  }, [store, key, data, keep, found]);

  return <Payload extends object>(
    draft: PostDraft,
    create: (payload: Payload) => Action,
    payload: Payload,
  ) => {
    isSent.current = true;
    sendDraft(store.dispatch, { key, draft }, create, payload);
  };
};
