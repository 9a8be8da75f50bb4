/*
 * Stores the answers to the post list requests: a user's grid, the months and countries, the list
 * of single posts, and the groups opened or searched from them. Months and single posts share the
 * paging helper pagedList, while the four group lists are filled and emptied by showGroups. The
 * single-post list also carries a key that tells which request it belongs to.
 */
import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';

import { addPage, pagedList } from '../pagedList';
import { ProfileActions as A } from './actions';
import type { PostEntry, PostGroup, PostGroupEntry, PostGroupList } from './records';
import { mergeUser, type ProfileState } from './state';

/**
 * The helper is given the names of the state fields it works on, so one set of handlers serves
 * both this list and the one below.
 */
const months = pagedList<ProfileState, PostGroupEntry>({
  list: 'postTime',
  loading: 'loadingPostTime',
  total: 'countPostTime',
});
const posts = pagedList<ProfileState, PostEntry>({
  list: 'listPostProfile',
  loading: 'loadingListPostProfile',
  total: 'totalListPostProfile',
});

/**
 * Data and shown are written together, so the groups and the mark of what they belong to cannot
 * drift apart. Called with the list alone, it empties both.
 */
const showGroups = (state: ProfileState, list: PostGroupList, data: PostGroup[] = [], shown?: string) => {
  state[list] = data;
  state.groupsShown[list] = shown;
};

/** The signed-in user's posts by month and by country, any user's posts, and the lists that open from them. */
export const addPostListCases = (builder: ActionReducerMapBuilder<ProfileState>) =>
  builder
    .addCase(A.getPostAllSuccess, (state, { payload: { userId, offset, count, data } }) => {
      const postAll = addPage(state.objectUsers[userId]?.postAll, data, offset === 0);
      // The count comes from the answer rather than from the length of postAll, which holds only
      // the pages read so far.
      mergeUser(state, userId, { postAll, countPostAll: count });
    })

    .addCase(A.getPostTimeRequest, (state) => months.request(state))
    .addCase(A.getPostTimeSuccess, (state, { payload: { offset, count, data } }) =>
      months.success(state, { isFirst: offset === 0, data, total: count }),
    )
    .addCase(A.getPostTimeFailure, (state) => months.failure(state))
    .addCase(A.resetPostTimeDetail, (state) => showGroups(state, 'postTimeDetail'))
    .addCase(A.getPostTimeDetailSuccess, (state, { payload: { data, isSearch, shown } }) =>
      showGroups(state, isSearch ? 'postTimeSearch' : 'postTimeDetail', data, shown),
    )
    .addCase(A.getPostTimeDetailFailure, (state, { payload }) => {
      // A failed search empties its results, while a failed opening leaves postTimeDetail as it
      // was.
      if (payload.isSearch) showGroups(state, 'postTimeSearch');
    })

    .addCase(A.getPostLocationSuccess, (state, { payload: { count, data } }) => {
      state.postLocation = data;
      state.countPostLocation = count;
    })
    .addCase(A.resetPostLocationDetail, (state) => showGroups(state, 'postLocationDetail'))
    .addCase(A.getPostLocationDetailSuccess, (state, { payload: { data, isSearch, shown } }) =>
      showGroups(state, isSearch ? 'postLocationSearch' : 'postLocationDetail', data, shown),
    )
    .addCase(A.getPostLocationDetailFailure, (state, { payload }) => {
      if (payload.isSearch) showGroups(state, 'postLocationSearch');
    })

    .addCase(A.getListPostProfileRequest, (state, { payload: { listKey = '' } }) => {
      // A request under another key empties the list before the reading starts, so that posts of
      // the former list do not show under the new one. A further page under the same key keeps
      // what is there.
      if (listKey !== state.listPostProfileKey)
        Object.assign(state, { listPostProfileKey: listKey, listPostProfile: [], totalListPostProfile: 0 });
      posts.request(state);
    })
    .addCase(A.getListPostProfileSuccess, (state, { payload: { offset, count, data } }) =>
      posts.success(state, { isFirst: !offset, data, total: count }),
    )
    .addCase(A.getListPostProfileFailure, (state) => posts.failure(state))
    .addCase(A.clearListPostProfile, (state, { payload }) => {
      // If list B has been requested since, a late clearing with the key of A must not empty it.
      // Without a key the list is cleared whatever it belongs to.
      if (payload?.listKey !== undefined && payload.listKey !== state.listPostProfileKey) return;
      state.listPostProfile = [];
      state.listPostProfileKey = '';
    });
