import type { ChosenPoint, PlaceValues } from '@/Components/PlaceForm';
import { MAIN_LOCATION_TYPE } from '@/Config/places';
import type { useForm } from '@/HOOK/useForm';
import type { ContributeActions } from '@/State/Contribute';
import { getFinalAddress, type LocationRecord } from '@/State/Location';
import { LatLng } from '@/Utils/coordinates';
import { toText } from '@/Utils/forms';
import { readCurrencyInput } from '@/Utils/prices';
import { isLink, isPhoneNumber, required, validCorrectedAddress, validator } from '@/Utils/validation';

const { WHERE, FOOD, DRINK, STAY, SPA } = MAIN_LOCATION_TYPE;

export type LocationValues = PlaceValues & {
  locationType?: MAIN_LOCATION_TYPE;
  /** Codes, joined by commas. */
  locationTypeDetail?: string;
  country: string;
  province: string;
  district: string;
  ward: string;
  street: string;
  houseNumber: string;
  minPrice: string;
  maxPrice: string;
  /** A currency's id. */
  currency?: string;
  priceFree: boolean;
  openTime: string;
  closeTime: string;
  open247: boolean;
  phone: string;
  website: string;
  menuURL: string;
  priceListURL: string;
};
export type LocationForm = ReturnType<typeof useForm<LocationValues>>;

type Typed = Pick<LocationRecord, 'locationType' | 'typeOfFood' | 'typeOfDrink' | 'typeOfStay'>;
const getLocationTypeDetail = ({ locationType, typeOfFood, typeOfDrink, typeOfStay }: Typed) => {
  if (locationType === FOOD) return typeOfFood ?? undefined;
  if (locationType === DRINK) return typeOfDrink ?? undefined;
  return locationType === STAY ? (typeOfStay ?? undefined) : undefined;
};

const getAddressParts = (point?: ChosenPoint | null) => ({
  country: point?.country ?? '',
  province: point?.province ?? '',
  district: point?.district ?? '',
  ward: point?.ward ?? '',
  street: point?.street ?? '',
  houseNumber: point?.houseNumber ?? '',
});

/** What follows the point when another one is chosen. */
export const readAddress = (point: ChosenPoint) => {
  const address = getFinalAddress(point);
  return { ...getAddressParts(point), userInput: address, foundAddress: address };
};

/** The place as its creator wants it: with the change that still waits for approval. */
const getWanted = (place: LocationRecord) => {
  const { locationRequest: request } = place;
  if (!request?.id) return place;
  // A request has no parts of the address: those of the place hold for its own point only.
  const location = LatLng.equal(request, place) ? place.location : undefined;
  return { ...place, ...request, location };
};

type Given = { location: LocationRecord; isUpdate: boolean; currencyIdDefault: string };

export const mapPropsToValues = ({ location, isUpdate, currencyIdDefault }: Given): LocationValues => {
  const place = getWanted(isUpdate ? location : {});
  return {
    name: place.name ?? '',
    locationType: place.locationType,
    locationTypeDetail: getLocationTypeDetail(place),
    ...getAddressParts(place.location),
    latitude: place.latitude,
    longitude: place.longitude,
    allowEdit: isUpdate,
    userInput: place.address ?? '',
    foundAddress: place.address ?? '',
    medias: place.mediaContents ?? [],
    description: place.description ?? '',
    minPrice: toText(place.minPrice),
    maxPrice: toText(place.maxPrice),
    currency: isUpdate ? toText(place.currencyId) : currencyIdDefault,
    priceFree: place.isFree ?? false,
    openTime: place.openAt ?? '',
    closeTime: place.closeAt ?? '',
    open247: place.open247 ?? false,
    phone: place.phone ?? '',
    website: place.website ?? '',
    menuURL: place.menuURL ?? '',
    priceListURL: place.priceListURL ?? '',
  };
};

const rules = {
  name: [required()],
  locationType: [required()],
  latitude: [required()],
  longitude: [required()],
  userInput: [required(), validCorrectedAddress('foundAddress')],
  medias: [required()],
  phone: [isPhoneNumber()],
  website: [isLink()],
  menuURL: [isLink()],
  priceListURL: [isLink()],
};
const validatePlain = validator(rules);
const validateDetailed = validator({ ...rules, locationTypeDetail: [required()] });

export const validate = (values: LocationValues) => {
  const isPlain = values.locationType === WHERE || values.locationType === SPA;
  return (isPlain ? validatePlain : validateDetailed)(values);
};

/** Upper and lower case make no difference before the path only. */
const toLink = (address: string) => address.replace(/^[^:]*:\/\/[^/?#]*/, (host) => host.toLowerCase());

const getKindFields = (values: LocationValues) => {
  const { locationType, locationTypeDetail = '' } = values;
  const menuURL = toLink(values.menuURL);
  const priceListURL = toLink(values.priceListURL);
  const types = locationTypeDetail.split(',');
  if (locationType === FOOD) return { typeOfFood: types, menuURL };
  if (locationType === DRINK) return { typeOfDrink: types, menuURL };
  if (locationType === STAY) return { typeOfStay: types, priceListURL };
  return locationType === SPA ? { priceListURL } : {};
};

/** The lower price first, whichever field it was typed into. */
const readPrices = (values: LocationValues) => {
  // An emptied price goes as null, which takes away what the place had.
  const minPrice = readCurrencyInput(values.minPrice) ?? null;
  const maxPrice = readCurrencyInput(values.maxPrice) ?? null;
  return minPrice !== null && maxPrice !== null && minPrice > maxPrice
    ? { minPrice: maxPrice, maxPrice: minPrice }
    : { minPrice, maxPrice };
};

/** Without any part, what the place has of them is left as it is. */
const getAddressFields = (values: LocationValues) => {
  const googleAddress = getFinalAddress(values);
  if (!googleAddress) return {};
  return {
    country: values.country,
    countryCode: '',
    areaLevel1: values.province,
    areaLevel2: values.district,
    areaLevel3: values.ward,
    areaLevel4: values.street,
    areaLevel5: values.houseNumber,
    googleAddress,
  };
};

type Input = Parameters<typeof ContributeActions.createLocationRequest>[0]['input'];

/** Of values that have passed `validate`. */
export const formatDataLocationToSubmit = (values: LocationValues): Input => ({
  name: values.name,
  latitude: values.latitude!,
  longitude: values.longitude!,
  ...getAddressFields(values),
  userAddress: values.userInput,
  checkInLocationType: values.locationType!,
  openAt: values.openTime,
  closeAt: values.closeTime,
  description: values.description,
  isFree: values.priceFree,
  open247: values.open247,
  phone: values.phone,
  website: toLink(values.website),
  currencyId: Number(values.currency) || 1,
  ...readPrices(values),
  medias: values.medias,
  ...getKindFields(values),
});
