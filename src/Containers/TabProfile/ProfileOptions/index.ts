import type { ScreenOf } from '@/Navigation/service';
import { ProfileActions, ProfileSelectors } from '@/State/Profile';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';
import { toId } from '@/Utils/toId';

import { ProfileOptions } from './ProfileOptions';

type ScreenProps = ScreenOf<'PROFILE_MENU'>;

const mapStateToProps = (store: RootState, { route }: ScreenProps) => {
  const currentUserId = ProfileSelectors.selectCurrentUserId(store);
  const userId = toId(route.params?.userId) ?? currentUserId ?? 0;
  return {
    userId,
    name: ProfileSelectors.selectUserNameById(userId)(store) ?? '',
    avatar: ProfileSelectors.selectUserPictureById(userId)(store),
    isOwner: userId === currentUserId,
  };
};
const mapDispatchToProps = { logout: ProfileActions.logout };

export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(ProfileOptions);
