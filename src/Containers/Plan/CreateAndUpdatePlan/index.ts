import type { ScreenOf } from '@/Navigation/service';
import { CreatePlanActions, CreatePlanSelectors } from '@/State/CreatePlan';
import { GeneralInformationSelectors } from '@/State/GeneralInformation';
import { PlanActions } from '@/State/Plan';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';
import { toId } from '@/Utils/toId';

import { CreateAndUpdatePlan } from './CreateAndUpdatePlan';

type ScreenProps = ScreenOf<'CREATE_PLAN'>;

const mapStateToProps = (store: RootState, { route: { key: routeKey, params = {} } }: ScreenProps) => ({
  routeKey,
  planId: toId(params.planId),
  isAllowCreateSharePlan: !!params.isAllowCreateSharePlan,
  createPlanLoading: CreatePlanSelectors.selectCreatePlanLoading(store),
  /** Whether the rows in the store are those of this form. */
  isOwner: CreatePlanSelectors.selectOwner(store)?.routeKey === routeKey,
  locationAddedList: CreatePlanSelectors.selectLocationAddedList(store),
  currencyIdDefault: GeneralInformationSelectors.selectCurrencyIdDefault(store),
});
const mapDispatchToProps = {
  createPlan: CreatePlanActions.createPlanRequest,
  updatePlan: CreatePlanActions.updatePlanRequest,
  removeAddedLocation: CreatePlanActions.removeAddedLocation,
  resetStore: CreatePlanActions.resetStore,
  setOwner: CreatePlanActions.setOwner,
  setLocationAddedList: CreatePlanActions.setLocationAddedList,
  setTotalDay: CreatePlanActions.setTotalDay,
  updateHour: CreatePlanActions.updateHour,
  updateNote: CreatePlanActions.updateNote,
  getPlanDetail: PlanActions.getPlanRequest,
};

export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(CreateAndUpdatePlan);
