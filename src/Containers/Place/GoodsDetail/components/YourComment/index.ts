import type { Ref } from 'react';

import { GeneralInformationSelectors } from '@/State/GeneralInformation';
import { GoodsActions, GoodsSelectors, type GoodsCommentRecord } from '@/State/Goods';
import { ProfileSelectors } from '@/State/Profile';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { YourCommentView } from './YourComment';

export type YourCommentRef = {
  /** Puts an own comment into the form. */
  setUpdateComment: (comment: GoodsCommentRecord) => void;
};
type OwnProps = {
  ref?: Ref<YourCommentRef>;
  goodsId: number;
  /** A comment has been changed, or not after all. */
  onEndUpdating: () => void;
};

const mapStateToProps = (store: RootState, { goodsId }: OwnProps) => ({
  currentUser: ProfileSelectors.selectCurrentUser(store),
  avatar: ProfileSelectors.selectCurrentUserAvatar(store),
  currencyIdDefault: GeneralInformationSelectors.selectCurrencyIdDefault(store),
  loading: GoodsSelectors.selectCreateCommentLoading(goodsId)(store),
  draft: GoodsSelectors.selectCommentDraft(goodsId)(store),
});
const mapDispatchToProps = {
  createComment: GoodsActions.createCommentForGoodsRequest,
  updateComment: GoodsActions.updateCommentRequest,
  keepDraft: GoodsActions.keepCommentDraft,
};

export type Props = OwnProps & BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export const YourComment = connectV2(mapStateToProps, mapDispatchToProps, null, { forwardRef: true })(
  YourCommentView,
);
