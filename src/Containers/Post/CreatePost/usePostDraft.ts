import type { Action } from '@reduxjs/toolkit';
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';

import { SHOW_ON_MODE } from '@/Config/posts';
import { lifecycle } from '@/Device/lifecycle';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { t } from '@/Locales';
import { getPlaceKey } from '@/State/Location';
import { getPostSubject, PostSelectors } from '@/State/Post';
import { PostDraftActions, PostDraftSelectors, type PostDraft } from '@/State/PostDraft';
import type { RootState } from '@/State/reducers';
import { beginAttempt } from '@/Utils/retryOffers';

import { showWarningMessage } from '@/Utils/flashMessage';

import type { CreatePostParams } from './types';

const getKey = ({ postIdEdit, postType, showOnMode, location, dataPlan }: CreatePostParams) => {
  if (postIdEdit) return getPostSubject(postIdEdit);
  const { keyId, id } = getPlaceKey(location);
  const about = dataPlan?.id ?? (location && `${keyId}-${id ?? location.storeId ?? location.transportId}`);
  // A post for the profile has a draft of its own: there the user also chooses who may see it.
  const place = showOnMode === SHOW_ON_MODE.PROFILE && showOnMode;
  return [postType, about, place].filter(Boolean).join('-');
};

/** What an earlier screen of the same kind could not send, or had open when the system ended the app. */
export const useFoundDraft = (params: CreatePostParams) => {
  const store = useStore<RootState>();
  const [found] = useState(() => {
    const state = store.getState();
    // While a post is on its way, its draft is no other one's.
    if (!params.postIdEdit && PostSelectors.creatingPostLoading(state)) return undefined;
    return PostDraftSelectors.selectDraft(getKey(params))(state);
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
  const [key] = useState(() => getKey(params));
  const data = useDataToRef(present);
  const own = useRef(found);
  const isSent = useRef(false);

  const { keep } = useHandlers({
    keep(draft: PostDraft) {
      own.current = draft;
      store.dispatch(PostDraftActions.keepDraft({ key, draft }));
    },
  });

  const { postIdEdit } = params;
  useEffect(() => {
    // What has failed stands in the form again: "Post" is the retry.
    if (found || postIdEdit) beginAttempt(key);
  }, [found, postIdEdit, key]);

  useEffect(() => {
    const stop = lifecycle.onState((state) => {
      if (state === 'background' && data.current && !isSent.current) keep(data.current);
    });
    return () => {
      stop();
      if (own.current && !isSent.current)
        store.dispatch(PostDraftActions.dropDraft({ key, draft: own.current }));
    };
  }, [store, key, data, keep]);

  return <Payload extends object>(
    draft: PostDraft,
    create: (payload: Payload) => Action,
    payload: Payload,
  ) => {
    keep(draft);
    isSent.current = true;
    const callback = (error?: unknown) => {
      if (!error) store.dispatch(PostDraftActions.dropDraft({ key, draft }));
    };
    store.dispatch(create({ ...payload, subject: key, callback }));
  };
};
