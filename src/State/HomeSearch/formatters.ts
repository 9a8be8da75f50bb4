import type { ServerCountry, ServerProvince } from '@/Services/documents';
import { getImageFromMediaContent } from '@/Utils/images';
import { mapV2 } from '@/Utils/lists';

export const formatCountry = ({ id, name, code, mediaContents }: ServerCountry) => {
  const flag = getImageFromMediaContent(mediaContents?.[0]);
  return { adId: id, name, code, flagPicture: flag.url, flagPictureBlur: flag.urlBlur };
};

export type CountryRecord = ReturnType<typeof formatCountry>;
export type ProvinceRecord = ServerProvince;

export const formatCountries = (list?: ServerCountry[] | null): CountryRecord[] => mapV2(list, formatCountry);
