import { withMemo } from '@/HOOK/wrappers/withMemo';

import type { Props } from '.';
import { FeedList } from '../FeedList';
import { useListCommunityLogic } from './ListPostFollowing.logic';

export const ListPostFollowing = withMemo((props: Props) => (
  <FeedList {...props} pages={useListCommunityLogic(props)} />
));
