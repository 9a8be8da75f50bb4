/*
 * Shows the people behind one tab of the reactions sheet. The store keeps the lists by kind of
 * reaction, and this component reads the one for its tab, pages through it and hands the pages to
 * `PeopleList`. Since all sheets share these lists, `useSharedRows` is told whether they belong to
 * this subject.
 */
import type { ReactionTab } from '@/Components/ReactionTabs';
import type { EMOTICON_TYPE } from '@/Config/emoticons';
import { PAGE_LIMIT } from '@/Config/paging';
import { PeopleList } from '@/Containers/Post/PeopleList';
import { useAppSelector } from '@/HOOK/useAppStore';
import { usePages } from '@/HOOK/usePages';
import { useSharedRows } from '@/HOOK/useSharedRows';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { ObjectReactions, ReactionSocialActions, ReactionSocialSelectors } from '@/State/ReactionSocial';
import { connectV2, type BoundProps } from '@/Utils/connect';

import type { StatisticParams } from '..';

/**
 * Kept outside the component so that a missing list is the same array in each render.
 */
const noRows: readonly never[] = [];
const selectors = { ReactionList: ReactionSocialSelectors.selectListUserReactions() };
const actions = { getListUserReaction: ReactionSocialActions.getReactionsRequest };

type Props = { tab: ReactionTab; subject: Omit<StatisticParams, 'statisticReaction'> } & BoundProps<
  typeof selectors,
  typeof actions
>;

/** Those who have given one kind of reaction, or any. */
const View = withMemo(({ tab, subject, ReactionList, getListUserReaction }: Props) => {
  const { postId, commentId, childCommentId } = subject;
  // Undefined for the tab of all kinds: the rows then come from `ObjectReactions.ALL`, and the
  // request names no kind.
  const emoticonType = tab.emoticonId as EMOTICON_TYPE | undefined;
  const { rows, isNeeded } = useSharedRows(
    ReactionList[emoticonType ?? ObjectReactions.ALL] ?? noRows,
    useAppSelector(ReactionSocialSelectors.selectHoldsReactionsOf(subject)),
  );
  // The tab's count sets the end: with 30 reactions and 20 rows there is more, with 30 rows there
  // is not.
  const pages = usePages({
    rows,
    hasMore: rows.length < tab.emotionTotal,
    isNeeded,
    ask: ({ offset, callback }) =>
      getListUserReaction({
        filter: {
          where: { postId, commentId, childCommentId, emoticonType },
          limit: PAGE_LIMIT.SINGLE,
          offset,
        },
        callback,
      }),
  });
  return <PeopleList pages={pages} />;
});

export const ReactionStatisticList = connectV2(selectors, actions)(View);
