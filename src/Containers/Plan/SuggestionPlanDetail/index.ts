import type { ScreenOf } from '@/Navigation/service';
import { PlanActions, PlanSelectors } from '@/State/Plan';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';
import { toId } from '@/Utils/toId';

import { SuggestionPlanDetail } from './SuggestionPlanDetail';

type ScreenProps = ScreenOf<'PLAN_SUGGESTION_DETAIL'>;

const mapStateToProps = (store: RootState, { route: { params } }: ScreenProps) => {
  const planId = toId(params?.planId) ?? 0;
  return { planId, dataPlan: PlanSelectors.selectPlanById(planId)(store) };
};
const mapDispatchToProps = { getPlanDetail: PlanActions.getPlanRequest };

export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(SuggestionPlanDetail);
