import type { ScreenOf } from '@/Navigation/service';
import { PersonalLocationActions } from '@/State/PersonalLocation';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { CreatePersonalLocation } from './CreatePersonalLocation';

const mapDispatchToProps = {
  createLocation: PersonalLocationActions.createLocationRequest,
  updateLocation: PersonalLocationActions.updateLocationRequest,
};

export type Props = BoundProps<object, typeof mapDispatchToProps> & {
  /** With a place the form changes it. */
} & ScreenOf<'CREATE_PERSONAL_LOCATION'>;
export default connectV2(null, mapDispatchToProps)(CreatePersonalLocation);
