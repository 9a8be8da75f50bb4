import { POST_TYPE } from '@/Config/posts';
import type { ScreenOf } from '@/Navigation/service';
import { LocationActions } from '@/State/Location';
import { LocationStoreSelectors } from '@/State/LocationStore';
import { PostSelectors } from '@/State/Post';
import { getDraftKey, PostDraftSelectors } from '@/State/PostDraft';
import { ProfileSelectors } from '@/State/Profile';
import type { RootState } from '@/State/reducers';
import { StoreActions, StoreSelectors } from '@/State/Store';
import { TransportActions, TransportSelectors } from '@/State/Transport';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { getReviewedPlace, type GivenPlace } from './reviewedPlace';
import { ReviewLocation } from './ReviewLocation';

type ScreenProps = ScreenOf<'CREATE_LOCATION_REVIEW'>;

const noPlace: GivenPlace = {};

/** Finds the record of a shop or a means of transport. */
const selectOther = ({ storeId, transportId }: GivenPlace) =>
  storeId ? StoreSelectors.selectStore(storeId) : TransportSelectors.selectTransport(transportId ?? 0);

/** The rating belongs to the text that waits in the composer, which comes next. */
const selectKeptPoint = (data = noPlace, postIdEdit?: number) => {
  const subject = { postIdEdit, postType: POST_TYPE.REVIEW, location: getReviewedPlace(data, noPlace) };
  return (store: RootState) => PostDraftSelectors.selectDraft(getDraftKey(subject))(store)?.point;
};

const mapStateToProps = (store: RootState, { route: { params } }: ScreenProps) => ({
  data: params?.data ?? noPlace,
  postId: params?.postIdEdit,
  locationDetail: LocationStoreSelectors.selectLocationFromStore(params?.data)(store),
  otherDetail: selectOther(params?.data ?? noPlace)(store),
  currentUser: ProfileSelectors.selectCurrentUser(store),
  avatar: ProfileSelectors.selectCurrentUserAvatar(store),
  rattingPoint:
    selectKeptPoint(params?.data, params?.postIdEdit)(store) ??
    PostSelectors.selectRattingPointByPostId(params?.postIdEdit)(store),
});
const mapDispatchToProps = {
  getLocationDetail: LocationActions.getLocationByIdWithTypeRequest,
  getStore: StoreActions.getStoreByIdRequest,
  getTransport: TransportActions.getTransportByIdRequest,
};

export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(ReviewLocation);
