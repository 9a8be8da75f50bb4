import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';

import { ACCESS_TYPE } from '@/Config/posts';
import { useAppSelector } from '@/HOOK/useAppStore';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { getShareSubject, PostActions } from '@/State/Post';
import { PostDraftActions, PostDraftSelectors, sendDraft, type PostDraft } from '@/State/PostDraft';
import { endAttempts } from '@/Utils/retryOffers';

const nothing: PostDraft = { content: '', accessType: ACCESS_TYPE.PUBLIC, medias: [], tagUser: [] };

/** What is written about a post that is to be shared: it stays, for that post, until it has been sent. */
export const useShareDraft = (postId: number, isVisible: boolean) => {
  const store = useStore();
  const [key] = useState(() => getShareSubject(postId));
  const kept = useAppSelector(PostDraftSelectors.selectWaitingDraft(key));
  const draft = kept ?? nothing;
  const data = useDataToRef({ draft });
  const isKept = !!kept;

  useEffect(() => {
    // What has failed stands in the sheet again: "Share" is the retry. One that slides out offers nothing.
    if (isKept && isVisible) endAttempts(key);
  }, [isKept, isVisible, key]);

  const handlers = useHandlers({
    write(patch: Partial<PostDraft>) {
      store.dispatch(PostDraftActions.keepDraft({ key, draft: { ...data.current.draft, ...patch } }));
    },
    /** The sheet is free for something else to say. */
    send: (payload: Parameters<typeof PostActions.createSharePostRequest>[0]) =>
      sendDraft(
        store.dispatch,
        { key, draft: data.current.draft },
        PostActions.createSharePostRequest,
        payload,
      ),
  });
  return { draft, ...handlers };
};
