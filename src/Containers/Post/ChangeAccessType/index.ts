import type { ScreenOf } from '@/Navigation/service';
import { PostActions, PostSelectors } from '@/State/Post';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { ChangeAccessType } from './ChangeAccessType';

/** `targetId` is the post. */
type ScreenProps = ScreenOf<'CHANGE_ACCESS_TYPE'>;

const mapStateToProps = (store: RootState, { route }: ScreenProps) => ({
  postDetail: PostSelectors.selectPostById(route.params.targetId)(store),
  isUpdating: PostSelectors.selectUpdatingPost(store),
});
const mapDispatchToProps = { updatePost: PostActions.updatePostRequest };

export type Props = ScreenProps & BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(ChangeAccessType);
