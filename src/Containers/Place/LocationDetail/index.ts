import { ContributeActions } from '@/State/Contribute';
import { getPlaceKey, LocationActions, type PlaceIds } from '@/State/Location';
import { LocationStoreSelectors } from '@/State/LocationStore';
import { ProfileSelectors } from '@/State/Profile';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';
import { toId } from '@/Utils/toId';

import { LocationDetail } from './LocationDetail';

type Params = {
  /** Names the place: whatever else it holds does not matter. */
  data?: object;
  /** Shows the change that waits for approval. */
  showDataRequestedEdit?: boolean;
  /** Begins with the user's own review. */
  isRating?: boolean;
};
type ScreenProps = { route: { params?: Params } };

const mapStateToProps = (store: RootState, { route: { params = {} } }: ScreenProps) => {
  const { id: given, keyId, locationType } = getPlaceKey(params.data);
  // It may come from a link.
  const id = toId(given);
  const ids: PlaceIds = { [keyId]: id };
  return {
    id,
    keyId,
    locationType,
    stored: LocationStoreSelectors.selectLocationFromStore(ids)(store),
    currentUserId: ProfileSelectors.selectCurrentUserId(store),
    isEditShown: !!params.showDataRequestedEdit,
    isRating: !!params.isRating,
  };
};
const mapDispatchToProps = {
  getLocationDetail: LocationActions.getLocationByIdWithTypeRequest,
  deleteLocation: ContributeActions.deleteLocationRequest,
};

export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(LocationDetail);
