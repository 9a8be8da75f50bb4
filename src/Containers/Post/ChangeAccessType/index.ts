import type { CHANGE_ACCESS_TYPE_TARGET } from '@/Components/PostDetailItem';
import { PostActions, PostSelectors } from '@/State/Post';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { ChangeAccessType } from './ChangeAccessType';

type ScreenProps = {
  route: { params: { targetType: CHANGE_ACCESS_TYPE_TARGET; targetId: number } };
};

const mapStateToProps = (store: RootState, { route }: ScreenProps) => ({
  postDetail: PostSelectors.selectPostById(route.params.targetId)(store),
});
const mapDispatchToProps = { updatePost: PostActions.updatePostRequest };

export type Props = ScreenProps & BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(ChangeAccessType);
