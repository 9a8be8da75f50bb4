import { createReducer } from '@reduxjs/toolkit';

import { ProfileActions } from '../Profile/actions';
import { ReportActions as A } from './actions';

const initialState = { loading: false };

export const ReportReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(A.createReportRequest, (state) => {
      state.loading = true;
    })
    .addCase(A.createReportFinally, (state) => {
      state.loading = false;
    })
    .addCase(ProfileActions.logout, () => initialState),
);
