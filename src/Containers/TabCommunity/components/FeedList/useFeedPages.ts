import { useEffect, useRef } from 'react';

import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { t } from '@/Locales';
import type { FeedEntry } from '@/State/Community';
import { showErrorCreatePost } from '@/Utils/flashMessage';

type Callback = { callback: (error?: unknown) => void };

export type FeedPagesProps<Next extends object> = {
  postList: FeedEntry[];
  loadingPost: boolean;
  getPostList: (request: Callback & (Next | { isRefresh: true; firstPage: true })) => void;
  /** What asks for the posts after those shown; nothing when there are none. */
  getNextRequest: () => Next | undefined;
  /** Whoever looks at the feed: another user sees marks of their own on the same posts. */
  viewerId: number | null | undefined;
};

/** Loads a feed page by page, and knows what went wrong. */
export const useFeedPages = <Next extends object>(props: FeedPagesProps<Next>) => {
  const [state, setState] = useMergingState({ isRefreshing: true, isPulled: false, hasFailed: false });
  const data = useDataToRef({ ...props, ...state });
  /** The last post when a page was asked for: is it still the last one afterwards, the feed has ended. */
  const askedAfter = useRef<number>(undefined);

  const handlers = useHandlers({
    ON_REFRESH_LIST() {
      askedAfter.current = undefined;
      setState({ isRefreshing: true, hasFailed: false });
      const callback = (error?: unknown) => {
        const isShownInList = data.current.postList.length === 0;
        setState({ isRefreshing: false, isPulled: false, hasFailed: !!error && isShownInList });
        if (error && !isShownInList)
          showErrorCreatePost({ message: t('policy.error'), onRetry: handlers.ON_PULL });
      };
      data.current.getPostList({ isRefresh: true, firstPage: true, callback });
    },
    ON_PULL() {
      const { isRefreshing } = data.current;
      setState({ isPulled: true });
      if (!isRefreshing) handlers.ON_REFRESH_LIST();
    },
    ON_LOAD_MORE() {
      const { loadingPost, isRefreshing, postList, getNextRequest, getPostList } = data.current;
      const last = postList.at(-1);
      if (loadingPost || isRefreshing || !last || askedAfter.current === last.id) return;
      const request = getNextRequest();
      if (!request) return;
      askedAfter.current = last.id;
      setState({ hasFailed: false });
      const callback = (error?: unknown) => {
        if (!error) return;
        askedAfter.current = undefined;
        setState({ hasFailed: true });
      };
      getPostList({ ...request, callback });
    },
  });

  const { viewerId } = props;
  useEffect(() => {
    handlers.ON_REFRESH_LIST();
  }, [handlers, viewerId]);

  return { state, handlers };
};
