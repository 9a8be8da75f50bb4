import type { ScreenOf } from '@/Navigation/service';
import { GoodsActions, GoodsSelectors } from '@/State/Goods';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';
import { toId } from '@/Utils/toId';

import { GoodsDetail } from './GoodsDetail';

type ScreenProps = ScreenOf<'GOODS_DETAIL'>;

const mapStateToProps = (store: RootState, { route: { params } }: ScreenProps) => {
  // It may come from a link.
  const id = toId(params?.id) ?? 0;
  return {
    id,
    goods: GoodsSelectors.selectGoodsById(id)(store) ?? params?.previewData,
    commentList: GoodsSelectors.selectCommentList(id)(store),
    total: GoodsSelectors.selectCommentTotal(id)(store),
  };
};
const mapDispatchToProps = {
  getGoodsById: GoodsActions.getGoodsByIdRequest,
  deleteGoods: GoodsActions.deleteGoodsRequest,
  getCommentForGoods: GoodsActions.getCommentForGoodsRequest,
  createComment: GoodsActions.createCommentForGoodsRequest,
  deleteComment: GoodsActions.deleteCommentRequest,
};

export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(GoodsDetail);
