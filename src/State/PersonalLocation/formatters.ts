import { LOCATION_TYPE } from '@/Config/places';
import type { ServerPersonalLocation } from '@/Services/documents';
import { getImageFromMediaContent } from '@/Utils/images';
import { getImageRatio } from '@/Utils/mediaItem';

import { formatMedia } from '../Post/media';

/** A place that the user keeps for themselves. */
export const formatPersonalLocation = (place: ServerPersonalLocation) => {
  const { location, mediaContents } = place;
  const { urlBackground: picture, urlBlur: pictureBlur } = getImageFromMediaContent(mediaContents?.[0]);
  return {
    ...place,
    locationType: LOCATION_TYPE.PERSONAL_LOCATION,
    picture,
    pictureBlur,
    /** Width by height. */
    aspectRatio: getImageRatio(mediaContents?.[0]),
    /** The id of the address, which is a record of its own. */
    locationId: location?.id,
    latitude: location?.latitude,
    longitude: location?.longitude,
    address: location?.userAddress ?? '',
    mediaContents: formatMedia(mediaContents),
  };
};
export type PersonalLocationRecord = ReturnType<typeof formatPersonalLocation>;
