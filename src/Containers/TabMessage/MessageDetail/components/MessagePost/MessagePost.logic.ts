import { isClosed } from '@/Components/PostCover/isClosed';
import { useFreshPost } from '@/Containers/TabMessage/components/useFreshPost';
import { push, ROUTE_NAME } from '@/Navigation/service';

import type { MessagePostViewProps } from '.';

export const useMessagePostLogic = (props: MessagePostViewProps) => {
  const { postId, post, isAnswered, hasFailed } = props;
  const askedFor = useFreshPost(postId);
  const isGone = isAnswered && !hasFailed && askedFor.has(postId);
  return {
    /** A post that shares another one is shown by that. */
    shownPost: post?.sourcePost ?? post,
    isHidden: post ? isClosed(post) : isGone,
    open: () => push(ROUTE_NAME.POST_DETAIL, { id: postId }),
  };
};
