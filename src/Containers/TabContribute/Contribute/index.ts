/*
 * Connects the contribution page to the store.
 */
import { ContributeActions, ContributeSelectors } from '@/State/Contribute';
import { ProfileSelectors } from '@/State/Profile';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { TabContribute } from './TabContribute';

/**
 * The statistic is selected here for the logic hook, which needs to know whether counts exist; the
 * rows select it again for themselves.
 */
const mapStateToProps = {
  currentUserId: ProfileSelectors.selectCurrentUserId,
  contributeStatistic: ContributeSelectors.selectContributeStatistic,
};
const mapDispatchToProps = { getContributeStatistic: ContributeActions.getContributeStatisticRequest };

export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(TabContribute);
