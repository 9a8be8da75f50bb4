/*
 * Gives makeWriter the steps for creating a plan: read the user's newest plans, compare one with
 * the input, send the mutation, and put the created plan into the store. A held plan counts as the
 * same when name, number of days, status and tasks agree.
 */
import { put } from 'redux-saga/effects';

import { FILTER_ORDER } from '@/Config/paging';
import { CREATE_PLAN_MUTATION, GET_PLAN_BY_USER_ID, type ServerPlan } from '@/Services/documents';
import { mutate, query } from '@/Services/graphql/requests';

import { needUserId } from '../needUserId';
import { formatPlan } from '../Plan/formatters';
import { wait } from '../routine';
import { isSameText, makeWriter } from '../writeOnce';
import { CreatePlanActions as A } from './actions';
import type { toPlanInput } from './input';
import { isSamePlace } from './rows';

type Input = ReturnType<typeof toPlanInput>;

/**
 * Order does not matter: equal length, then a held task with the same date and place for each
 * wanted one. Null tasks count as length 0, so `tasks!` is not reached with null: the wanted list
 * is then empty too.
 */
const hasSameTasks = ({ tasks }: ServerPlan, { taskLists }: Input) =>
  (tasks ?? []).length === taskLists.length &&
  taskLists.every((task) =>
    tasks!.some((held) => held.taskDate === task.taskDate && isSamePlace(held, task)),
  );

export const writePlan = makeWriter<Input, ServerPlan>({
  name: 'plan',
  *read(client, _, limit) {
    const variables = { filter: { limit, order: [FILTER_ORDER.NEWEST] }, targetUserId: yield* needUserId() };
    return (yield* wait(query(GET_PLAN_BY_USER_ID, variables, client))).getPlanByUserId.data ?? [];
  },
  isSame: (plan, input) =>
    isSameText(plan.planName, input.planName) &&
    plan.totalDay === input.totalDay &&
    plan.status === input.status &&
    hasSameTasks(plan, input),
  *write(client, input) {
    return (yield* wait(mutate(CREATE_PLAN_MUTATION, { input }, client))).createPlan;
  },
  *show(plan) {
    yield put(A.createPlanSuccess({ plan: formatPlan(plan) }));
  },
});
