/*
 * Supplies a public feed with its pages and with the action that begins a post of its kind. Paging
 * turns an offset into a request for posts, while the feed type picks one of three handlers for
 * the header.
 */
import { TAB_COMMUNITY } from '@/Config/community';
import { POST_TYPE, SHOW_ON_MODE } from '@/Config/posts';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { usePages } from '@/HOOK/usePages';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { CheckOnlyCreateOnePostAtOneTime } from '@/State/Post';

import type { Props } from '.';

export const useListCommunityLogic = (props: Props) => {
  const data = useDataToRef(props);
  const { postList, getPostList } = props;
  const pages = usePages({
    rows: postList,
    // Later pages are asked for by exclusion, not by position: with posts 9, 7 and 4 shown, the
    // request carries ignorePostIds [9, 7, 4]. At offset 0 nothing is excluded and firstPage is
    // set.
    ask: ({ offset, callback }) =>
      getPostList(
        offset > 0
          ? { ignorePostIds: postList.map(({ id }) => id), callback }
          : { firstPage: true, callback },
      ),
  });

  const handlers = useHandlers({
    ON_CREATE_POST: CheckOnlyCreateOnePostAtOneTime(() =>
      push(ROUTE_NAME.CREATE_POST, {
        postType: POST_TYPE.EXPERIENCE,
        showOnMode: SHOW_ON_MODE.COMMUNITY,
      }),
    ),
    ON_CHOOSE_LOCATION: CheckOnlyCreateOnePostAtOneTime(() => push(ROUTE_NAME.CHOOSE_LOCATION)),
    // The user id is read at the press, and null becomes undefined for the route param.
    ON_SHARE_PLAN: () =>
      push(ROUTE_NAME.LIST_PLAN, {
        userId: data.current.currentUserId ?? undefined,
        isAllowCreateSharePlan: true,
      }),
  });

  const onPress = {
    [TAB_COMMUNITY.EXPERIENCE_SHARING]: handlers.ON_CREATE_POST,
    [TAB_COMMUNITY.LOCATION_RATING]: handlers.ON_CHOOSE_LOCATION,
    [TAB_COMMUNITY.PLAN_SHARING]: handlers.ON_SHARE_PLAN,
  }[props.type];

  return { pages, onPress };
};
