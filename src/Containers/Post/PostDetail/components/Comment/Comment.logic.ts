/*
 * Fetches further replies to one comment, in either direction. Both handlers read the current
 * props through a ref and ask for what lies beyond the replies already held: older than the
 * oldest, or newer than the newest.
 */
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { getNewestTime, getOldestTime } from '@/State/CommentStore';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';

const tell = (error?: unknown) => {
  if (error) tellFailure(error);
};

export const useCommentLogic = (props: Props) => {
  const data = useDataToRef(props);
  return useHandlers({
    ON_VIEW_MORE_REPLY_COMMENT() {
      const { item, childCommentList, childCommentCount, ...now } = data.current;
      // Either load blocks both directions, so the time limits are not taken from a list that is
      // about to grow.
      if (now.childCommentLoading || now.getChildCommentPreviousLoading || !childCommentCount.next) return;
      now.getChildComment({
        commentId: item.id,
        createdAtLt: getOldestTime(childCommentList),
        isLoadNext: true,
        callback: tell,
      });
    },
    ON_LOAD_PREVIOUS() {
      const { item, childCommentList, childCommentCount, ...now } = data.current;
      if (now.childCommentLoading || now.getChildCommentPreviousLoading || !childCommentCount.prev) return;
      now.getChildComment({
        commentId: item.id,
        createdAtGt: getNewestTime(childCommentList),
        isLoadPrev: true,
        callback: tell,
      });
    },
  });
};
