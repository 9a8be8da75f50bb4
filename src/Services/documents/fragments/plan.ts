import { graphql, type ResultOf } from '../graphql';
import { FULL_DRINK_FIELDS, FULL_FOOD_FIELDS, FULL_STAY_FIELDS, FULL_WHERE_FIELDS } from './fullPlace';

export const CORE_GET_PLAN_FIELDS = graphql(`
  fragment CoreGetPlanFields on PlanWithRelationGraphql {
    id
    planName
    startDate
    endDate
    totalDay
    accessType
    userId
    status
    note
    price
    currencyId
  }
`);

export const CORE_PLAN_TASKS_FIELDS = graphql(
  `
    fragment CorePlanTasksFields on TaskWithRelationGraphql {
      id
      index
      taskType
      whereId
      drinkId
      foodId
      stayId
      beginTime
      taskDate
      note
      status
      where {
        ...FullWhereFields
      }
      drink {
        ...FullDrinkFields
      }
      food {
        ...FullFoodFields
      }
      stay {
        ...FullStayFields
      }
    }
  `,
  [FULL_WHERE_FIELDS, FULL_DRINK_FIELDS, FULL_FOOD_FIELDS, FULL_STAY_FIELDS],
);
export type ServerPlanTask = ResultOf<typeof CORE_PLAN_TASKS_FIELDS>;

export type ServerPlan = ResultOf<typeof CORE_GET_PLAN_FIELDS> & { tasks: ServerPlanTask[] | null };
