import type { EMOTICON_TYPE } from '@/Config/emoticons';
import { ReactionSocialActions } from '@/State/ReactionSocial';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { ReactionStatistic } from './ReactionStatistic';

export type StatisticParams = {
  /** Only kinds that somebody gave, in the order of the tabs. */
  statisticReaction?: readonly { emoticonType: EMOTICON_TYPE; count?: number }[];
  /* One of these says what was reacted to. */
  postId?: number;
  commentId?: number;
  childCommentId?: number;
};

const actions = { clearDataReaction: ReactionSocialActions.clearDataReaction };

export type Props = { route: { params: StatisticParams } } & BoundProps<object, typeof actions>;
export default connectV2(undefined, actions)(ReactionStatistic);
