import type { ScreenOf } from '@/Navigation/service';
import { LocationActions } from '@/State/Location';
import { LocationStoreSelectors } from '@/State/LocationStore';
import { PostSelectors } from '@/State/Post';
import { ProfileSelectors } from '@/State/Profile';
import type { RootState } from '@/State/reducers';
import { StoreActions, StoreSelectors } from '@/State/Store';
import { TransportActions, TransportSelectors } from '@/State/Transport';
import { connectV2, type BoundProps } from '@/Utils/connect';

import type { GivenPlace } from './reviewedPlace';
import { ReviewLocation } from './ReviewLocation';

type ScreenProps = ScreenOf<'CREATE_LOCATION_REVIEW'>;

const noPlace: GivenPlace = {};

/** Finds the record of a shop or a means of transport. */
const selectOther = ({ storeId, transportId }: GivenPlace) =>
  storeId ? StoreSelectors.selectStore(storeId) : TransportSelectors.selectTransport(transportId ?? 0);

const mapStateToProps = (store: RootState, { route: { params } }: ScreenProps) => ({
  data: params?.data ?? noPlace,
  postId: params?.postIdEdit,
  locationDetail: LocationStoreSelectors.selectLocationFromStore(params?.data)(store),
  otherDetail: selectOther(params?.data ?? noPlace)(store),
  currentUser: ProfileSelectors.selectCurrentUser(store),
  avatar: ProfileSelectors.selectCurrentUserAvatar(store),
  rattingPoint: PostSelectors.selectRattingPointByPostId(params?.postIdEdit)(store),
});
const mapDispatchToProps = {
  getLocationDetail: LocationActions.getLocationByIdWithTypeRequest,
  getStore: StoreActions.getStoreByIdRequest,
  getTransport: TransportActions.getTransportByIdRequest,
};

export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(ReviewLocation);
