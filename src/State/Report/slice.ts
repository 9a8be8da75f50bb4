import { createReducer } from '@reduxjs/toolkit';

import { addLoadingFlags } from '../loadingFlags';
import { ProfileActions } from '../Profile/actions';
import { ReportActions as A } from './actions';

const initialState = { loading: false };

export const ReportReducer = createReducer(initialState, (builder) => {
  builder.addCase(ProfileActions.logout, () => initialState);
  addLoadingFlags(builder, { loading: [A.createReportRequest, A.createReportFinally] });
});
