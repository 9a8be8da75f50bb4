import type { ChosenPoint } from '@/Components/PlaceForm';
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

export type SelectLocationOnMapParams = {
  /** Where the map opens, with what is known of the address: a form may hand in all its values. */
  location?: ChosenPoint & { userInput?: string };
  /** Lost when the browser loads the page anew. */
  onSubmit?: (point: ChosenPoint) => void;
};
export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps> & {
  navigation: { isFocused: () => boolean };
  route: { params?: SelectLocationOnMapParams };
};
export default connectV2(mapStateToProps, mapDispatchToProps)(SelectLocationOnMap);
