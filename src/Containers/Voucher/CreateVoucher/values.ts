/*
 * Translates between a stored voucher, the values of the form and the input that is sent.
 * mapPropsToValues splits the stored places into system and other ones and turns instants into day
 * texts; formatDataVoucherToSubmit goes the opposite way. validate works on the form's values in
 * between, and shares with the sending step the notion of a filled place, so a row that does not
 * count for the one is not sent by the other.
 */
import { FORMAT_DATE_IN_CREATE_PLAN as FORMAT } from '@/Config/plans';
import type { TypeOfVoucherEnum } from '@/Config/placeTypes';
import { VOUCHER_LOCATION_TYPE } from '@/Config/vouchers';
import type { CountryRecord } from '@/State/HomeSearch';
import { getKeyLocationType, getPlaceKey } from '@/State/Location';
import type { VoucherDetailRecord, VoucherInput, VoucherLocationEntry } from '@/State/Voucher';
import { formatSentDay, formatToday, formatUTC } from '@/Utils/dates';
import { dayjs } from '@/Utils/dayjs';
import { generateUUID } from '@/Utils/ids';
import { formatDateValidate, isPhoneNumber, minDate, required, validator } from '@/Utils/validation';

import type { OtherPlace, SystemPlace, VoucherFormValues } from '../types';

/**
 * Each call makes a new id, so rows with equal or blank texts can still be told apart.
 */
export const createOtherPlace = (): OtherPlace => ({ id: generateUUID(), name: '', address: '' });
/** The same for every form, also after a restart, so that a new one counts as untouched. */
const EMPTY_MORE_LOCATION: OtherPlace = { ...createOtherPlace(), id: 'first' };

/** The entries are named after what is stored: the form stays untouched when the voucher is loaded once more. */
const readPlaces = (places: readonly VoucherLocationEntry[]) => {
  const systemLocationList: SystemPlace[] = [];
  const otherLocations: OtherPlace[] = [];
  for (const { id: storedId, type, locationName, locationAddress, ...place } of places) {
    // The prefix keeps stored entries apart from the blank row 'first'; entry 2 becomes 'stored-2'
    // on each load.
    const id = `stored-${storedId}`;
    if (type === VOUCHER_LOCATION_TYPE.OTHER)
      otherLocations.push({ id, name: locationName ?? '', address: locationAddress ?? '' });
    else {
      const { keyId, locationType } = getKeyLocationType(place);
      const name = { name: locationName, address: locationAddress };
      // Copies just the id field that belongs to the kind of place, such as foodId: 12, because
      // getPlaceKey has to find it again on submit.
      systemLocationList.push({ id, locationType, [keyId]: place[keyId], ...name });
    }
  }
  // The list of other places thus has at least one row. The blank one is a shared object, so edits
  // must replace it and not write into it.
  if (otherLocations.length === 0) otherLocations.push(EMPTY_MORE_LOCATION);
  return { systemLocationList, otherLocations };
};

/**
 * Both may be missing, which gives a blank form. Once there is a voucher, its own country is taken
 * even if that is empty, and defaultCountry is ignored.
 */
type Given = { voucher?: VoucherDetailRecord; defaultCountry?: CountryRecord };

/** What the form begins with: a new voucher, or the one that is to be changed. */
export const mapPropsToValues = ({ voucher, defaultCountry }: Given): VoucherFormValues => ({
  name: voucher?.name ?? '',
  country: voucher ? voucher.country : defaultCountry,
  typeOfVoucher: (voucher?.typeOfVoucher?.split(',').filter(Boolean) ?? []) as TypeOfVoucherEnum[],
  startTime: formatSentDay(voucher?.startTime, FORMAT),
  endTime: formatSentDay(voucher?.endTime, FORMAT),
  medias: voucher?.mediaContents ?? [],
  areaList: voucher?.areaList ?? [],
  ...readPlaces(voucher?.voucherLocationList ?? []),
  guide: voucher?.guide ?? '',
  condition: voucher?.condition ?? '',
  hashtag: voucher?.hashtag ?? '',
  phone: voucher?.phone ?? '',
});

const trimPlace = ({ name, address }: OtherPlace) => ({ name: name.trim(), address: address.trim() });
/**
 * Expects trimmed texts: a name of one space would count as filled here, so callers run trimPlace
 * first.
 */
const isFilled = ({ name, address }: Omit<OtherPlace, 'id'>) => !!(name || address);

/**
 * The place rule hangs on systemLocationList but looks at both lists: one filled other place lifts
 * it, otherwise at least one system place is required.
 */
export const validate = (values: VoucherFormValues, { isUpdate }: { isUpdate: boolean }) => {
  const format = formatDateValidate(FORMAT, 'errors.invalid.format');
  const notBefore = (min: string) => minDate({ min, format: FORMAT, errorKey: 'errors.invalid.date' });
  const { startTime, otherLocations } = values;
  // A start that is empty or malformed sets no lower limit for the end. With '5/3/2026' the user
  // sees one message at the start and not a second one at the end.
  const isStartGood = !!startTime && !format({ values, props: {}, value: startTime });
  return validator({
    name: [required()],
    typeOfVoucher: [required()],
    startTime: [required(), format],
    endTime: [
      required(),
      format,
      ...(isUpdate ? [] : [notBefore(formatToday(FORMAT))]),
      ...(isStartGood ? [notBefore(startTime)] : []),
    ],
    medias: [required()],
    guide: [required()],
    condition: [required()],
    phone: [required(), isPhoneNumber('errors.profile.phone.invalid')],
    systemLocationList: otherLocations.map(trimPlace).some(isFilled) ? [] : [required()],
  })(values);
};

/**
 * The start becomes the first moment of its day and the end the last, so a voucher that ends on
 * 07/03/2026 still counts until 23:59:59.999 that day.
 */
const toInstant = (day: string, isStart: boolean) => formatUTC(dayjs(day, FORMAT).toDate(), isStart);

export const formatDataVoucherToSubmit = (values: VoucherFormValues): VoucherInput => {
  // The fields taken out here are sent in another shape or under another name; what is left in
  // rest goes out unchanged, so a new form value is sent too unless it is named here.
  const { country, systemLocationList, areaList, otherLocations, startTime, endTime, ...rest } = values;
  return {
    ...rest,
    countryId: country?.adId,
    systemLocations: systemLocationList.flatMap((place) => {
      const { locationType, id } = getPlaceKey(place);
      // A place without a usable id is left out silently, since the empty list adds nothing in
      // flatMap.
      return id ? [{ locationType, id }] : [];
    }),
    areaIdLevel2: areaList.map(({ id }) => id),
    otherLocations: otherLocations.map(trimPlace).filter(isFilled),
    startTime: toInstant(startTime, true),
    endTime: toInstant(endTime, false),
  };
};
