import { BackgroundDefaultActions, BackgroundDefaultSelectors } from '@/State/BackgroundDefault';
import type { PostRecord } from '@/State/Post';
import { ProfileSelectors } from '@/State/Profile';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { CreatePostContent } from './CreatePost';
import type { CreatePostParams } from './types';

type ScreenProps = { params: CreatePostParams; dataEdit?: PostRecord | null };

const mapStateToProps = {
  backgroundDefault: BackgroundDefaultSelectors.selectListBackgroundDefault,
  currentUser: ProfileSelectors.selectCurrentUser,
  avatar: ProfileSelectors.selectCurrentUserAvatar,
};
const mapDispatchToProps = {
  getListBackgroundDefault: BackgroundDefaultActions.getListBackgroundDefaultRequest,
};

export type Props = ScreenProps & BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(CreatePostContent);
