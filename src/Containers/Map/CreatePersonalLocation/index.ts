import { PersonalLocationActions, type PersonalLocationRecord } from '@/State/PersonalLocation';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { CreatePersonalLocation } from './CreatePersonalLocation';

const mapDispatchToProps = {
  createLocation: PersonalLocationActions.createLocationRequest,
  updateLocation: PersonalLocationActions.updateLocationRequest,
};

export type Props = BoundProps<object, typeof mapDispatchToProps> & {
  /** With a place the form changes it. */
  route: { params?: { personalLocation?: PersonalLocationRecord } };
};
export default connectV2(null, mapDispatchToProps)(CreatePersonalLocation);
