import { createReducer } from '@reduxjs/toolkit';

import type { CONTRIBUTE_TYPE } from '@/Config/community';
import { POST_TYPE } from '@/Config/posts';
import { LOCATION_VERIFY_STATUS } from '@/Config/verifyStatus';

import { GoodsActions } from '../Goods/actions';
import { keyedList } from '../keyedList';
import { addLoadingFlags } from '../loadingFlags';
import { PostActions } from '../Post/actions';
import { ContributeActions as A, type RegionalEntry } from './actions';
import type { ContributeEntry, ContributeStatisticRecord } from './formatters';

type OfKind<Value> = Partial<Record<CONTRIBUTE_TYPE, Value>>;

const initialState = {
  contributeStatisticLoading: false,
  contributeStatistic: {
    totalWhere: 0,
    totalFood: 0,
    totalDrink: 0,
    totalStay: 0,
    totalSpa: 0,
    totalPost: 0,
    totalGoods: 0,
  } as ContributeStatisticRecord,

  /* By kind. */
  contributeByType: {} as OfKind<ContributeEntry[]>,
  contributeLoading: {} as OfKind<boolean>,
  contributeRefreshing: {} as OfKind<boolean>,
  contributeTotal: {} as OfKind<number>,
  contributeTotalAccepted: {} as OfKind<number>,
  contributeTotalNotAccepted: {} as OfKind<number>,
  /** How many have been created since the start: a list that is open elsewhere asks anew for each. */
  createdCount: 0,

  /** A place is being created or changed. */
  createLocationLoading: false,
  deleteLocationLoading: false,
  /** Goods are being created or changed. */
  contributeCreateItemLoading: false,
  searchRegionLoading: false,
  regionList: [] as RegionalEntry[],
};
export type ContributeState = typeof initialState;

const contributions = keyedList<ContributeState, ContributeEntry>({
  list: 'contributeByType',
  loading: 'contributeLoading',
  refreshing: 'contributeRefreshing',
  total: 'contributeTotal',
});

const COUNTERS: Record<CONTRIBUTE_TYPE, keyof ContributeStatisticRecord> = {
  WHERE: 'totalWhere',
  FOOD: 'totalFood',
  DRINK: 'totalDrink',
  STAY: 'totalStay',
  SPA: 'totalSpa',
  POST: 'totalPost',
  GOODS: 'totalGoods',
};
const count = ({ contributeStatistic }: ContributeState, type: CONTRIBUTE_TYPE, by: 1 | -1) => {
  contributeStatistic[COUNTERS[type]] = Math.max(contributeStatistic[COUNTERS[type]] + by, 0);
};

const isAccepted = (entry: object) =>
  'verifyStatus' in entry && entry.verifyStatus === LOCATION_VERIFY_STATUS.ACCEPTED;
const countVerified = (state: ContributeState, type: CONTRIBUTE_TYPE, entry: object, by: 1 | -1) => {
  const counts = isAccepted(entry) ? state.contributeTotalAccepted : state.contributeTotalNotAccepted;
  counts[type] = Math.max((counts[type] ?? 0) + by, 0);
};

/** Ids count within their kind only, so that no other list may lose an entry. */
const takeOut = (state: ContributeState, type: CONTRIBUTE_TYPE, id: number) => {
  count(state, type, -1);
  const list = state.contributeByType[type];
  if (!list) return;
  const gone = list.find((entry) => entry.id === id);
  state.contributeByType[type] = list.filter((entry) => entry !== gone);
  state.contributeTotal[type] = Math.max((state.contributeTotal[type] ?? 0) - 1, 0);
  if (gone && 'verifyStatus' in gone) countVerified(state, type, gone, -1);
};

export const ContributeReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(A.getContributeStatisticSuccess, (state, { payload }) => {
      state.contributeStatistic = payload.data;
    })

    .addCase(A.getContributeByTypeRequest, (state, { payload: { type, isRefresh } }) =>
      contributions.request(state, type, { isRefresh }),
    )
    .addCase(A.getContributeByTypeSuccess, (state, { payload }) => {
      const { type, isFirst, data, total, totalAccepted, totalNotAccepted } = payload;
      // For reviews the server counts only those that are older than the ones in the list.
      const before = type === 'POST' && !isFirst ? (state.contributeByType.POST?.length ?? 0) : 0;
      contributions.success(state, type, { isFirst, data, total: before + total });
      state.contributeTotalAccepted[type] = totalAccepted;
      state.contributeTotalNotAccepted[type] = totalNotAccepted;
    })
    .addCase(A.getContributeByTypeFailure, (state, { payload }) => contributions.failure(state, payload.type))

    .addCase(A.createLocationSuccess, (state, { payload }) => {
      count(state, payload.locationType, 1);
      state.createdCount += 1;
    })
    .addCase(A.deleteLocationSuccess, (state, { payload: { locationType, id } }) =>
      takeOut(state, locationType, id),
    )

    .addCase(A.createContributeItemSuccess, (state) => {
      count(state, 'GOODS', 1);
      state.createdCount += 1;
    })
    .addCase(A.updateContributeItemSuccess, (state, { payload: { data } }) => {
      const goods = state.contributeByType.GOODS;
      const former = goods?.find(({ id }) => id === data.id);
      if (!goods || !former) return;
      state.contributeByType.GOODS = goods.map((entry) => (entry === former ? data : entry));
      // The change may have to be accepted first.
      countVerified(state, 'GOODS', former, -1);
      countVerified(state, 'GOODS', data, 1);
    })
    .addCase(GoodsActions.deleteGoodsSuccess, (state, { payload }) => takeOut(state, 'GOODS', payload.id))
    .addCase(PostActions.createPostSuccess, (state, { payload: { post } }) => {
      // Other reviews stand on the user's profile only and are no contributions.
      if (post.postType !== POST_TYPE.REVIEW || !post.isPublicCommunity) return;
      count(state, 'POST', 1);
      contributions.add(state, 'POST', { id: post.id, createdAt: post.createdAt, indexAnimation: 0 });
    })
    .addCase(PostActions.deletePostSuccess, (state, { payload: { postId, postType } }) => {
      const isListed = state.contributeByType.POST?.some(({ id }) => id === postId);
      if (postType === POST_TYPE.REVIEW && isListed) takeOut(state, 'POST', postId);
    })

    .addCase(A.searchRegionalSuccess, (state, { payload }) => {
      state.regionList = payload.data;
    })
    .addCase(A.resetRegionList, (state) => {
      state.regionList = [];
    });
  addLoadingFlags(builder, {
    contributeStatisticLoading: A.getContributeStatisticRequest,
    createLocationLoading: [A.createLocationRequest, A.updateLocationRequest],
    deleteLocationLoading: A.deleteLocationRequest,
    contributeCreateItemLoading: [A.createContributeItemRequest, A.updateContributeItemRequest],
    searchRegionLoading: A.searchRegionalRequest,
  });
});
