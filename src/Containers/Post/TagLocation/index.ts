import type { NavigationProp, ParamListBase } from '@react-navigation/native';

import { LocationActions, LocationSelectors, type LocationSearchItem } from '@/State/Location';
import type { DraftLocation } from '@/State/PostDraft';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { TagLocation } from './TagLocation';

type ScreenProps = {
  navigation: NavigationProp<ParamListBase>;
  route: {
    params: {
      /** Empty when the post has no place. */
      locationSelected: DraftLocation;
      /** Gets an empty record when the place is taken away. */
      onSelect: (location: LocationSearchItem | Record<string, never>) => void;
    };
  };
};

const mapStateToProps = (store: RootState) => ({
  locationSearch: LocationSelectors.selectLocationSearch(store),
  totalLocationSearch: LocationSelectors.selectTotalLocationSearch(store),
});
const mapDispatchToProps = { getLocationSearch: LocationActions.getLocationSearchRequest };

export type Props = ScreenProps & BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(TagLocation);
