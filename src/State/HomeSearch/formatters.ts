/*
 * Flattens a country as the server sends it into the record that the store keeps, while provinces
 * and address hits keep their server types.
 */
import type {
  locationSearchQuery,
  ItemOf,
  ResultOf,
  ServerCountry,
  ServerProvince,
} from '@/Services/documents';
import { getImageFromMediaContent } from '@/Utils/images';
import { mapV2 } from '@/Utils/lists';

/**
 * Only the first media entry serves as the flag; without any, the image helper is called with
 * `undefined`.
 */
export const formatCountry = ({ id, name, code, mediaContents }: ServerCountry) => {
  const flag = getImageFromMediaContent(mediaContents?.[0]);
  return { adId: id, name, code, flagPicture: flag.url, flagPictureBlur: flag.urlBlur };
};

export type CountryRecord = ReturnType<typeof formatCountry>;
export type ProvinceRecord = ServerProvince;
/** A hit of the search for addresses. */
export type AddressHit = ItemOf<ResultOf<typeof locationSearchQuery.query>['locationSearch']['data']>;

export const formatCountries = (list?: ServerCountry[] | null): CountryRecord[] => mapV2(list, formatCountry);
