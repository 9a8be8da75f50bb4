/*
 * Sends a report to the server. `createReportFinally` serves as the failure action and is also put
 * after success, so loading ends on both paths.
 */
import { put } from 'redux-saga/effects';

import { CREATE_REPORT_MUTATION } from '@/Services/documents';
import { mutate } from '@/Services/graphql/requests';

import { routine, wait } from '../routine';
import { ReportActions as A } from './actions';

export const createReport = routine(
  A.createReportRequest,
  A.createReportFinally,
  function* (client, { data }) {
    yield* wait(mutate(CREATE_REPORT_MUTATION, { input: data }, client));
    yield put(A.createReportFinally());
  },
);

export const writes = [createReport];
