import type { ScreenOf } from '@/Navigation/service';
import { ContributeActions } from '@/State/Contribute';
import { getPlaceKey, LocationActions, type PlaceIds } from '@/State/Location';
import { LocationStoreSelectors } from '@/State/LocationStore';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';
import { toId } from '@/Utils/toId';

import { LocationDetail } from './LocationDetail';

type ScreenProps = ScreenOf<'LOCATION_DETAIL'>;

const mapStateToProps = (store: RootState, { route: { params } }: ScreenProps) => {
  const { id: given, keyId, locationType } = getPlaceKey(params.data);
  // It may come from a link.
  const id = toId(given);
  const ids: PlaceIds = { [keyId]: id };
  return {
    id,
    keyId,
    locationType,
    stored: LocationStoreSelectors.selectLocationFromStore(ids)(store),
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
