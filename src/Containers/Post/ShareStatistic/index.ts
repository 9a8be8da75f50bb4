/*
 * Connects the sheet to the shares kept in the store and exports the result as the default.
 */
import type { ScreenOf } from '@/Navigation/service';
import { ReactionSocialActions, ReactionSocialSelectors } from '@/State/ReactionSocial';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { ShareStatistic } from './ShareStatistic';

const selectors = {
  sharedPostId: ReactionSocialSelectors.selectSharedPostId,
  listShares: ReactionSocialSelectors.selectListUserShares,
  totalList: ReactionSocialSelectors.selectCountListUserShares,
};
const actions = {
  getUserShare: ReactionSocialActions.getSharesRequest,
  clearDataSharesStatistic: ReactionSocialActions.clearDataSharesStatistic,
};

/**
 * Derived from the two objects above, so a selector or action added there reaches the component's
 * props without a second declaration.
 */
export type Props = ScreenOf<'SHARE_STATISTIC'> & BoundProps<typeof selectors, typeof actions>;
export default connectV2(selectors, actions)(ShareStatistic);
