import { MAIN_LOCATION_TYPE } from '@/Config/places';
import type { ServerLocationBookmark, ServerPostBookmark, ServerVoucherBookmark } from '@/Services/documents';
import { getImageFromMediaContent } from '@/Utils/images';
import { forOf, mapV2 } from '@/Utils/lists';

import { getFinalAddress, getKeyLocationType } from '../Location';
import type { LocationBookmarkEntry, PostBookmarkEntry, VoucherBookmarkEntry } from './records';

type ServerPlace = NonNullable<ServerLocationBookmark['where']>;

const toSavedPlace = (place: ServerPlace) => {
  const { id, name, totalReview, averagePoint, description, minPrice, maxPrice, currencyId } = place;
  const picture = getImageFromMediaContent(place.mediaContents?.[0]);
  return {
    id,
    name,
    totalReview,
    averagePoint,
    description,
    minPrice,
    maxPrice,
    currencyId,
    latitude: place.location?.latitude,
    longitude: place.location?.longitude,
    picture: picture.urlBackground,
    pictureBlur: picture.urlBlur,
    isVisited: !!place.myLocations?.length,
    isSaved: true,
    blocked: !!place.blockedAt,
  };
};

/** What the list keeps, and the places themselves by kind and id. A bookmark whose place is gone is left out. */
export const formatLocationBookmark = (list?: ServerLocationBookmark[] | null) => {
  const locationList: LocationBookmarkEntry[] = [];
  const locationJson: Record<string, Record<number, object>> = Object.fromEntries(
    Object.values(MAIN_LOCATION_TYPE).map((locationType) => [locationType, {}]),
  );
  forOf(list, (bookmark) => {
    const { key, keyId, locationType } = getKeyLocationType(bookmark);
    const place = bookmark[key];
    if (!place) return;
    const { latitude, longitude } = place.location ?? {};
    const ids = { [keyId]: place.id };
    const indexAnimation = locationList.length;
    locationList.push({ ...ids, id: bookmark.id, locationType, indexAnimation, latitude, longitude });
    locationJson[locationType]![place.id] = { ...toSavedPlace(place), ...ids, locationType };
  });
  return { locationList, locationJson };
};

export const formatPostBookmark = ({ id, post }: ServerPostBookmark): PostBookmarkEntry => {
  const place = post?.[getKeyLocationType(post).key];
  return {
    id,
    content: post?.content,
    postType: post?.postType,
    createdAt: post?.createdAt,
    creator: post?.creator,
    totalComment: post?.totalComment,
    totalLike: post?.totalLike,
    totalShare: post?.totalShare,
    postId: post?.id,
    totalReview: place?.totalReview,
    averagePoint: place?.averagePoint,
    address: getFinalAddress(place?.location),
    locationName: place?.location?.name,
    image: getImageFromMediaContent(post?.backgroundPost ?? post?.firstMediaContent),
  };
};

export const formatListPostBookmark = (list?: ServerPostBookmark[] | null) => mapV2(list, formatPostBookmark);

/** What the list keeps, and the vouchers themselves by id. A bookmark whose voucher is gone is left out. */
export const formatListVoucherBookmark = (list?: ServerVoucherBookmark[] | null) => {
  const listVoucherBookmark: VoucherBookmarkEntry[] = [];
  const voucherJson: Record<number, NonNullable<ServerVoucherBookmark['voucher']>> = {};
  forOf(list, ({ id, voucherId, voucher }) => {
    if (!voucherId || !voucher) return;
    listVoucherBookmark.push({ id, voucherId, indexAnimation: listVoucherBookmark.length });
    voucherJson[voucherId] = voucher;
  });
  return { listVoucherBookmark, voucherJson };
};
