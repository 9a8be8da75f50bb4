/*
 * Connects the screen to the location search kept in the store and exports the result as the
 * default.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';

import type { ScreenOf } from '@/Navigation/service';
import { LocationActions, LocationSelectors } from '@/State/Location';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { TagLocation } from './TagLocation';

/**
 * Navigation is added to the route's props because the logic asks isFocused before it accepts a
 * choice.
 */
type ScreenProps = { navigation: NavigationProp<ParamListBase> } & ScreenOf<'TAG_LOCATION'>;

const mapStateToProps = (store: RootState) => ({
  locationSearch: LocationSelectors.selectLocationSearch(store),
  totalLocationSearch: LocationSelectors.selectTotalLocationSearch(store),
});
/**
 * The request keeps the name that the logic destructures from its props.
 */
const mapDispatchToProps = { getLocationSearch: LocationActions.getLocationSearchRequest };

export type Props = ScreenProps & BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(TagLocation);
