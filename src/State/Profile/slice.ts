import { createReducer } from '@reduxjs/toolkit';

import { addLoadingFlags } from '../loadingFlags';
import { ProfileActions as A } from './actions';
import { addOtherDomainCases } from './otherDomainCases';
import { addPostListCases } from './postListCases';
import { addProfileCases } from './profileCases';
import { addSessionCases } from './sessionCases';
import { initialState } from './state';

export const ProfileReducer = createReducer(initialState, (builder) => {
  addSessionCases(builder);
  addProfileCases(builder);
  addPostListCases(builder);
  addOtherDomainCases(builder);
  addLoadingFlags(builder, {
    loadingProfile: [A.getProfileRequest, A.getProfileSuccess, A.getProfileFailure],
    loadingTokenFb: [A.getTokenFbRequest, A.getTokenFbSuccess, A.getTokenFbFailure],
    loadingPostAll: [A.getPostAllRequest, A.getPostAllSuccess, A.getPostAllFailure],
    loadingPostTimeDetail: [
      A.getPostTimeDetailRequest,
      A.getPostTimeDetailSuccess,
      A.getPostTimeDetailFailure,
    ],
    loadingPostLocation: [A.getPostLocationRequest, A.getPostLocationSuccess, A.getPostLocationFailure],
    loadingPostLocationDetail: [
      A.getPostLocationDetailRequest,
      A.getPostLocationDetailSuccess,
      A.getPostLocationDetailFailure,
    ],
  });
});
