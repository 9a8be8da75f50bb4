import type { ChosenPoint, PlaceValues } from '@/Components/PlaceForm';
import { getFinalAddress } from '@/State/Location';
import type { PersonalLocationInput, PersonalLocationRecord } from '@/State/PersonalLocation';
import { isNumber, required, validCorrectedAddress, validator } from '@/Utils/validation';

export const mapPropsToValues = (place?: PersonalLocationRecord): PlaceValues => ({
  name: place?.name ?? '',
  latitude: place?.latitude,
  longitude: place?.longitude,
  medias: place?.mediaContents ?? [],
  description: place?.description ?? '',
  allowEdit: !!place,
  userInput: place?.address ?? '',
  foundAddress: place?.address ?? '',
});

export const validate = validator({
  name: [required()],
  latitude: [isNumber()],
  longitude: [isNumber()],
  userInput: [required(), validCorrectedAddress('foundAddress')],
});

/** The user knows the province: it would only make the line longer. */
export const readAddress = ({ province: _province, ...point }: ChosenPoint) => {
  const address = getFinalAddress(point);
  return { userInput: address, foundAddress: address };
};

/** Of values that have passed `validate`. */
export const formatPersonalLocationToSubmit = (values: PlaceValues): PersonalLocationInput => ({
  name: values.name,
  latitude: values.latitude!,
  longitude: values.longitude!,
  userAddress: values.userInput,
  description: values.description,
  medias: values.medias,
});
