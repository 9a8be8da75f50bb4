/*
 * Connects one screen component to the store for both profile routes, the user's own and somebody
 * else's. The route's user id, or else that of the signed-in user, picks the name, the block and
 * the posts. The resulting props type is shared with the hooks that load the data and build the
 * rows.
 */
import type { ScreenOf } from '@/Navigation/service';
import { MyLocationActions } from '@/State/MyLocation';
import { BlockSelectors } from '@/State/Block';
import { ProfileActions, ProfileSelectors } from '@/State/Profile';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { TabProfile } from './TabProfile';

type ScreenProps = ScreenOf<'PROFILE' | 'OTHER_PROFILE'>;

const mapStateToProps = (store: RootState, { route }: ScreenProps) => {
  const { userId: given, isGoBack = false } = route.params ?? {};
  const currentUserId = ProfileSelectors.selectCurrentUserId(store) ?? 0;
  // A type check, not a fallback on falsy values, so a given 0 is kept instead of turning into the
  // signed-in user.
  const userId = typeof given === 'number' ? given : currentUserId;
  // Without a signed-in user both ids can be 0 and equal, so isOwner also demands a positive id.
  // postTime and postLocation are selected without an id, unlike postAll; usePostRows asks for
  // them only when isOwner is true.
  return {
    userId,
    isGoBack,
    isOwner: userId > 0 && userId === currentUserId,
    isBlocked: !!BlockSelectors.selectIsBlockedUser(userId)(store),
    name: ProfileSelectors.selectUserNameById(userId)(store) ?? '',
    postAll: ProfileSelectors.selectPostAllByUserId(userId)(store),
    countPostAll: ProfileSelectors.selectCountPostAllByUserId(userId)(store),
    postTime: ProfileSelectors.selectPostTime(store),
    countPostTime: ProfileSelectors.selectCountPostTime(store),
    postLocation: ProfileSelectors.selectPostLocation(store),
  };
};
const mapDispatchToProps = {
  getPostAll: ProfileActions.getPostAllRequest,
  getPostTime: ProfileActions.getPostTimeRequest,
  getPostLocation: ProfileActions.getPostLocationRequest,
  getMyVisitedLocationCounter: MyLocationActions.getMyVisitedLocationCounterRequest,
};

export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(TabProfile);
