import { PersonalLocationSelectors, type PersonalLocationRecord } from '@/State/PersonalLocation';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';
import { toId } from '@/Utils/toId';

import { PersonalLocationDetail } from './PersonalLocationDetail';

type Params = {
  personalLocationId?: number;
  /** Shows the place on the map below this screen. Lost when the browser loads the page anew. */
  onPressMapButton?: (place: PersonalLocationRecord) => void;
};
type ScreenProps = { route: { params?: Params } };

const mapStateToProps = (store: RootState, { route: { params } }: ScreenProps) => ({
  personalLocation: PersonalLocationSelectors.selectPersonalLocation(toId(params?.personalLocationId) ?? 0)(
    store,
  ),
  onPressMapButton: params?.onPressMapButton,
});

export type Props = BoundProps<typeof mapStateToProps, object>;
export default connectV2(mapStateToProps, null)(PersonalLocationDetail);
