import { useEffect } from 'react';

import { SheetScreen } from '@/Components/SheetScreen';
import { PAGE_LIMIT } from '@/Config/paging';
import { PeopleList } from '@/Containers/Post/PeopleList';
import { usePages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

import type { Props } from '.';

/** Who has shared a post. */
export const ShareStatistic = withMemo((props: Props) => {
  const { listShares, totalList, getUserShare, clearDataSharesStatistic } = props;
  const { postId } = props.route.params;
  const pages = usePages({
    rows: listShares,
    hasMore: listShares.length < totalList,
    ask: ({ offset, callback }) =>
      getUserShare({ postId, filter: { limit: PAGE_LIMIT.SINGLE, offset }, callback }),
  });
  useEffect(() => () => clearDataSharesStatistic(), [clearDataSharesStatistic]);

  return (
    <SheetScreen title={t('common.who.shared')} isTall canRise>
      <PeopleList pages={pages} />
    </SheetScreen>
  );
});
