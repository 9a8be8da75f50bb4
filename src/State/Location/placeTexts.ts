/*
 * Builds the short texts shown with a place: its address, its distance and the names of its types.
 * Each function is pure apart from the translated names and gives an empty string when it has
 * nothing to tell.
 */
import { DRINK_TYPE_JSON, FOOD_TYPE_JSON, STAY_TYPE_JSON } from '@/Config/placeTypeChoices';
import { LOCATION_TYPE } from '@/Config/places';
import { t, type TextKey } from '@/Locales';

export type Address = {
  houseNumber?: string | null;
  street?: string | null;
  ward?: string | null;
  district?: string | null;
  province?: string | null;
  country?: string | null;
};

/** "12 Main St, District 1, Da Nang, Viet Nam" */
export const getFinalAddress = (address?: Address | null) => {
  const { houseNumber, street, ward, district, province, country } = address ?? {};
  const clean = (part?: string | null) => part?.trim() ?? '';
  // House number and street form one part, so no comma falls between them. If both are missing,
  // the part is a single space, which the second cleaning empties and the filter removes. With a
  // street alone, the same cleaning takes off the leading space.
  return [`${clean(houseNumber)} ${clean(street)}`, ward, district, province, country]
    .map(clean)
    .filter(Boolean)
    .join(', ');
};

const toOneDecimal = (value: number) => Math.round(value * 10) / 10;

/** Takes metres: "350m", "1.2km". */
export const formatDistance = (metres?: number | null) => {
  // Zero is a real distance and gives "0m"; only a missing value or NaN gives no text.
  if (typeof metres !== 'number' || Number.isNaN(metres)) return '';
  // 1234 metres become 1.234, then 12.34 rounded to 12, and so "1.2km". Exactly 1000 gives "1km",
  // since a whole number prints no decimal.
  return metres < 1000 ? `${toOneDecimal(metres)}m` : `${toOneDecimal(metres / 1000)}km`;
};

type TypedPlace = {
  locationType?: string | null;
  typeOfFood?: string | null;
  typeOfDrink?: string | null;
  typeOfStay?: string | null;
};

/** "Restaurant, Buffet": the names of the codes that a food, drink or stay place carries. */
export const getTypeOfLocation = ({ locationType, typeOfFood, typeOfDrink, typeOfStay }: TypedPlace = {}) => {
  // The codes come as one text parted by commas, and each is looked up and translated on its own,
  // in the order given.
  const name = (codes: string | null | undefined, names: Partial<Record<string, { name: TextKey }>>) =>
    (codes ?? '')
      .split(',')
      .map((code) => t(names[code]?.name))
      .join(', ');
  if (locationType === LOCATION_TYPE.FOOD) return name(typeOfFood, FOOD_TYPE_JSON);
  if (locationType === LOCATION_TYPE.DRINK) return name(typeOfDrink, DRINK_TYPE_JSON);
  if (locationType === LOCATION_TYPE.STAY) return name(typeOfStay, STAY_TYPE_JSON);
  return '';
};
