import type { NavigationProp, ParamListBase } from '@react-navigation/native';

import type { ScreenOf, ParamsOf } from '@/Navigation/service';
import { LocationActions, LocationSelectors } from '@/State/Location';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { ChooseTavuroLocation } from './ChooseTavuroLocation';

/** What this screen is given. */
export type ChooseTavuroLocationParams = ParamsOf<'CHOOSE_TAVURO_LOCATION'>;
type ScreenProps = { navigation: NavigationProp<ParamListBase> } & ScreenOf<'CHOOSE_TAVURO_LOCATION'>;

const mapStateToProps = (store: RootState) => ({
  locationSearch: LocationSelectors.selectLocationSearch(store),
  totalLocationSearch: LocationSelectors.selectTotalLocationSearch(store),
});
const mapDispatchToProps = { getLocationSearch: LocationActions.searchTavuroLocationRequest };

export type Props = ScreenProps & BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(ChooseTavuroLocation);
