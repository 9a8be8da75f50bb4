import type { ScreenOf } from '@/Navigation/service';
import { PlanActions, PlanSelectors } from '@/State/Plan';
import { ProfileSelectors } from '@/State/Profile';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';
import { toId } from '@/Utils/toId';

import { ListPlan } from './ListPlan';

type ScreenProps = ScreenOf<'LIST_PLAN'>;

const mapStateToProps = (store: RootState, { route: { params = {} } }: ScreenProps) => {
  const userId = toId(params.userId) ?? 0;
  return {
    userId,
    isAllowCreateSharePlan: !!params.isAllowCreateSharePlan,
    isOwner: userId === ProfileSelectors.selectCurrentUserId(store),
    listPlan: PlanSelectors.selectListPlanByUserId(userId)(store),
    count: PlanSelectors.selectCountListPlanByUserId(userId)(store),
  };
};
const mapDispatchToProps = { getListPlan: PlanActions.getListPlanRequest };

export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(ListPlan);
