import { ReactionSocialActions, ReactionSocialSelectors } from '@/State/ReactionSocial';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { ShareStatistic } from './ShareStatistic';

const selectors = {
  listShares: ReactionSocialSelectors.selectListUserShares,
  totalList: ReactionSocialSelectors.selectCountListUserShares,
};
const actions = {
  getUserShare: ReactionSocialActions.getSharesRequest,
  clearDataSharesStatistic: ReactionSocialActions.clearDataSharesStatistic,
};

export type Props = { route: { params: { postId: number } } } & BoundProps<typeof selectors, typeof actions>;
export default connectV2(selectors, actions)(ShareStatistic);
