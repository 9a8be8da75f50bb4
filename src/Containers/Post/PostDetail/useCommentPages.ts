import { useRef } from 'react';

import { NOOP } from '@/Constants/press';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { usePages } from '@/HOOK/usePages';
import { getNewestTime, getOldestTime } from '@/State/CommentStore';
import { tellFailure } from '@/Utils/tellFailure';
import { toId } from '@/Utils/toId';

import type { Props } from '.';

type Options = Props & { postId?: number; onFirstPage: () => void };

/**
 * The comments of a post. They grow at both ends: newer ones come when the end of the list is reached, older ones
 * when the user asks for them.
 */
export const useCommentPages = (options: Options) => {
  const { postId = 0, commentList, commentCount } = options;
  const data = useDataToRef(options);
  const hasBegun = useRef(false);
  const older = useRef({ isLoading: false, next: NOOP });

  const { begin, loadNewer } = useHandlers({
    begin(callback: (error?: unknown) => void) {
      const { getPostById, getComment, onFirstPage, route } = data.current;
      const target = hasBegun.current ? undefined : toId(route.params?.targetCommentId);
      const targetReply = target && toId(route.params?.targetChildCommentId);
      older.current.next = NOOP;
      getPostById(postId);
      getComment({
        postId,
        refresh: true,
        ...(target && { idLte: target }),
        ...(targetReply && { childCommentIdLte: targetReply }),
        callback(error) {
          callback(error);
          if (error || hasBegun.current) return;
          hasBegun.current = true;
          onFirstPage();
        },
      });
    },
    loadNewer(callback: (error?: unknown) => void) {
      const load = () =>
        data.current.getComment({
          postId,
          createdAtGt: getNewestTime(data.current.commentList),
          isLoadPrev: true,
          callback,
        });
      // It would take over from the older page, which then never came.
      if (older.current.isLoading) older.current.next = load;
      else load();
    },
  });
  const commentHandlers = useHandlers({
    ON_LOAD_MORE() {
      const { getComment, getCommentLoading, commentList: held, commentCount: count } = data.current;
      if (getCommentLoading || !count.next) return;
      older.current.isLoading = true;
      getComment({
        postId,
        createdAtLt: getOldestTime(held),
        isLoadNext: true,
        callback(error) {
          const { next } = older.current;
          older.current = { isLoading: false, next: NOOP };
          if (error) tellFailure(error);
          next();
        },
      });
    },
  });

  const pages = usePages({
    rows: commentList,
    hasMore: !!commentCount.prev,
    isNeeded: postId > 0,
    ask: ({ offset, callback }) => (offset === 0 ? begin(callback) : loadNewer(callback)),
  });
  // Older comments belong into view at once, though the reader is never at the top of the list.
  return { pages: { ...pages, ON_PLACE: NOOP }, commentHandlers };
};
