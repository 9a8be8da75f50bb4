import { unbuilt } from '../unbuilt';
import { GoodsActions as A } from './actions';

export const reads = [
  unbuilt(A.getGoodsByIdRequest, A.getGoodsByIdFailure),
  unbuilt(A.getCommentForGoodsRequest, A.getCommentForGoodsFailure),
  unbuilt(A.getRegionGoodsListRequest, A.getRegionGoodsListFailure),
];

export const writes = [
  unbuilt(A.createCommentForGoodsRequest, A.createCommentForGoodsFailure),
  unbuilt(A.deleteGoodsRequest, A.deleteGoodsFailure),
  unbuilt(A.deleteCommentRequest, A.deleteCommentFailure),
  unbuilt(A.updateCommentRequest, A.updateCommentFailure),
];
