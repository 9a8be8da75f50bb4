import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';

import { ProfileActions as A } from './actions';
import { mergeUser, type ProfileState } from './state';

/** The signed-in user's posts by month and by country, any user's posts, and the lists that open from them. */
export const addPostListCases = (builder: ActionReducerMapBuilder<ProfileState>) =>
  builder
    .addCase(A.getPostAllRequest, (state) => {
      state.loadingPostAll = true;
    })
    .addCase(A.getPostAllSuccess, (state, { payload: { userId, offset, count, data } }) => {
      const former = offset === 0 ? [] : (state.objectUsers[userId]?.postAll ?? []);
      state.loadingPostAll = false;
      mergeUser(state, userId, { postAll: [...former, ...data], countPostAll: count });
    })
    .addCase(A.getPostAllFailure, (state) => {
      state.loadingPostAll = false;
    })

    .addCase(A.getPostTimeRequest, (state) => {
      state.loadingPostTime = true;
    })
    .addCase(A.getPostTimeSuccess, (state, { payload: { offset, count, data } }) => {
      state.loadingPostTime = false;
      state.postTime = offset === 0 ? data : [...state.postTime, ...data];
      state.countPostTime = count;
    })
    .addCase(A.getPostTimeFailure, (state) => {
      state.loadingPostTime = false;
    })
    .addCase(A.resetPostTimeDetail, (state) => {
      state.postTimeDetail = [];
    })
    .addCase(A.getPostTimeDetailRequest, (state, { payload }) => {
      state.loadingPostTimeDetail = true;
      state.refreshingPostTimeDetail = !!payload.refreshing;
    })
    .addCase(A.getPostTimeDetailSuccess, (state, { payload: { data, isSearch } }) => {
      state.loadingPostTimeDetail = false;
      state.refreshingPostTimeDetail = false;
      state[isSearch ? 'postTimeSearch' : 'postTimeDetail'] = data;
    })
    .addCase(A.getPostTimeDetailFailure, (state) => {
      state.loadingPostTimeDetail = false;
      state.refreshingPostTimeDetail = false;
      state.postTimeSearch = [];
    })

    .addCase(A.getPostLocationRequest, (state) => {
      state.loadingPostLocation = true;
    })
    .addCase(A.getPostLocationSuccess, (state, { payload: { count, data } }) => {
      state.loadingPostLocation = false;
      state.postLocation = data;
      state.countPostLocation = count;
    })
    .addCase(A.getPostLocationFailure, (state) => {
      state.loadingPostLocation = false;
    })
    .addCase(A.resetPostLocationDetail, (state) => {
      state.postLocationDetail = [];
    })
    .addCase(A.getPostLocationDetailRequest, (state, { payload }) => {
      state.loadingPostLocationDetail = true;
      state.refreshingPostLocationDetail = !!payload.refreshing;
    })
    .addCase(A.getPostLocationDetailSuccess, (state, { payload: { data, isSearch } }) => {
      state.loadingPostLocationDetail = false;
      state.refreshingPostLocationDetail = false;
      state[isSearch ? 'postLocationSearch' : 'postLocationDetail'] = data;
    })
    .addCase(A.getPostLocationDetailFailure, (state) => {
      state.loadingPostLocationDetail = false;
      state.refreshingPostLocationDetail = false;
      state.postLocationSearch = [];
    })

    .addCase(A.getListPostProfileRequest, (state) => {
      state.loadingListPostProfile = true;
    })
    .addCase(A.getListPostProfileSuccess, (state, { payload: { offset, count, data } }) => {
      state.loadingListPostProfile = false;
      state.listPostProfile = offset > 0 ? [...state.listPostProfile, ...data] : data;
      state.totalListPostProfile = count;
    })
    .addCase(A.getListPostProfileFailure, (state) => {
      state.loadingListPostProfile = false;
    })
    .addCase(A.clearListPostProfile, (state) => {
      state.listPostProfile = [];
    });
