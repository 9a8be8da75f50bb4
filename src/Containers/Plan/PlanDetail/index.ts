import type { ScreenOf } from '@/Navigation/service';
import { PlanActions, PlanSelectors } from '@/State/Plan';
import { ProfileSelectors } from '@/State/Profile';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';
import { toId } from '@/Utils/toId';

import { PlanDetail } from './PlanDetail';

type ScreenProps = ScreenOf<'PLAN_DETAIL'>;

const mapStateToProps = (store: RootState, { route: { params } }: ScreenProps) => {
  const planId = toId(params.planId) ?? 0;
  const dataPlan = PlanSelectors.selectPlanById(planId)(store);
  const currentUserId = ProfileSelectors.selectCurrentUserId(store);
  // The screen before may have named the wrong owner.
  const isOwner = (dataPlan.userId ?? toId(params.userId)) === currentUserId;
  return { planId, dataPlan, isOwner: !!currentUserId && isOwner };
};
const mapDispatchToProps = { getPlanDetail: PlanActions.getPlanRequest };

export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(PlanDetail);
