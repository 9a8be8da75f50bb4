import {
  PersonalLocationActions,
  PersonalLocationSelectors,
  type PersonalLocationRecord,
} from '@/State/PersonalLocation';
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

const mapStateToProps = (store: RootState, { route: { params } }: ScreenProps) => {
  const personalLocationId = toId(params?.personalLocationId) ?? 0;
  return {
    personalLocationId,
    personalLocation: PersonalLocationSelectors.selectPersonalLocation(personalLocationId)(store),
    onPressMapButton: params?.onPressMapButton,
  };
};
const mapDispatchToProps = { getPersonalLocation: PersonalLocationActions.getPersonalLocationRequest };

export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(PersonalLocationDetail);
