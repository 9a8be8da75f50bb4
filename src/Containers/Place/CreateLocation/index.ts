import type { NavigationProp, ParamListBase } from '@react-navigation/native';

import type { ScreenOf } from '@/Navigation/service';
import { ContributeActions } from '@/State/Contribute';
import { GeneralInformationSelectors } from '@/State/GeneralInformation';
import { LocationActions } from '@/State/Location';
import { LocationStoreSelectors } from '@/State/LocationStore';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';
import { isNilOrEmpty } from '@/Utils/isNilOrEmpty';

import { CreateLocation } from './CreateLocation';

type ScreenProps = {
  navigation: NavigationProp<ParamListBase>;
  /** With a place the form changes it. */
} & ScreenOf<'CREATE_LOCATION'>;

const mapStateToProps = (store: RootState, { route }: ScreenProps) => {
  const given = route.params?.location;
  const isUpdate = !isNilOrEmpty(given);
  return {
    isUpdate,
    location: LocationStoreSelectors.selectLocationFromStore(isUpdate ? given : undefined)(store),
    currencyIdDefault: GeneralInformationSelectors.selectCurrencyIdDefault(store),
  };
};
const mapDispatchToProps = {
  createLocation: ContributeActions.createLocationRequest,
  updateLocation: ContributeActions.updateLocationRequest,
  getLocationDetail: LocationActions.getLocationByIdWithTypeRequest,
};

export type Props = ScreenProps & BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(CreateLocation);
