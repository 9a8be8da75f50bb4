import type { Action } from '@reduxjs/toolkit';
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';

import { lifecycle } from '@/Device/lifecycle';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { getPlaceKey } from '@/State/Location';
import { PostSelectors } from '@/State/Post';
import { PostDraftActions, PostDraftSelectors, type PostDraft } from '@/State/PostDraft';
import type { RootState } from '@/State/reducers';

import type { CreatePostParams } from './types';

const getKey = ({ postIdEdit, postType, location, dataPlan }: CreatePostParams) => {
  if (postIdEdit) return `post-${postIdEdit}`;
  const { keyId, id } = getPlaceKey(location);
  const subject = dataPlan?.id ?? (location && `${keyId}-${id ?? location.storeId ?? location.transportId}`);
  return [postType, subject].filter(Boolean).join('-');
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
  return found;
};

/**
 * Keeps what is written until it is sent: neither a cut line nor the system may lose it. Whoever leaves the
 * screen gives it up. What it returns sends a draft, and the same again as often as the user retries.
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
    const onRetry = () => void store.dispatch(create({ ...payload, callback, onRetry }));
    onRetry();
  };
};
