import type { ScreenOf } from '@/Navigation/service';
import { ExperienceMapActions, ExperienceMapSelectors } from '@/State/ExperienceMap';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { MapShare } from './MapShare';

type ScreenProps = ScreenOf<'MAP_SHARE'>;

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
