/*
 * Connects the map screen to the store: it receives the places for the map and the action that
 * requests them for a region.
 */
import { PersonalLocationActions, PersonalLocationSelectors } from '@/State/PersonalLocation';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { PersonalLocationMap } from './PersonalLocationMap';

/**
 * The grid's list is not among the props, as the grid selects it by itself.
 */
const mapStateToProps = { mapPersonalLocations: PersonalLocationSelectors.selectMapPersonalLocations };
const mapDispatchToProps = {
  getMapPersonalLocations: PersonalLocationActions.getMapPersonalLocationsRequest,
};

export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(PersonalLocationMap);
