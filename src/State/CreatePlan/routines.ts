import { put, select } from 'redux-saga/effects';

import { TargetBookmarkTypeJsonByLocationKey } from '@/Config/bookmarks';
import { PAGE_LIMIT } from '@/Config/paging';
import { GET_LOCATION_BOOKMARK, SEARCH_PLACES_QUERY, UPDATE_PLAN_MUTATION } from '@/Services/documents';
import { mutate, query } from '@/Services/graphql/requests';

import { PlanActions } from '../Plan/actions';
import { formatPlan } from '../Plan/formatters';
import { routine, wait } from '../routine';
import { unlessClosed } from '../unlessClosed';
import { CreatePlanActions as A } from './actions';
import { toPlanInput } from './input';
import { formatLocation } from './rows';
import { CreatePlanSelectors } from './slice';
import { writePlan } from './writePlan';

export const searchLocationInCreatePlan = routine(
  A.searchLLocationRequest,
  A.searchLLocationFailure,
  function* (client, { q, locationKey, offset = 0 }) {
    const isBookmark: boolean = yield select(CreatePlanSelectors.selectIsBookmark);
    const range = { offset, limit: PAGE_LIMIT.SINGLE };
    const readSaved = async () => {
      const where = { bookmarkType: TargetBookmarkTypeJsonByLocationKey[locationKey] };
      const filter = { ...range, q, where };
      const { getBookmarks: page } = await query(GET_LOCATION_BOOKMARK, { filter }, client);
      return { data: formatLocation(page.data), count: page.count };
    };
    const readAll = async () => {
      const filter = { ...range, where: { tableName: locationKey }, placeSearch: { q } };
      const { searchPlaces: page } = await query(SEARCH_PLACES_QUERY, { filter }, client);
      return { data: formatLocation(page.data), count: page.count };
    };
    const page = yield* unlessClosed(isBookmark ? readSaved : readAll, A.resetAddLocationInfo);
    if (page) yield put(A.searchLLocationSuccess({ ...page, locationKey, offset }));
  },
  ({ locationKey }) => locationKey,
);

export const createPlan = routine(
  A.createPlanRequest,
  () => A.createPlanFailure(),
  function* (client, { subject, ...form }) {
    const input = toPlanInput(form, undefined);
    const prepare = () => wait(Promise.resolve(input));
    return formatPlan(yield* writePlan(client, { subject, content: JSON.stringify(input), prepare }));
  },
);

export const updatePlan = routine(
  A.updatePlanRequest,
  () => A.updatePlanFailure(),
  function* (client, { planId, ...form }) {
    const variables = { planId, input: toPlanInput(form, null) };
    const { updatePlan: updated } = yield* wait(mutate(UPDATE_PLAN_MUTATION, variables, client));
    const plan = formatPlan(updated);
    yield put(PlanActions.updatePlanSuccess({ planId, plan }));
    return plan;
  },
  ({ planId }) => planId,
);

export const reads = [searchLocationInCreatePlan];
export const pages = [createPlan, updatePlan];
