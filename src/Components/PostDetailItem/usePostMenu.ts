import type { FOLLOW_STATUS } from '@/Config/follow';
import { useAppDispatch } from '@/HOOK/useAppStore';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { noteOpening, RequireLoginService } from '@/Navigation/service';
import { FollowActions } from '@/State/Follow';
import type { PostRecord } from '@/State/Post';
import { getCurrentUserId } from '@/Utils/currentUser';

type State = {
  isNeeded: boolean;
  /** The post whose menu is open, or waits for the follow status. Lists use their cards for other posts. */
  openFor?: number;
  askingFor?: number;
  followStatus?: FOLLOW_STATUS;
};

/** The menu of a post opens once it is known how the viewer stands to the writer. */
export const usePostMenu = (dataPost: PostRecord | null) => {
  const dispatch = useAppDispatch();
  const [state, setState] = useMergingState<State>({ isNeeded: false });
  const data = useDataToRef({ dataPost });

  const menuHandlers = useHandlers({
    ON_MORE: RequireLoginService.handle<void>(() => {
      const { dataPost: post } = data.current;
      if (!post) return;
      const { id, creator } = post;
      const userId = getCurrentUserId();
      const open = (followStatus?: FOLLOW_STATUS) =>
        setState({ isNeeded: true, openFor: id, askingFor: undefined, followStatus });
      if (!userId || !creator.id || creator.id === userId) return open();
      const isStillWanted = noteOpening();
      setState({ askingFor: id });
      dispatch(
        FollowActions.getFollow({
          where: { userId, followingId: creator.id },
          // Without an answer the rest of the menu can be used all the same.
          callback(_error, status) {
            const isSameCard = data.current.dataPost?.id === id && getCurrentUserId() === userId;
            if (isSameCard && isStillWanted()) open(status);
            else setState({ askingFor: undefined });
          },
        }),
      );
    }),
    ON_CLOSE_MORE: () => setState({ openFor: undefined }),
    ON_CHANGE_FOLLOW_STATUS: (followStatus?: FOLLOW_STATUS) => setState({ followStatus }),
  });

  const id = dataPost?.id;
  return {
    isMenuNeeded: state.isNeeded,
    showMore: !!id && state.openFor === id,
    isAskingFollow: !!id && state.askingFor === id,
    followStatus: state.followStatus,
    menuHandlers,
  };
};
