/*
 * Lists the people who shared the post named by the route, page by page in a sheet. The rows live
 * in the store and may belong to another post, so they are matched by post id before the paging
 * builds on them.
 */
import { SheetScreen } from '@/Components/SheetScreen';
import { PAGE_LIMIT } from '@/Config/paging';
import { PeopleList } from '@/Containers/Post/PeopleList';
import { usePages } from '@/HOOK/usePages';
import { useSharedRows } from '@/HOOK/useSharedRows';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

import type { Props } from '.';

/** Who has shared a post. */
export const ShareStatistic = withMemo((props: Props) => {
  const { sharedPostId, listShares, totalList, getUserShare, clearDataSharesStatistic } = props;
  const { postId } = props.route.params;
  // With 7 in the store and 9 in the route this is false: the stored shares are those of another
  // post.
  const isOwn = sharedPostId === postId;
  const { rows, isNeeded } = useSharedRows(listShares, isOwn, clearDataSharesStatistic);
  const pages = usePages({
    rows,
    hasMore: rows.length < totalList,
    isNeeded,
    ask: ({ offset, callback }) =>
      getUserShare({ postId, filter: { limit: PAGE_LIMIT.SINGLE, offset }, callback }),
  });

  return (
    <SheetScreen title={t('common.who.shared')} isTall canRise>
      <PeopleList pages={pages} />
    </SheetScreen>
  );
});
