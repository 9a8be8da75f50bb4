/*
 * Maps each type of post list to the way its posts are read from the store, requested and, for one
 * type, cleared. The connected screen looks its source up by the route's type and passes the route
 * on, so a source can take an id, a time or the screen's key from it. Adding a type to
 * `POST_LIST_TYPE` demands an entry here, as the record must be complete.
 */
import type { Action } from '@reduxjs/toolkit';

import { POST_LIST_TYPE } from '@/Config/posts';
import type { PageRequest } from '@/HOOK/usePages';
import type { ScreenOf } from '@/Navigation/service';
import type { FeedEntry } from '@/State/Community';
import { HomeActions, HomeSelectors } from '@/State/Home';
import { HomeMapRegionActions, HomeMapRegionSelectors } from '@/State/HomeMapRegion';
import { ProfileActions, ProfileSelectors } from '@/State/Profile';
import type { RootState } from '@/State/reducers';

/** `key` is that of the screen. */
export type PostListRoute = ScreenOf<'POST_LIST'>['route'];

type Source = {
  /** `isOwn` is false while the store holds the posts of another open list. */
  read: (
    store: RootState,
    route: PostListRoute,
  ) => { postList: readonly FeedEntry[]; total: number; isOwn?: boolean };
  /**
   * Gets the whole page request, including the callback that `usePages` hands over; a source that
   * builds its own payload has to pass that on.
   */
  ask: (page: PageRequest, route: PostListRoute, userId: number) => Action;
  clear?: (route: PostListRoute) => Action;
};

export const SOURCES: Record<POST_LIST_TYPE, Source> = {
  [POST_LIST_TYPE.HOME_INTERESTING_EXPERIENCE]: {
    read: (store) => ({
      postList: HomeSelectors.selectFascinatingExperienceList(store),
      total: HomeSelectors.selectFascinatingExperienceTotal(store),
    }),
    ask: (page) => HomeActions.getFascinatingExperienceRequest(page),
  },
  [POST_LIST_TYPE.HOME_PLAN_FASCINATING]: {
    read: (store) => ({
      postList: HomeSelectors.selectSettingSharePlanList(store),
      total: HomeSelectors.selectSettingSharePlanTotal(store),
    }),
    ask: (page) => HomeActions.getSettingSharePlanRequest(page),
  },
  [POST_LIST_TYPE.FASCINATING_EXPERIENCE_BY_AD_ID]: {
    read: (store, { params: { adId = 0 } }) => ({
      postList: HomeMapRegionSelectors.selectFascinatingExperienceListByAdId(adId)(store),
      total: HomeMapRegionSelectors.selectFascinatingExperienceTotalByAdId(adId)(store),
    }),
    // The same default of 0 as in `read`, so that rows are requested and read under one id.
    ask: (page, { params: { adId = 0 } }) =>
      HomeMapRegionActions.getFascinatingExperienceByAdIdRequest({ ...page, adId }),
  },
  [POST_LIST_TYPE.PROFILE_POST_ALL]: {
    // All profile lists share one place in the store. The key kept there tells whose posts it
    // holds: with two such screens open, only the one whose key matches gets `isOwn` true.
    read: (store, { key }) => ({
      postList: ProfileSelectors.selectListPostProfile(store),
      total: ProfileSelectors.selectTotalListPostProfile(store),
      isOwn: ProfileSelectors.selectListPostProfileKey(store) === key,
    }),
    // `listKey` goes along with the request so that `read` can compare it with the screen's key.
    ask: ({ offset, callback }, { key: listKey, params }, userId) =>
      ProfileActions.getListPostProfileRequest({
        offset,
        callback,
        userId,
        createdAtLte: params.createdAt,
        listKey,
      }),
    clear: ({ key: listKey }) => ProfileActions.clearListPostProfile({ listKey }),
  },
};
