/*
 * Holds only whether a report is being sent, a flag kept by the shared helper from the request
 * action.
 */
import { createReducer } from '@reduxjs/toolkit';

import { addLoadingFlags } from '../loadingFlags';
import { ReportActions as A } from './actions';

const initialState = { loading: false };

export const ReportReducer = createReducer(initialState, (builder) => {
  addLoadingFlags(builder, { loading: A.createReportRequest });
});
