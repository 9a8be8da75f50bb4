import type { ValueOf } from './valueOf';

export const MAX_PLAN_DAY = 30;

export const MAX_LOCATION_BY_DAY = 10;

export const DEFAULT_TASK_HOUR = '00:00';

export const FORMAT_DATE_IN_CREATE_PLAN = 'DD/MM/YYYY';

export const PLAN_STATUS = {
  DRAFT: 'DRAFT',
  COMPLETED: 'COMPLETED',
} as const;
export type PLAN_STATUS = ValueOf<typeof PLAN_STATUS>;

export const TASK_TYPE = {
  COMPLETED: 'COMPLETED',
  INCOMPLETE: 'INCOMPLETE',
} as const;
export type TASK_TYPE = ValueOf<typeof TASK_TYPE>;

export const PLAN_MAP_TAB = {
  ALL: 'ALL',
} as const;
export type PLAN_MAP_TAB = ValueOf<typeof PLAN_MAP_TAB>;
