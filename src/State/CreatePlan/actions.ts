import { createAction } from '@reduxjs/toolkit';

import type { TargetBookmarkTypeJsonByLocationKey } from '@/Config/bookmarks';
import type { ServerPlan } from '@/Services/documents';

import type { PlanRecord } from '../Plan/formatters';
import type { Callback, FromForm } from '../routine';
import type { LocationAddedList, PlanLocationRow } from './records';

/**
 * The form whose plan the slice holds: the key of its route and the plan that it changes. Each tab can hold an
 * open form, and none may reset or fill the plan of another.
 */
export type PlanFormOwner = { routeKey: string; planId?: number };

/** What the form sends; dates as "DD/MM/YYYY". */
export type PlanForm = {
  planName: string;
  totalDay: number;
  startDate?: string;
  endDate?: string;
  locationAddedList: LocationAddedList;
  saveDraft?: boolean;
  price?: number | null;
  currencyId?: number | null;
};

/** The kinds of places that a plan can have. */
export type PlanPlaceKey = keyof typeof TargetBookmarkTypeJsonByLocationKey;

/** A change of one row in the list as the form shows it. */
export type RowChange = { item: PlanLocationRow; locationAddedItem: LocationAddedList };

const on = <Payload = void>(name: string) => createAction<Payload>(`CreatePlan/${name}`);

export const CreatePlanActions = {
  /** A form has opened or come back to the front: from now on the slice is its own. */
  setOwner: on<PlanFormOwner>('setOwner'),
  /** Does nothing for a form that is not the owner. */
  resetStore: on<Pick<PlanFormOwner, 'routeKey'>>('resetStore'),
  resetAddLocationInfo: on('resetAddLocationInfo'),
  toggleIsBookmark: on('toggleIsBookmark'),
  setTotalDay: on<number | string>('setTotalDay'),
  setSelectedDay: on<number>('setSelectedDay'),
  setLocationAddedList: on<LocationAddedList>('setLocationAddedList'),
  addTempLocation: on<PlanLocationRow>('addTempLocation'),
  removeTempLocation: on<PlanLocationRow>('removeTempLocation'),
  removeAddedLocation: on<PlanLocationRow>('removeAddedLocation'),
  assignTempLocationToSelectedLocation: on('assignTempLocationToSelectedLocation'),
  assignSelectedLocationToTempLocation: on('assignSelectedLocationToTempLocation'),
  setTextSearch: on<string>('setTextSearch'),
  updateNote: on<RowChange & { content: string }>('updateNote'),
  updateHour: on<RowChange & { hour: string }>('updateHour'),
  /** A plan as it was loaded; ignored unless it is the owner's. */
  setDataForUpdatePlan: on<ServerPlan>('setDataForUpdatePlan'),

  searchLLocationRequest: on<{ q: string; locationKey: PlanPlaceKey; offset?: number } & Callback>(
    'searchLLocationRequest',
  ),
  searchLLocationSuccess: on<{
    locationKey: PlanPlaceKey;
    offset?: number;
    count: number;
    data: PlanLocationRow[];
  }>('searchLLocationSuccess'),
  searchLLocationFailure: on<{ locationKey: PlanPlaceKey }>('searchLLocationFailure'),

  createPlanRequest: on<PlanForm & FromForm & Callback<PlanRecord>>('createPlanRequest'),
  createPlanSuccess: on<{ plan: PlanRecord }>('createPlanSuccess'),
  createPlanFailure: on('createPlanFailure'),
  /** Its success is that of the plans' own domain. */
  updatePlanRequest: on<{ planId: number } & PlanForm & Callback<PlanRecord>>('updatePlanRequest'),
  updatePlanFailure: on('updatePlanFailure'),
};
