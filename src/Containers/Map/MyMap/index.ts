import type { ScreenOf } from '@/Navigation/service';
import { MyLocationActions, MyLocationSelectors } from '@/State/MyLocation';
import { ProfileSelectors } from '@/State/Profile';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';
import { toId } from '@/Utils/toId';

import { MyMap } from './MyMap';

/** Without an id it is the user's own map. */
type ScreenProps = ScreenOf<'MY_MAP'>;

const mapStateToProps = (store: RootState, { route }: ScreenProps) => {
  const currentUserId = ProfileSelectors.selectCurrentUserId(store);
  const userId = toId(route.params?.userId) ?? currentUserId;
  return {
    userId,
    isOwner: !!userId && userId === currentUserId,
    visits: MyLocationSelectors.selectMyVisitedLocationByUserId(userId)(store),
  };
};
const mapDispatchToProps = {
  getMyVisitedLocations: MyLocationActions.getMyVisitedLocationsRequest,
};

export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(MyMap);
