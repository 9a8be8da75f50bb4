import type { ScreenOf } from '@/Navigation/service';
import { ProfileSelectors } from '@/State/Profile';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { CreateShareMyMap } from './CreateShareMyMap';

const mapStateToProps = {
  currentUser: ProfileSelectors.selectCurrentUser,
  avatar: ProfileSelectors.selectCurrentUserAvatar,
};

/** `data` are the places on the map. */
type ScreenProps = ScreenOf<'CREATE_SHARE_MY_MAP'>;
export type Props = ScreenProps & BoundProps<typeof mapStateToProps>;
export default connectV2(mapStateToProps, null)(CreateShareMyMap);
