import type { ValueOf } from './valueOf';

/** The kind of object in an audit entry. */
export const AuditTypes = {
  USER: 'USER',
  POST: 'POST',
  WHERE: 'WHERE',
  LOCATION: 'LOCATION',
  CHANGE_LOCATION: 'CHANGE_LOCATION',
  PAGE: 'PAGE',
  ACTIVITY: 'ACTIVITY',
  REPORT: 'REPORT',
  FEEDBACK: 'FEEDBACK',
} as const;
export type AuditTypes = ValueOf<typeof AuditTypes>;

/** The action in an audit entry. */
export const AuditActionTypes = {
  CREATE: 'CREATE',
  UPDATE: 'UPDATE',
  DELETE: 'DELETE',
  LOCK: 'LOCK',
  UN_LOCK: 'UN_LOCK',
  ASSINGED: 'ASSINGED',
  GOLD_CHECK: 'GOLD_CHECK',
  ADD_ROLE: 'ADD_ROLE',
  RESTRICT_POST: 'RESTRICT_POST',
  PINNED_POST: 'PINNED_POST',
  UNPINNED_POST: 'UNPINNED_POST',
  RECOMMEND_POST: 'RECOMMEND_POST',
  UNRECOMMEND_POST: 'UNRECOMMEND_POST',
} as const;
export type AuditActionTypes = ValueOf<typeof AuditActionTypes>;

/** The kind of an entry in an object's action history. */
export const ActionHistoryTypeEnum = {
  CREATED: 'CREATED',
  UPDATED: 'UPDATED',
  DELETED: 'DELETED',
  BLOCKED: 'BLOCKED',
  UNBLOCKED: 'UNBLOCKED',
  REQUESTED: 'REQUESTED',
  ACCEPTED: 'ACCEPTED',
  REJECTED: 'REJECTED',
  SET_PRIORITY: 'SET_PRIORITY',
  CHANGE_ORDER_NUMBER: 'CHANGE_ORDER_NUMBER',
} as const;
export type ActionHistoryTypeEnum = ValueOf<typeof ActionHistoryTypeEnum>;

/** The state of a request to change a location. */
export const ChangeLocationTypes = {
  REQUESTED: 'REQUESTED',
  ACCEPTED: 'ACCEPTED',
  REJECTED: 'REJECTED',
} as const;
export type ChangeLocationTypes = ValueOf<typeof ChangeLocationTypes>;

/** Three reasons given against a location. */
export const LocationFiredTypes = {
  ALREADY_EXIST: 'ALREADY_EXIST',
  INCORRECT: 'INCORRECT',
  SPAM: 'SPAM',
} as const;
export type LocationFiredTypes = ValueOf<typeof LocationFiredTypes>;

export enum SERVICE_POST_FLAG {
  BEST_SELLER,
  NEW,
  NORMAL,
}

export const root = { APP_NAME: 'Tavuro' } as const;
