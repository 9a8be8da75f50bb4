import type { ChooseAreaParams } from '@/Components/ChooseArea';
import type { ChooseCountryParams } from '@/Components/KivChooseCountry';
import type { MapPlace } from '@/Components/Map/types';
import type { MAIN_LOCATION_TYPE } from '@/Config/places';
import type { PlaceIds } from '@/State/Location';

import { page, task } from './kinds';

type OfPlan = { planId: number; /** Its creator. */ userId?: number };
const plan = ({ planId }: OfPlan) => planId;

/** A place of the app. `id` is the entry's own: the server gets that of its kind. */
type SystemPlace = PlaceIds & {
  id: string | number;
  locationType?: MAIN_LOCATION_TYPE | null;
  name?: string | null;
  address?: string | null;
};

export const planRoutes = {
  LIST_PLAN: page<{
    userId?: number;
    /** A plan is chosen to be shared as a post. */
    isAllowCreateSharePlan?: boolean;
  }>(({ userId, isAllowCreateSharePlan }) => [userId, isAllowCreateSharePlan]),
  PLAN_DETAIL: page<OfPlan>(plan),
  /** The plan that a post shares. */
  PLAN_DETAIL_POST: page<OfPlan>(plan),
  PLAN_SUGGESTION_DETAIL: page<{ planId: number }>(plan),
  PLAN_MAP: task<{
    tasks?: { listTask: MapPlace[] }[];
    /** Without `tasks` those of this plan are loaded. */
    planId?: number;
  }>(),
  CREATE_PLAN: task<{
    planId?: number;
    /** The new plan goes on to be shared as a post. */
    isAllowCreateSharePlan?: boolean;
  }>(),
  CHOOSE_LOCATION_FOR_PLAN: task(),
};

export const voucherRoutes = {
  VOUCHER: page(),
  MY_VOUCHER: page(),
  VOUCHER_DETAIL: page<{ voucherId: number }>(({ voucherId }) => voucherId),
  CREATE_VOUCHER: task<{ /** The one that is changed. */ voucherId?: number }>(),
  CHOOSE_COUNTRY: task<ChooseCountryParams>(),
  CHOOSE_AREA: task<ChooseAreaParams>(),
  CHOOSE_TAVURO_LOCATION: task<{
    currentLocationList: SystemPlace[];
    onChooseLocation: (choice: { locationList: SystemPlace[] }) => void;
    /** Also places of the user that wait for approval. */
    includeMyLocationRequested?: boolean;
  }>(),
};
