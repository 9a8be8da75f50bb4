/*
 * Builds the profile reducer from the case groups of its domain, all working on one state.
 */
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
  // Redux Toolkit refuses a case added after a matcher, so general helpers like this one belong
  // after the cases.
  addLoadingFlags(builder, { loadingTokenFb: A.getTokenFbRequest });
});
