/*
 * Shows the people tagged in one post in a tall sheet, page by page. The post comes from the
 * route, the rows from the store, and usePages joins the two by asking for further rows.
 */
import { SheetScreen } from '@/Components/SheetScreen';
import { PAGE_LIMIT } from '@/Config/paging';
import { PeopleList } from '@/Containers/Post/PeopleList';
import { usePages } from '@/HOOK/usePages';
import { useSharedRows } from '@/HOOK/useSharedRows';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

import type { Props } from '.';

/** The people whom the writer of a post has tagged. */
export const TagUserStatistic = withMemo((props: Props) => {
  const { taggedPostId, listTaggedUser, totalList, getTaggedUserPostRequest } = props;
  const { postId } = props.route.params;
  // The store names the post its tagged users belong to; only when that is this post do the rows
  // count as this sheet's own.
  const { rows, isNeeded } = useSharedRows(listTaggedUser, taggedPostId === postId);
  // With 20 rows of 45 there is more to ask for; with 45 of 45 there is not.
  const pages = usePages({
    rows,
    hasMore: rows.length < totalList,
    isNeeded,
    ask: ({ offset, callback }) =>
      getTaggedUserPostRequest({ postId, input: { limit: PAGE_LIMIT.NORMAL, offset }, callback }),
  });

  return (
    <SheetScreen title={t('common.who.tagged')} isTall canRise dimming={0.4}>
      <PeopleList pages={pages} />
    </SheetScreen>
  );
});
