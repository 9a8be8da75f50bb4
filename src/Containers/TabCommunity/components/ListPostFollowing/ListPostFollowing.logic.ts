import { useDataToRef } from '@/HOOK/useDataToRef';

import type { Props } from '.';
import { useFeedPages } from '../FeedList';

export const useListCommunityLogic = (props: Props) => {
  const data = useDataToRef(props);
  return useFeedPages({
    ...props,
    viewerId: props.currentUserId,
    getNextRequest() {
      const { totalNext, postList } = data.current;
      return totalNext > 0 ? { createdAtLt: postList.at(-1)?.createdAt } : undefined;
    },
  });
};
