/*
 * Connects HomeMapRegion to the request actions for the region, its places, weather, posts, spas
 * and stores, and exports the result as default.
 */
import type { ScreenOf } from '@/Navigation/service';
import { HomeMapRegionActions } from '@/State/HomeMapRegion';
import { HomeSearchActions } from '@/State/HomeSearch';
import { SpaActions } from '@/State/Spa';
import { StoreActions } from '@/State/Store';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { HomeMapRegion } from './HomeMapRegion';

const mapDispatchToProps = {
  getRegionData: HomeMapRegionActions.getRegionDataByAdCodeRequest,
  getMapLocations: HomeMapRegionActions.getMapLocationsRequest,
  getTopLocations: HomeMapRegionActions.getTopLocationsRequest,
  getWeatherData: HomeMapRegionActions.getWeatherDataRequest,
  getExperiences: HomeMapRegionActions.getFascinatingExperienceByAdIdRequest,
  getSpaList: SpaActions.getSpaListRequest,
  getStoreList: StoreActions.getStoreListRequest,
  setTextSearch: HomeSearchActions.setTextSearch,
};

/**
 * Derived from the map above, so an action added there reaches the screen's type by itself.
 * useMapPlaces picks from it with a type import, which leaves no import cycle at run time.
 */
export type Props = BoundProps<object, typeof mapDispatchToProps> & ScreenOf<'HOME_MAP_REGION'>;
export default connectV2({}, mapDispatchToProps)(HomeMapRegion);
