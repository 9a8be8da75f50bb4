import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';

import { ACCESS_TYPE } from '@/Config/posts';
import { useAppSelector } from '@/HOOK/useAppStore';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { getShareSubject } from '@/State/Post';
import { PostDraftActions, PostDraftSelectors, type PostDraft } from '@/State/PostDraft';
import type { RootState } from '@/State/reducers';
import { getCurrentUserId } from '@/Utils/currentUser';
import { beginAttempt } from '@/Utils/retryOffers';

const nothing: PostDraft = { content: '', accessType: ACCESS_TYPE.PUBLIC, medias: [], tagUser: [] };

/** What is written about a post that is to be shared: it stays, for that post, until it has been sent. */
export const useShareDraft = (postId: number) => {
  const store = useStore<RootState>();
  const [key] = useState(() => getShareSubject(postId));
  const kept = useAppSelector(PostDraftSelectors.selectDraft(key));
  const draft = kept ?? nothing;
  const data = useDataToRef({ draft });
  const isKept = !!kept;

  useEffect(() => {
    // What has failed stands in the sheet again: "Share" is the retry.
    if (isKept) beginAttempt(key);
  }, [isKept, key]);

  const handlers = useHandlers({
    write: (patch: Partial<PostDraft>) =>
      void store.dispatch(PostDraftActions.keepDraft({ key, draft: { ...data.current.draft, ...patch } })),
    /** The sheet is free for something else to say. What it returns takes the end of the request. */
    send() {
      const { draft: sent } = data.current;
      const writer = getCurrentUserId();
      store.dispatch(PostDraftActions.dropDraft({ key, draft: sent }));
      return (error?: unknown) => {
        if (!error) store.dispatch(PostDraftActions.dropDraft({ key, draft: sent }));
        // The next user of the phone finds nothing.
        else if (writer === getCurrentUserId() && !PostDraftSelectors.selectDraft(key)(store.getState()))
          store.dispatch(PostDraftActions.keepDraft({ key, draft: sent }));
      };
    },
  });
  return { draft, ...handlers };
};
