import { CORE_GET_PLAN_FIELDS, CORE_PLAN_TASKS_FIELDS, CORE_WHERE_SIMPLE_FIELDS } from './fragments';
import { graphql } from './graphql';

const WHOLE_PLAN = `
  ...CoreGetPlanFields
  tasks {
    ...CorePlanTasksFields
    beginTime
    taskDate
    status
    note
  }
`;

export const GET_PLAN_BY_ID = graphql(
  `
    query getPlanById($id: Float!) {
      getPlanById(id: $id) {
        ${WHOLE_PLAN}
      }
    }
  `,
  [CORE_GET_PLAN_FIELDS, CORE_PLAN_TASKS_FIELDS],
);

export const GET_PLAN_BY_USER_ID = graphql(
  `
    query getPlanByUserId($filter: PlanFilter, $targetUserId: Float) {
      getPlanByUserId(filter: $filter, targetUserId: $targetUserId) {
        count
        data {
          ...CoreGetPlanFields
          tasks {
            ...CorePlanTasksFields
          }
        }
      }
    }
  `,
  [CORE_GET_PLAN_FIELDS, CORE_PLAN_TASKS_FIELDS],
);

export const CREATE_PLAN_MUTATION = graphql(
  `
    mutation createPlan($input: CreatePlanRequest!) {
      createPlan(data: $input) {
        ${WHOLE_PLAN}
      }
    }
  `,
  [CORE_GET_PLAN_FIELDS, CORE_PLAN_TASKS_FIELDS],
);

export const UPDATE_PLAN_MUTATION = graphql(
  `
    mutation updatePlan($input: UpdatePlanRequest!, $planId: Float!) {
      updatePlan(data: $input, planId: $planId) {
        ${WHOLE_PLAN}
      }
    }
  `,
  [CORE_GET_PLAN_FIELDS, CORE_PLAN_TASKS_FIELDS],
);

export const DELETE_PLAN_MUTATION = graphql(`
  mutation deletePlan($planId: Float!) {
    deletePlan(planId: $planId)
  }
`);

export const SEARCH_WHERE_IN_CREATE_PLAN = graphql(
  `
    query getWheres($search: FullLocationSearch, $filter: WhereFilter) {
      getWheres(whereSearch: $search, whereFilter: $filter) {
        data {
          ...CoreWhereSimpleFields
        }
        count
      }
    }
  `,
  [CORE_WHERE_SIMPLE_FIELDS],
);
