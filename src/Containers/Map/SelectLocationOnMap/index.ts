/*
 * Connects the point picker to the store's address search and defines the types that its logic and
 * components share.
 */
import type { ScreenOf, ParamsOf } from '@/Navigation/service';
import { HomeSearchActions, HomeSearchSelectors } from '@/State/HomeSearch';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { SelectLocationOnMap } from './SelectLocationOnMap';

const mapStateToProps = {
  locationList: HomeSearchSelectors.selectLocationSearchList,
  count: HomeSearchSelectors.selectLocationSearchListCount,
  loading: HomeSearchSelectors.selectLocationSearchListLoading,
};
const mapDispatchToProps = {
  searchLocation: HomeSearchActions.getLocationSearchRequest,
  setTextSearch: HomeSearchActions.setTextSearch,
};

/**
 * What the opener passes: a point to start from and a callback for the chosen one, both optional.
 */
export type SelectLocationOnMapParams = ParamsOf<'SELECT_LOCATION_ON_MAP'>;
/**
 * The focus check is needed because submitting may wait for an address, and a user who has left by
 * then must not be sent back once more.
 */
export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps> & {
  navigation: { isFocused: () => boolean };
} & ScreenOf<'SELECT_LOCATION_ON_MAP'>;
export default connectV2(mapStateToProps, mapDispatchToProps)(SelectLocationOnMap);
