/*
 * Builds the rows for choosing a calling code from the country table, whose columns are read by
 * position; each call makes a new list.
 */
import { COUNTRIES } from './countries';

const FLAG_PICTURES = 'https://flagsapi.com';

/** The rows of a choice of calling codes. */
export const getCountryPhoneCodes = () =>
  COUNTRIES.map(([countryCode, callingCode, countryName, nativeCountryName]) => ({
    countryCode,
    countryPhoneCode: `+${callingCode}`,
    countryPhoneCodeNumber: callingCode,
    flagImage: `${FLAG_PICTURES}/${countryCode}/flat/64.png`,
    nativeCountryName,
    countryName,
  }));

/**
 * Derived from the rows, so it follows any change of their fields.
 */
export type CountryPhoneCode = ReturnType<typeof getCountryPhoneCodes>[number];
