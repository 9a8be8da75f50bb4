import { ProfileSelectors } from '@/State/Profile';
import { connectV2 } from '@/Utils/connect';

import { ModalShareView } from './ModalShare';

const mapStateToProps = {
  currentUser: ProfileSelectors.selectCurrentUser,
  avatar: ProfileSelectors.selectCurrentUserAvatar,
};

/** Shares a post: on the own profile, in a chat or with another app. */
const ModalShare = connectV2(mapStateToProps)(ModalShareView);

export type { ModalShareProps } from './types';
export default ModalShare;
