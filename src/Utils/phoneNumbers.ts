import { COUNTRIES } from './countries';

/** Only a missing code becomes Vietnam's. */
export const getFullPhoneNumber = (code?: string | null, phoneNumber?: string | null) =>
  (code ?? '+84') + (phoneNumber ?? '').replace(/^0/, '');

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

export type CountryPhoneCode = ReturnType<typeof getCountryPhoneCodes>[number];
