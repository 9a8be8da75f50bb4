import type { NavigationProp, ParamListBase } from '@react-navigation/native';

import { LocationActions, LocationSelectors } from '@/State/Location';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';

import type { SystemPlace } from '../types';
import { ChooseTavuroLocation } from './ChooseTavuroLocation';

/** What this screen is given. */
export type ChooseTavuroLocationParams = {
  currentLocationList: SystemPlace[];
  onChooseLocation: (choice: { locationList: SystemPlace[] }) => void;
  /** Also places of the user that wait for approval. */
  includeMyLocationRequested?: boolean;
};
type ScreenProps = {
  navigation: NavigationProp<ParamListBase>;
  route: { params?: Partial<ChooseTavuroLocationParams> };
};

const mapStateToProps = (store: RootState) => ({
  locationSearch: LocationSelectors.selectLocationSearch(store),
  totalLocationSearch: LocationSelectors.selectTotalLocationSearch(store),
});
const mapDispatchToProps = { getLocationSearch: LocationActions.searchTavuroLocationRequest };

export type Props = ScreenProps & BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(ChooseTavuroLocation);
