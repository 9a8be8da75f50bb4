/*
 * Binds the page of one personal location to the store. The id in the route picks the record, and
 * both reach the component as props, next to the action that requests the record and the map
 * button callback of whoever opened the page.
 */
import type { ScreenOf } from '@/Navigation/service';
import { PersonalLocationActions, PersonalLocationSelectors } from '@/State/PersonalLocation';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';
import { toId } from '@/Utils/toId';

import { PersonalLocationDetail } from './PersonalLocationDetail';

type ScreenProps = ScreenOf<'PERSONAL_LOCATION_DETAIL'>;

const mapStateToProps = (store: RootState, { route: { params } }: ScreenProps) => {
  // The fallback to 0 covers a missing id, so the selector is always given a number.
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
