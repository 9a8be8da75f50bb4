import type { formatDataMyMap } from '@/Components/PostDetailItem/myMap';
import { ExperienceMapActions, ExperienceMapSelectors } from '@/State/ExperienceMap';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { MapShare } from './MapShare';

/** Of the post that shares the map; `userId` is its creator. */
type Params = Partial<ReturnType<typeof formatDataMyMap>> & { userId?: number };
type ScreenProps = { route: { params?: Params } };

const noPlaces = {};

const mapStateToProps = (store: RootState, { route: { params = {} } }: ScreenProps) => {
  const dataApi = params.dataApi ?? noPlaces;
  return {
    dataApi,
    dataMap: params.dataMap,
    userId: params.userId,
    places: ExperienceMapSelectors.selectShareMapList(dataApi)(store).all,
  };
};
const mapDispatchToProps = { getLocationInShareMap: ExperienceMapActions.getLocationInShareMapRequest };

export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(MapShare);
