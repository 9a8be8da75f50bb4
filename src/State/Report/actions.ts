import { createAction } from '@reduxjs/toolkit';
import type { VariablesOf } from 'gql.tada';

import type { CREATE_REPORT_MUTATION } from '@/Services/documents';

import type { Callback } from '../routine';

/** What is reported, by the id field of its kind, and why. */
export type ReportInput = VariablesOf<typeof CREATE_REPORT_MUTATION>['input'];

const on = <Payload = void>(name: string) => createAction<Payload>(`Report/${name}`);

export const ReportActions = {
  createReportRequest: on<{ data: ReportInput } & Callback>('createReportRequest'),
  createReportFinally: on('createReportFinally'),
};
