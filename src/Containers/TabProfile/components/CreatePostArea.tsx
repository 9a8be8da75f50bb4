import { ComposerRow } from '@/Components/ComposerRow';
import { POST_TYPE, SHOW_ON_MODE } from '@/Config/posts';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { CheckOnlyCreateOnePostAtOneTime } from '@/State/Post';
import { ProfileSelectors } from '@/State/Profile';

const showOnMode = SHOW_ON_MODE.PROFILE;
const PICTURES = { showOnMode, imageLimit: 15 };

const writePost = CheckOnlyCreateOnePostAtOneTime(() =>
  push(ROUTE_NAME.CREATE_POST, { postType: POST_TYPE.EXPERIENCE, showOnMode }),
);

/** Begins a post that only the user's own profile shows. */
export const CreatePostArea = withMemo(() => (
  <ComposerRow
    avatar={useAppSelector(ProfileSelectors.selectCurrentUserAvatar)}
    text={t('post.placeholder')}
    pictures={PICTURES}
    onPress={writePost}
  />
));
