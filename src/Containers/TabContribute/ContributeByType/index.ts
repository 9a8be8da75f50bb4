import type { ScreenOf } from '@/Navigation/service';
import { ContributeActions, ContributeSelectors } from '@/State/Contribute';
import { GoodsActions } from '@/State/Goods';
import { PostActions } from '@/State/Post';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { ContributeByType } from './ContributeByType';

type ScreenProps = ScreenOf<'CONTRIBUTE_BY_TYPE'>;

const mapStateToProps = (store: RootState, { route }: ScreenProps) => {
  const { label, type } = route.params;
  return {
    label,
    type,
    contributeList: ContributeSelectors.selectContributeByType(type)(store),
    total: ContributeSelectors.selectContributeByTypeTotal(type)(store),
    totalAccept: ContributeSelectors.selectContributeByTypeTotalAccept(type)(store),
    createdCount: ContributeSelectors.selectCreatedCount(store),
    totalNotAccepted: ContributeSelectors.selectContributeByTypeTotalNotAccepted(type)(store),
  };
};
const mapDispatchToProps = {
  getContributeByType: ContributeActions.getContributeByTypeRequest,
  deleteGoods: GoodsActions.deleteGoodsRequest,
  deleteLocation: ContributeActions.deleteLocationRequest,
  deletePost: PostActions.deletePostRequest,
};

export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(ContributeByType);
