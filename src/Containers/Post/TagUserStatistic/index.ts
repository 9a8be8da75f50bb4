/*
 * Binds the sheet of tagged people to the post state. The id of the post travels with the list, so
 * that the sheet can tell whose tags the store holds just now.
 */
import type { ScreenOf } from '@/Navigation/service';
import { PostActions, PostSelectors } from '@/State/Post';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { TagUserStatistic } from './TagUserStatistic';

const selectors = {
  taggedPostId: PostSelectors.selectTaggedPostId,
  listTaggedUser: PostSelectors.selectListTaggedUser,
  totalList: PostSelectors.selectTotalTaggedUser,
};
const actions = { getTaggedUserPostRequest: PostActions.getTaggedUserPostRequest };

export type Props = ScreenOf<'TAG_USER_STATISTIC'> & BoundProps<typeof selectors, typeof actions>;
export default connectV2(selectors, actions)(TagUserStatistic);
