import type { ReactionTab } from '@/Components/ReactionTabs';
import type { EMOTICON_TYPE } from '@/Config/emoticons';
import { PAGE_LIMIT } from '@/Config/paging';
import { PeopleList } from '@/Containers/Post/PeopleList';
import { usePages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { ObjectReactions, ReactionSocialActions, ReactionSocialSelectors } from '@/State/ReactionSocial';
import { connectV2, type BoundProps } from '@/Utils/connect';

import type { StatisticParams } from '..';

const selectors = { ReactionList: ReactionSocialSelectors.selectListUserReactions() };
const actions = { getListUserReaction: ReactionSocialActions.getReactionsRequest };

type Props = { tab: ReactionTab; subject: Omit<StatisticParams, 'statisticReaction'> } & BoundProps<
  typeof selectors,
  typeof actions
>;

/** Those who have given one kind of reaction, or any. */
const View = withMemo(({ tab, subject, ReactionList, getListUserReaction }: Props) => {
  const { postId, commentId, childCommentId } = subject;
  const emoticonType = tab.emoticonId as EMOTICON_TYPE | undefined;
  const rows = ReactionList[emoticonType ?? ObjectReactions.ALL];
  const pages = usePages({
    rows,
    hasMore: (rows?.length ?? 0) < tab.emotionTotal,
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
