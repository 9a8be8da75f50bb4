import { useEffect } from 'react';

import type { ACCESS_TYPE } from '@/Config/posts';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { goBack, noteScreen } from '@/Navigation/service';
import { getPostSubject } from '@/State/Post';
import { endAttempts } from '@/Utils/retryOffers';

import type { Props } from '.';

export const useChangeAccessTypeLogic = (props: Props) => {
  const [state, setState] = useMergingState({
    loading: false,
    accessType: props.postDetail?.accessType,
  });
  const subject = getPostSubject(props.route.params.targetId);
  const canSubmit = !!props.postDetail && !!state.accessType && !state.loading;
  const data = useDataToRef({ ...props, ...state, subject });

  const handlers = useHandlers({
    ON_CHANGE_ACCESS_TYPE: (accessType: ACCESS_TYPE) => () => {
      endAttempts(data.current.subject);
      setState({ accessType });
    },

    ON_SUBMIT() {
      const { route, postDetail, accessType, loading, updatePost } = data.current;
      if (!postDetail || !accessType || loading) return;
      const { content, backgroundPost, mediaContents } = postDetail;
      const isStillHere = noteScreen();
      setState({ loading: true });
      updatePost({
        id: route.params.targetId,
        input: { accessType, content, backgroundPost },
        medias: mediaContents,
        callback: (error) => {
          setState({ loading: false });
          // Who has chosen anew meanwhile is not done yet.
          if (!error && isStillHere() && data.current.accessType === accessType) goBack();
        },
      });
    },
  });

  // "Done" is the retry here: the offer of a failed attempt would send the former choice.
  useEffect(() => endAttempts(subject), [subject]);

  return { state, canSubmit, handlers };
};
