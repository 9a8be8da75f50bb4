/*
 * Sagas that read, change and delete plans on the server. Each takes the payload of its request
 * action, waits for the answer, formats it and puts a success action, from which the reducer of
 * the plans fills the store. The last function given to `routine` makes a key from the payload, by
 * user or by plan, and the lists at the end sort the sagas into groups.
 */
import { put } from 'redux-saga/effects';

import { FILTER_ORDER, PAGE_LIMIT } from '@/Config/paging';
import { PLAN_STATUS } from '@/Config/plans';
import { t } from '@/Locales';
import {
  DELETE_PLAN_MUTATION,
  GET_PLAN_BY_ID,
  GET_PLAN_BY_USER_ID,
  UPDATE_PLAN_MUTATION,
} from '@/Services/documents';
import { mutate, query } from '@/Services/graphql/requests';
import { getCurrentUserId } from '@/Utils/currentUser';
import { showSuccessMessage } from '@/Utils/flashMessage';

import { CreatePlanActions } from '../CreatePlan/actions';
import { remove } from '../remove';
import { routine, wait } from '../routine';
import { PlanActions as A } from './actions';
import { formatListPlan, formatPlan } from './formatters';

export const getListPlanByUserId = routine(
  A.getListPlanRequest,
  A.getListPlanFailure,
  function* (client, { userId, offset = 0 }) {
    // Owners get their plans in every status; for anyone else the server is asked for completed
    // ones only.
    const isOwner = userId === getCurrentUserId();
    const filter = {
      offset,
      limit: PAGE_LIMIT.NORMAL,
      order: [FILTER_ORDER.NEWEST],
      where: isOwner ? {} : { status: PLAN_STATUS.COMPLETED },
    };
    const { getPlanByUserId: page } = yield* wait(
      query(GET_PLAN_BY_USER_ID, { filter, targetUserId: userId }, client),
    );
    // `offset` goes back with the page because the reducer tells a first page by it: 0 is the
    // first, any other value a later one. `count` becomes the total of the user's list.
    yield put(A.getListPlanSuccess({ ...formatListPlan(page.data), userId, offset, count: page.count }));
  },
  ({ userId }) => userId,
);

export const getPlanById = routine(
  A.getPlanRequest,
  A.getPlanFailure,
  function* (client, { planId, queryForUpdatePlan }) {
    const { getPlanById: plan } = yield* wait(query(GET_PLAN_BY_ID, { id: planId }, client));
    // The form gets the plan as the server sent it, not the formatted record, and gets it before
    // the success action is put.
    if (queryForUpdatePlan) yield put(CreatePlanActions.setDataForUpdatePlan(plan));
    const data = formatPlan(plan);
    yield put(A.getPlanSuccess({ planId, data }));
    return data;
  },
  // The form must not lose its answer to a screen that only shows the plan.
  ({ planId, queryForUpdatePlan = false }) => `${planId} ${queryForUpdatePlan}`,
);

export const updatePlanById = routine(
  A.updatePlanRequest,
  () => A.updatePlanFailure(),
  function* (client, { planId, accessType }) {
    // Only the audience is sent as input, so this request carries no other field of the plan.
    const variables = { planId, input: { accessType } };
    const { updatePlan } = yield* wait(mutate(UPDATE_PLAN_MUTATION, variables, client));
    // The answer is formatted like a plan that was read, so the store can take it in the same way.
    const plan = formatPlan(updatePlan);
    yield put(A.updatePlanSuccess({ planId, plan }));
    return plan;
  },
  ({ planId }) => planId,
);

export const deletePlan = routine(
  A.deletePlanRequest,
  () => A.deletePlanFailure(),
  function* (client, { planId }) {
    // Success is put only after this step has come through; an error thrown here skips both the
    // removal from the store and the message.
    yield* remove(mutate(DELETE_PLAN_MUTATION, { planId }, client));
    yield put(A.deletePlanSuccess({ planId }));
    showSuccessMessage({ message: t('plan.delete.success'), intoModal: true });
  },
  ({ planId }) => planId,
);

/**
 * Each of the four sagas stands in one of these three lists.
 */
export const reads = [getListPlanByUserId, getPlanById];
/** The audience that was chosen last must be the one that stays. */
export const turns = [updatePlanById];
export const pages = [deletePlan];
