import type { ScreenOf } from '@/Navigation/service';
import { ExperienceMapActions, ExperienceMapSelectors, type MapInput } from '@/State/ExperienceMap';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { MapPost } from './MapPost';

/** The ids of the places that a post names, by kind. */
type ScreenProps = ScreenOf<'MAP_EXPERIENCE'>;

const noPlaces: MapInput = {};

const mapStateToProps = (store: RootState, { route: { params = noPlaces } }: ScreenProps) => ({
  params,
  places: ExperienceMapSelectors.selectExpMapList(params)(store),
});
const mapDispatchToProps = { getPlacesById: ExperienceMapActions.getPlacesByIdRequest };

export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(MapPost);
