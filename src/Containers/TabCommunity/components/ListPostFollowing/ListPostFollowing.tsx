import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { usePages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';

import type { Props } from '.';
import { FeedList } from '../FeedList';

export const ListPostFollowing = withMemo((props: Props) => {
  const { postList, totalNext, followCount, getPostList } = props;
  const pages = usePages({
    rows: postList,
    hasMore: totalNext > 0,
    ask: ({ offset, callback }) =>
      getPostList(
        offset > 0 ? { createdAtLt: postList.at(-1)?.createdAt, callback } : { firstPage: true, callback },
      ),
  });

  const isSeen = useIsFocused() && props.isFocused;
  const knownCount = useRef(followCount);
  useEffect(() => {
    // The app does not hear when somebody accepts a follow request: an empty feed may have posts by now.
    if (!isSeen || pages.isLoading || (postList.length > 0 && knownCount.current === followCount)) return;
    knownCount.current = followCount;
    pages.ON_REFRESH();
    // oxlint-disable-next-line react/exhaustive-deps -- only when the user comes to the feed
  }, [isSeen]);
  return <FeedList {...props} pages={pages} />;
});
