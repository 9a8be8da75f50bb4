import type { Action } from '@reduxjs/toolkit';

import { POST_LIST_TYPE } from '@/Config/posts';
import type { PageRequest } from '@/HOOK/usePages';
import type { FeedEntry } from '@/State/Community';
import { HomeActions, HomeSelectors } from '@/State/Home';
import { HomeMapRegionActions, HomeMapRegionSelectors } from '@/State/HomeMapRegion';
import { getPostListKey, ProfileActions, ProfileSelectors } from '@/State/Profile';
import type { RootState } from '@/State/reducers';

export type PostListParams = {
  type: POST_LIST_TYPE;
  /** Key of a text. */
  title?: string;
  /** The signed-in user without it. */
  userId?: number;
  /** The region. */
  adId?: number;
  /** Only posts of this time and older ones. */
  createdAt?: string;
};

type Source = {
  /** `isOwn` is false while the store holds the posts of another open list. */
  read: (
    store: RootState,
    params: PostListParams,
  ) => { postList: readonly FeedEntry[]; total: number } & {
    isOwn?: boolean;
  };
  ask: (page: PageRequest, params: PostListParams & { userId: number }) => Action;
  clear?: () => Action;
};

export const SOURCES: Record<POST_LIST_TYPE, Source> = {
  [POST_LIST_TYPE.HOME_INTERESTING_EXPERIENCE]: {
    read: (store) => ({
      postList: HomeSelectors.selectFascinatingExperienceList(store),
      total: HomeSelectors.selectFascinatingExperienceTotal(store),
    }),
    ask: HomeActions.getFascinatingExperienceRequest,
  },
  [POST_LIST_TYPE.HOME_PLAN_FASCINATING]: {
    read: (store) => ({
      postList: HomeSelectors.selectSettingSharePlanList(store),
      total: HomeSelectors.selectSettingSharePlanTotal(store),
    }),
    ask: HomeActions.getSettingSharePlanRequest,
  },
  [POST_LIST_TYPE.FASCINATING_EXPERIENCE_BY_AD_ID]: {
    read: (store, { adId = 0 }) => ({
      postList: HomeMapRegionSelectors.selectFascinatingExperienceListByAdId(adId)(store),
      total: HomeMapRegionSelectors.selectFascinatingExperienceTotalByAdId(adId)(store),
    }),
    ask: (page, { adId = 0 }) =>
      HomeMapRegionActions.getFascinatingExperienceByAdIdRequest({ ...page, adId }),
  },
  [POST_LIST_TYPE.PROFILE_POST_ALL]: {
    read: (store, { userId = ProfileSelectors.selectCurrentUserId(store) ?? 0, createdAt }) => ({
      postList: ProfileSelectors.selectListPostProfile(store),
      total: ProfileSelectors.selectTotalListPostProfile(store),
      isOwn:
        ProfileSelectors.selectListPostProfileKey(store) ===
        getPostListKey({ userId, createdAtLte: createdAt }),
    }),
    ask: ({ offset, callback }, { userId, createdAt }) =>
      ProfileActions.getListPostProfileRequest({ offset, callback, userId, createdAtLte: createdAt }),
    clear: ProfileActions.clearListPostProfile,
  },
};
