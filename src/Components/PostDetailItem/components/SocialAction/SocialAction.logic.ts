/*
 * Provides the handlers of the action row and the state of its share dialog. Sharing and saving
 * pass through RequireLoginService, while commenting navigates directly.
 */
import { useCreateBookmark } from '@/HOOK/useCreateBookmark';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { push, RequireLoginService, ROUTE_NAME } from '@/Navigation/service';

import type { SocialActionProps } from './types';

export const useSocialActionLogic = (props: SocialActionProps) => {
  // isModalNeeded is set by the first share and not reset here, so the dialog stays mounted while
  // visibleModalSharePost opens and closes it.
  const [state, setState] = useMergingState({
    visibleModalSharePost: false,
    isModalNeeded: false,
  });
  const { createBookmarkHandlers } = useCreateBookmark();
  const data = useDataToRef({ ...props, createBookmarkHandlers });

  const handlers = useHandlers({
    ON_COMMENT: () =>
      push(ROUTE_NAME.POST_DETAIL, { id: data.current.dataPost.id, autoFocusCommentInput: true }),
    ON_SHARE: RequireLoginService.handle<void>(() =>
      setState({ isModalNeeded: true, visibleModalSharePost: true }),
    ),
    ON_CLOSE_SHARE: () => setState({ visibleModalSharePost: false }),
    ON_BOOKMARK: RequireLoginService.handle<void>(() => {
      data.current.createBookmarkHandlers.ON_SAVE_POST_TO_BOOKMARK({ postId: data.current.dataPost.id });
    }),
    /** What is shared. */
    ON_DATA_POST() {
      // Renames id to postId and createdAt to date. Only the first photo or video goes along; for
      // an empty list media is undefined.
      const { id: postId, createdAt: date, mediaContents, ...post } = data.current.dataPost;
      const { content, creator, postType, sourcePost } = post;
      return { date, postId, media: mediaContents[0], content, creator, postType, sourcePost };
    },
  });

  return { state, handlers };
};
