import { PostSelectors } from '@/State/Post';
import { connectV2, type BoundProps } from '@/Utils/connect';

import type { MessagePostProps } from '@/Containers/TabMessage/MessageDetail/types';
import { MessagePost as MessagePostView } from './MessagePost';

type Store = Parameters<typeof PostSelectors.selectLoadingPost>[0];

const mapStateToProps = (store: Store, { postId }: MessagePostProps) => {
  const post = PostSelectors.selectPostById(postId)(store);
  return {
    post,
    isAnswered: !post && !PostSelectors.selectLoadingPost(store),
    hasFailed: PostSelectors.selectHasPostFailed(postId)(store),
  };
};

export type MessagePostViewProps = MessagePostProps & BoundProps<typeof mapStateToProps>;
export const MessagePost = connectV2(mapStateToProps)(MessagePostView);
