import type { ACCESS_TYPE } from '@/Config/posts';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { goBack, noteScreen } from '@/Navigation/service';

import type { Props } from '.';

export const useChangeAccessTypeLogic = (props: Props) => {
  const [state, setState] = useMergingState({
    loading: false,
    accessType: props.postDetail?.accessType,
  });
  const canSubmit = !!props.postDetail && !!state.accessType && !state.loading;
  const data = useDataToRef({ ...props, ...state });

  const handlers = useHandlers({
    ON_CHANGE_ACCESS_TYPE: (accessType: ACCESS_TYPE) => () => setState({ accessType }),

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
          if (!error && isStillHere()) goBack();
        },
      });
    },
  });

  return { state, canSubmit, handlers };
};
